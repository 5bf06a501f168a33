import type {GeneralPractice} from '@kelvo/model';
import {StyleSheet, View} from 'react-native';
import {logFailure} from '../../api/logFailure';
import {useStores} from '../../api/StoresContext';
import SvgHappyLaptop from '../../assets/illustrations/SvgHappyLaptop';
import SvgSadLaptop from '../../assets/illustrations/SvgSadLaptop';
import {Bold} from '../../components/Bold';
import {Button} from '../../components/Button';
import {callPharmacy, emailPharmacy} from '../../components/contactPharmacy';
import {Icon} from '../../components/Icon';
import {KelvoText} from '../../components/KelvoText';
import {MessagingBanner} from '../../components/MessagingBanner';
import {Page} from '../../components/Page';
import {t} from '../../i18n/i18n';
import {settings} from '../../platform/settings';
import {useAppNavigation} from '../../state/navigation/navigation';
import {useProfile} from '../../state/profile/ProfileContext';
import {useUsers} from '../../state/user/UserContext';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';

const styles = StyleSheet.create({
  picture: {alignSelf: 'center', height: 154},
  practice: {gap: Sizing.XS, paddingTop: Sizing.MD, borderTopWidth: 0.5, borderTopColor: Colours.NAVY_100},
  banner: {marginTop: 0},
  contact: {flexDirection: 'row', justifyContent: 'center', gap: Sizing.SM},
});

const Telephone = () => <Icon name="phone" size={16} color={Colours.TEAL_900} />;
const Email = () => <Icon name="email-outline" size={16} color={Colours.TEAL_900} />;

const Practice = ({gp}: {gp: GeneralPractice}) => (
  <View style={styles.practice}>
    <KelvoText variation="label" color={Colours.NAVY_400}>
      {t('profile:changeOfGP.gpPractice')}
    </KelvoText>
    <KelvoText variation="body1">
      {[gp.gpPracticeName, gp.address1, gp.city, gp.postcode].filter(Boolean).join(', ')}
    </KelvoText>
  </View>
);

/** The pharmacy can send this patient nothing until they have another practice. */
const NoElectronicPrescriptions = () => (
  <>
    <MessagingBanner
      hideLogo
      type="error"
      color={Colours.ERROR_900}
      iconColour={Colours.ERROR_300}
      title={t('profile:changeOfGP.EpsNotEnabledBannerTitle')}
      body={t('profile:changeOfGP.EpsNotEnabledBannerBody')}
      link={t('profile:changeOfGP.EpsNotEnabledBannerLink', {supportSite: settings.supportSite})}
      style={styles.banner}
    />
    <KelvoText variation="body2">
      {t('profile:changeOfGP.gpNotUpdated')}
      <Bold>{t('profile:changeOfGP.gpIsNotEps')}</Bold>
    </KelvoText>
    <KelvoText variation="body2">{t('profile:changeOfGP.cannotFulfilPrescription')}</KelvoText>
  </>
);

const NoRequestsFromUs = () => (
  <MessagingBanner
    hideLogo
    type="caution"
    title={t('medication:medication.footer.noThirdPartyTitle')}
    body={t('medication:medication.footer.noThirdPartyBody')}
    link={t('medication:medication.footer.noThirdPartyLink', {publicSite: settings.publicSite})}
    style={styles.banner}
  />
);

const ContactButtons = () => (
  <>
    <Button.Secondary
      title="Phone Patient Care"
      Icon={Telephone}
      containerStyle={styles.contact}
      handlePress={() => callPharmacy()}
    />
    <Button.Secondary
      title="Email Patient Care"
      Icon={Email}
      containerStyle={styles.contact}
      handlePress={emailPharmacy}
    />
  </>
);

/** Once seen, the tabs no longer say that the GP practice has changed. */
function useAcknowledgement() {
  const {customers} = useStores();
  const {changeCustomer} = useUsers();
  const {leave, isFocused} = useAppNavigation();
  return async function acknowledge() {
    try {
      await changeCustomer(() => customers.updateGpChangeModalSeen(), ['gpUpdatedMessagingSeen']);
    } catch (error) {
      logFailure('Could not note that the patient knows of their new GP practice', error);
    }
    if (isFocused()) leave();
  };
}

export function GpUpdatedModal() {
  const {navigate} = useAppNavigation();
  const {gp} = useProfile().profileState;
  const isNotEps = Boolean(useUsers().userState.customer?.updatedGpNotEpsEnabled);
  const acknowledge = useAcknowledgement();
  const Picture = isNotEps ? SvgSadLaptop : SvgHappyLaptop;
  return (
    <Page footer={<Button.Primary title="Okay, thanks" handlePress={acknowledge} testID="acknowledge-gp-change" />}>
      <Picture style={styles.picture} />
      <KelvoText center role="heading" variation="header1">
        {isNotEps ? t('profile:changeOfGP.gpNotCompatible') : t('profile:changeOfGP.updatedYourGp')}
      </KelvoText>
      <KelvoText variation="body2">{t('profile:changeOfGP.gpChangeDetected')}</KelvoText>
      {gp && (
        <>
          <KelvoText variation="body2">
            {isNotEps ? t('profile:changeOfGP.newGpWas') : t('profile:changeOfGP.kelvoGpMatched')}
          </KelvoText>
          <Practice gp={gp} />
        </>
      )}
      {isNotEps ? <NoElectronicPrescriptions /> : gp?.noThirdPartyRequests && <NoRequestsFromUs />}
      <KelvoText variation="body2">
        {t('profile:changeOfGP.furtherGuidance')}
        <KelvoText
          variation="body2"
          color={Colours.TEAL_900}
          style={{fontWeight: 'bold'}}
          onPress={() => navigate('More', {screen: 'Support'})}
        >
          {t('profile:changeOfGP.contactPatientCare')}
        </KelvoText>
      </KelvoText>
      {isNotEps && <ContactButtons />}
    </Page>
  );
}
