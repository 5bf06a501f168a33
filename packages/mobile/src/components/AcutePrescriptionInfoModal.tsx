import {useTranslation} from 'react-i18next';
import {Pressable, ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';
import SvgAcutePrescription from '../assets/illustrations/SvgAcutePrescription';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {Button} from './Button';
import {Icon} from './Icon';
import {KelvoText} from './KelvoText';
import {Sheet} from './Sheet';

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: Sizing.XL,
    padding: Sizing.LG,
    borderBottomWidth: 0.5,
    borderBottomColor: Colours.NAVY_50,
  },
  // As wide as the close icon, so that the title stands in the middle.
  headerStart: {width: 24},
  headerTitle: {flex: 1},
  body: {padding: Sizing.MD},
  picture: {alignSelf: 'center', width: '70%', paddingBottom: Sizing.MD},
  title: {paddingBottom: Sizing.MD},
  paragraph: {marginBottom: Sizing.MD},
  bold: {fontWeight: 'bold'},
  button: {margin: Sizing.MD, marginBottom: Sizing.LG},
});

type AcutePrescriptionInfoModalProps = {isOpen: boolean; handleClose: () => void};

/** Tells where a one-off prescription will appear. */
export function AcutePrescriptionInfoModal({isOpen, handleClose}: AcutePrescriptionInfoModalProps) {
  const {t} = useTranslation('order', {keyPrefix: 'orders.acutePrescriptionInfo'});
  const {width} = useWindowDimensions();
  return (
    <Sheet isFullScreen isVisible={isOpen} onClose={handleClose} testID="acute-prescription-info-modal">
      <View style={styles.header}>
        <View style={styles.headerStart} />
        <KelvoText center role="heading" variation="title1" style={styles.headerTitle}>
          {t('modalTitle')}
        </KelvoText>
        <Pressable
          role="button"
          aria-label="close modal"
          hitSlop={10}
          onPress={() => handleClose()}
          testID="acute-prescription-modal-close-icon"
        >
          <Icon name="close" />
        </Pressable>
      </View>
      <ScrollView contentContainerStyle={styles.body}>
        <SvgAcutePrescription windowWidth={width} style={styles.picture} />
        <KelvoText variation="header1" style={styles.title}>
          {t('modalDescriptionTitle')}
        </KelvoText>
        <KelvoText variation="body1" style={styles.paragraph}>
          {t('modalDescription1')}
        </KelvoText>
        <KelvoText variation="body1" style={styles.paragraph}>
          {t('modalDescription2')}
          <KelvoText style={styles.bold}>{t('modalDescriptionBold1')}</KelvoText>
          {t('modalDescription3')}
          <KelvoText style={styles.bold}>{t('modalDescriptionBold2')}</KelvoText>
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
