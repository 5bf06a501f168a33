import {FeatureFlags} from '@kelvo/feature-flags';
import {useState} from 'react';
import {ScrollView, StyleSheet, View} from 'react-native';
import {useFeatureFlags} from '../../api/FeatureFlagContext';
import {logFailure} from '../../api/logFailure';
import {openLiveChat} from '../../components/contactPharmacy';
import {Icon, type IconName} from '../../components/Icon';
import {IconCard} from '../../components/IconCard';
import {NominatePharmacy} from '../../components/NominatePharmacy';
import {PressableRow} from '../../components/PressableRow';
import {RegisterForNHS} from '../../components/RegisterForNHS';
import {SafeView} from '../../components/SafeView';
import {ShareFeedbackModal} from '../../components/ShareFeedbackModal';
import {t} from '../../i18n/i18n';
import {settings} from '../../platform/settings';
import {share} from '../../platform/share';
import {useAppNavigation} from '../../state/navigation/navigation';
import {useAuth} from '../../state/session/AuthContext';
import {useUsers} from '../../state/user/UserContext';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';
import {ProfileHeader} from './ProfileHeader';
import {useProfileDetails} from './useProfileDetails';

const styles = StyleSheet.create({
  // The header's colour runs up under the status bar.
  screen: {backgroundColor: Colours.GREY_12},
  tiles: {flexDirection: 'row', padding: Sizing.MD, backgroundColor: Colours.WHITE},
  list: {flex: 1, backgroundColor: Colours.WHITE},
  rows: {paddingHorizontal: Sizing.MD, paddingBottom: Sizing.MD},
  card: {marginBottom: Sizing.MD},
  logOut: {color: Colours.ERROR_800},
});

async function inviteFriends() {
  const url = `${settings.publicSite}/`;
  const message = `${t('profile:profile.profileItems.inviteFriends.shareMessage')} ${url}`;
  try {
    await share({title: t('profile:profile.profileItems.inviteFriends.shareTitle'), message, url});
  } catch (error) {
    logFailure('Native share functionality failed', error);
  }
}

const icon = (name: IconName, color?: string) => <Icon name={name} color={color} />;
const tile = (name: IconName) => <Icon name={name} size={28} color={Colours.TEAL_800} />;

/** The way into all that the patient can look after. */
export function Profile() {
  const {navigate} = useAppNavigation();
  const {signOut} = useAuth();
  const {activeFlags} = useFeatureFlags();
  const {customer, isGuest = false, shouldShowPrivateToNhs} = useUsers().userState;
  const [isFeedbackOpen, setIsFeedbackOpen] = useState(false);
  useProfileDetails();

  const isNhsView = !isGuest && !shouldShowPrivateToNhs;
  // A patient who was never asked has neither given nor removed a nomination.
  const wasAsked =
    customer !== undefined && 'nominationConsent' in customer && customer.nominationConsent !== undefined;
  const isNominated = wasAsked && Boolean(customer.nominationConsent);

  return (
    <SafeView style={styles.screen} testID="profile">
      <ProfileHeader customerName={customer?.givenNames} />
      <View style={styles.tiles}>
        <IconCard
          Icon={tile('forum')}
          title={t('profile:profile.moreMenuIcons.liveChat')}
          onPress={openLiveChat}
          testID="live-chat-icon"
        />
        <IconCard
          space
          Icon={tile('help-circle')}
          title={t('profile:profile.moreMenuIcons.support')}
          onPress={() => navigate('More', {screen: 'Support'})}
          testID="support-icon"
        />
        <IconCard
          space
          Icon={tile('cog-outline')}
          title={t('profile:profile.moreMenuIcons.settings')}
          onPress={() => navigate('More', {screen: 'Settings'})}
          testID="settings-icon"
        />
      </View>
      <ScrollView style={styles.list} contentContainerStyle={styles.rows}>
        {wasAsked && !isNominated && isNhsView && (
          <View style={styles.card}>
            <NominatePharmacy />
          </View>
        )}
        <PressableRow
          title={t('profile:profile.profileItems.personalDetails.title')}
          Icon={icon('account-outline')}
          onPress={() => navigate('Profile', {screen: 'PersonalDetails'})}
          testID="personal-details-row"
        />
        {activeFlags[FeatureFlags.PaymentMethods] && (
          <PressableRow
            title={t('profile:profile.profileItems.paymentMethods.title')}
            Icon={icon('wallet-outline')}
            onPress={() => navigate('Profile', {screen: 'PaymentMethods'})}
            testID="payment-row"
          />
        )}
        {activeFlags[FeatureFlags.AutoCheckoutToggles] && customer && !isGuest && (
          <PressableRow
            title={t('profile:profile.addresses.addressBookTitle')}
            Icon={icon('book-marker-outline')}
            onPress={() => navigate('Profile', {screen: 'AddressBook'})}
            testID="addresses-row"
          />
        )}
        {isNhsView && (
          <PressableRow
            title={t('profile:profile.profileItems.medicalInformation.title')}
            Icon={icon('plus-box-outline')}
            onPress={() => navigate('Profile', {screen: 'MedicalInfo'})}
            testID="medical-information-row"
          />
        )}
        {isNominated && isNhsView && (
          <PressableRow
            title={t('profile:profile.profileItems.pharmacyNomination.title')}
            subtitle={t('profile:profile.profileItems.pharmacyNomination.subtitle')}
            badgeTitle={t('profile:profile.profileItems.pharmacyNomination.badge')}
            badgeTextVariation="label"
            Icon={icon('star-outline')}
            onPress={() => navigate('Profile', {screen: 'Nomination'})}
            testID="nomination-row"
          />
        )}
        {!isNhsView && <RegisterForNHS isGuest={isGuest} />}
        {activeFlags[FeatureFlags.InAppReviews] && (
          <PressableRow
            title={t('profile:profile.profileItems.shareFeedback.title')}
            subtitle={t('profile:profile.profileItems.shareFeedback.subtitle')}
            Icon={icon('thumb-up-outline')}
            onPress={() => setIsFeedbackOpen(true)}
            testID="share-feedback-row"
          />
        )}
        <PressableRow
          title={t('profile:profile.profileItems.inviteFriends.title')}
          Icon={icon('share-variant')}
          onPress={inviteFriends}
          testID="share-row"
        />
        <PressableRow
          title={t('profile:profile.profileItems.logout.title')}
          titleStyle={styles.logOut}
          chevronColor={Colours.ERROR_800}
          Icon={icon('logout-variant', Colours.ERROR_800)}
          showSeperator={false}
          onPress={() => signOut()}
          testID="log-out-row"
        />
      </ScrollView>
      <ShareFeedbackModal isVisible={isFeedbackOpen} handleClose={() => setIsFeedbackOpen(false)} />
    </SafeView>
  );
}
