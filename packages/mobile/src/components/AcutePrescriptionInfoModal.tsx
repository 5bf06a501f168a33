import {ScrollView, StyleSheet} from 'react-native';
import SvgAcutePrescription from '../assets/illustrations/SvgAcutePrescription';
import {t} from '../i18n/i18n';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {Bold} from './Bold';
import {Button} from './Button';
import {KelvoText} from './KelvoText';
import {Sheet} from './Sheet';
import {SheetHeader} from './SheetHeader';

const styles = StyleSheet.create({
  sheet: {paddingBottom: 0},
  header: {marginTop: Sizing.XL, padding: Sizing.LG, borderBottomColor: Colours.NAVY_50},
  body: {flexGrow: 1, padding: Sizing.MD},
  // On a low window the picture gives way, not the words.
  picture: {alignSelf: 'center', width: '70%', aspectRatio: 'auto', flexBasis: 72, flexGrow: 1, maxHeight: 180},
  title: {paddingVertical: Sizing.MD},
  paragraph: {marginBottom: Sizing.MD},
  button: {margin: Sizing.MD, marginBottom: Sizing.LG},
});

type AcutePrescriptionInfoModalProps = {isOpen: boolean; handleClose: () => void};

/** Tells where a one-off prescription will appear. */
export function AcutePrescriptionInfoModal({isOpen, handleClose}: AcutePrescriptionInfoModalProps) {
  return (
    <Sheet
      isFullScreen
      isVisible={isOpen}
      onClose={handleClose}
      style={styles.sheet}
      testID="acute-prescription-info-modal"
    >
      <SheetHeader
        title={t('order:orders.acutePrescriptionInfo.modalTitle')}
        onClose={handleClose}
        iconSize={24}
        closeTestID="acute-prescription-modal-close-icon"
        style={styles.header}
      />
      <ScrollView contentContainerStyle={styles.body}>
        <SvgAcutePrescription style={styles.picture} />
        <KelvoText variation="header1" style={styles.title}>
          {t('order:orders.acutePrescriptionInfo.modalDescriptionTitle')}
        </KelvoText>
        <KelvoText variation="body1" style={styles.paragraph}>
          {t('order:orders.acutePrescriptionInfo.modalDescription1')}
        </KelvoText>
        <KelvoText variation="body1" style={styles.paragraph}>
          {t('order:orders.acutePrescriptionInfo.modalDescription2')}
          <Bold>{t('order:orders.acutePrescriptionInfo.modalDescriptionBold1')}</Bold>
          {t('order:orders.acutePrescriptionInfo.modalDescription3')}
          <Bold>{t('order:orders.acutePrescriptionInfo.modalDescriptionBold2')}</Bold>
          {t('order:orders.acutePrescriptionInfo.modalDescription4')}
        </KelvoText>
      </ScrollView>
      <Button.Secondary
        title={t('order:orders.acutePrescriptionInfo.closeButton')}
        handlePress={handleClose}
        containerStyle={styles.button}
        testID="acute-prescription-modal-close-button"
      />
    </Sheet>
  );
}
