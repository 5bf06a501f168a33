import {ScrollView, StyleSheet, View} from 'react-native';
import {logFailure} from '../../api/logFailure';
import {BannerLink, KelvoBanner} from '../../components/Banner';
import {Bold} from '../../components/Bold';
import {Button} from '../../components/Button';
import {callPharmacy, emailPharmacy} from '../../components/contactPharmacy';
import {Icon} from '../../components/Icon';
import {KelvoText} from '../../components/KelvoText';
import {Sheet} from '../../components/Sheet';
import {SheetHeader} from '../../components/SheetHeader';
import {t} from '../../i18n/i18n';
import {links} from '../../platform/links';
import {settings} from '../../platform/settings';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';

const electronicPrescriptions = `${settings.supportSite}/en/articles/1642544-understanding-nhs-electronic-prescriptions`;

const styles = StyleSheet.create({
  sheet: {paddingBottom: 0},
  body: {padding: Sizing.MD, gap: Sizing.MD},
  label: {lineHeight: 24},
  contact: {flexDirection: 'row', justifyContent: 'center', gap: Sizing.SM},
  rule: {height: 0.5, backgroundColor: Colours.NAVY_100},
  footer: {padding: Sizing.MD, borderTopWidth: 0.5, borderTopColor: Colours.NAVY_100},
});

const PhoneIcon = () => <Icon name="phone" size={20} color={Colours.TEAL_800} />;
const EmailIcon = () => <Icon name="email-outline" size={20} color={Colours.TEAL_800} />;

const readAboutElectronicPrescriptions = () =>
  links.open(electronicPrescriptions).catch(error => logFailure('Could not open an article', error));

interface CantFindGpModalProps {
  isVisible: boolean;
  /** Runs when the patient turns away from the sheet, `handleSubmit` when they have read it. */
  handleClose(): void;
  handleSubmit(): void;
}

/** Helps a patient whose GP practice isn't among those found. */
export const CantFindGpModal = ({isVisible, handleClose, handleSubmit}: CantFindGpModalProps) => (
  <Sheet
    isFullScreen
    closesOnSwipe={false}
    isVisible={isVisible}
    onClose={handleClose}
    style={styles.sheet}
    testID="cant-find-gp-modal"
  >
    <SheetHeader
      title={t('register:cantFindGpModal.modalTitle')}
      variation="header1"
      onClose={handleClose}
      iconSize={24}
      closeTestID="cant-find-gp-modal-close-button"
    />
    <ScrollView contentContainerStyle={styles.body}>
      <View>
        <KelvoText variation="label" style={styles.label}>
          {t('register:cantFindGpModal.refineSearchBy')}
        </KelvoText>
        <KelvoText variation="label" style={styles.label}>
          {t('register:cantFindGpModal.bulletPoint')}
          {t('register:cantFindGpModal.refineSearchOptionsAddress')}
        </KelvoText>
        <KelvoText variation="label" style={styles.label}>
          {t('register:cantFindGpModal.bulletPoint')}
          {t('register:cantFindGpModal.refineSearchOptionsGPName')}
        </KelvoText>
      </View>
      <KelvoBanner variation="caution" onPress={readAboutElectronicPrescriptions}>
        <BannerLink arrow="arrow-top-right" size={20} colour={Colours.NAVY_400}>
          <KelvoText variation="body2">
            {t('register:cantFindGpModal.cantfindGPBanner')}
            <Bold>{t('register:cantFindGpModal.inEngland')}</Bold>
            {t('register:cantFindGpModal.andBe')}
            <Bold>{t('register:cantFindGpModal.epsEnabled')}</Bold>
          </KelvoText>
        </BannerLink>
      </KelvoBanner>
      <KelvoText variation="title2">{t('register:cantFindGpModal.speakToPharmacist')}</KelvoText>
      <KelvoText variation="label" style={styles.label}>
        {t('register:cantFindGpModal.speakToPharmacistBody')}
        <Bold>{t('register:cantFindGpModal.9am')}</Bold>
        {t('register:cantFindGpModal.and')}
        <Bold>{t('register:cantFindGpModal.speakToPharmacistBodyEnd')}</Bold>
      </KelvoText>
      <Button.Secondary
        title={t('register:cantFindGpModal.pharmacyButton')}
        Icon={PhoneIcon}
        containerStyle={styles.contact}
        handlePress={callPharmacy}
      />
      <View style={styles.rule} />
      <KelvoText variation="title2">{t('register:cantFindGpModal.schedulePhoneCall')}</KelvoText>
      <KelvoText variation="label" style={styles.label}>
        {t('register:cantFindGpModal.schedulePhoneCallBody')}
        <Bold>{t('register:cantFindGpModal.schedulePhoneCallBodyEnd')}</Bold>
      </KelvoText>
      <Button.Secondary
        title={t('register:cantFindGpModal.emailButton')}
        Icon={EmailIcon}
        containerStyle={styles.contact}
        handlePress={emailPharmacy}
      />
    </ScrollView>
    <View style={styles.footer}>
      <Button.Primary
        title={t('register:cantFindGpModal.okayButton')}
        handlePress={handleSubmit}
        testID="cant-find-gp-modal-submit"
      />
    </View>
  </Sheet>
);
