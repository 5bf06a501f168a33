import {useTranslation} from 'react-i18next';
import {ScrollView, StyleSheet} from 'react-native';
import SvgAcutePrescription from '../assets/illustrations/SvgAcutePrescription';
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
  const {t} = useTranslation('order', {keyPrefix: 'orders.acutePrescriptionInfo'});
  return (
    <Sheet
      isFullScreen
      isVisible={isOpen}
      onClose={handleClose}
      style={styles.sheet}
      testID="acute-prescription-info-modal"
    >
      <SheetHeader
        title={t('modalTitle')}
        onClose={handleClose}
        iconSize={24}
        closeTestID="acute-prescription-modal-close-icon"
        style={styles.header}
      />
      <ScrollView contentContainerStyle={styles.body}>
        <SvgAcutePrescription style={styles.picture} />
        <KelvoText variation="header1" style={styles.title}>
          {t('modalDescriptionTitle')}
        </KelvoText>
        <KelvoText variation="body1" style={styles.paragraph}>
          {t('modalDescription1')}
        </KelvoText>
        <KelvoText variation="body1" style={styles.paragraph}>
          {t('modalDescription2')}
          <Bold>{t('modalDescriptionBold1')}</Bold>
          {t('modalDescription3')}
          <Bold>{t('modalDescriptionBold2')}</Bold>
          {t('modalDescription4')}
        </KelvoText>
      </ScrollView>
      <Button.Secondary
        title={t('closeButton')}
        handlePress={handleClose}
        containerStyle={styles.button}
        testID="acute-prescription-modal-close-button"
      />
    </Sheet>
  );
}
