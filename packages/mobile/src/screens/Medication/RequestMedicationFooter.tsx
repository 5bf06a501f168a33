import {StyleSheet, View} from 'react-native';
import {Button} from '../../components/Button';
import {Icon} from '../../components/Icon';
import {MessagingBanner} from '../../components/MessagingBanner';
import {t} from '../../i18n/i18n';
import {settings} from '../../platform/settings';
import {useAppNavigation} from '../../state/navigation/navigation';
import {asyncStorageGetData} from '../../state/storage/asyncStorage';
import {useUsers} from '../../state/user/UserContext';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';

const styles = StyleSheet.create({
  footer: {
    padding: Sizing.MD,
    backgroundColor: Colours.WHITE,
    borderTopWidth: 0.5,
    borderTopColor: Colours.NAVY_100,
  },
  banner: {marginTop: 0},
  button: {flexDirection: 'row', justifyContent: 'center', gap: Sizing.SM},
});

const Plus = () => <Icon set="awesome" name="plus" size={20} color={Colours.WHITE} />;

/** The GP takes no requests from the pharmacy. */
export const NoThirdPartyRequestsBanner = () => (
  <MessagingBanner
    title={t('medication:medication.footer.noThirdPartyTitle')}
    body={t('medication:medication.footer.noThirdPartyBody')}
    type="caution"
    link={t('medication:medication.footer.noThirdPartyLink', {publicSite: settings.publicSite})}
    hideLogo
    style={styles.banner}
  />
);

interface RequestMedicationFooterProps {
  shouldShowThirdPartyRequestsDisabledBanner: boolean;
}

/** Starts a request, or tells why none is possible. */
export function RequestMedicationFooter({shouldShowThirdPartyRequestsDisabledBanner}: RequestMedicationFooterProps) {
  const {navigate, isFocused} = useAppNavigation();
  const {customer} = useUsers().userState;

  async function request() {
    const isExplained = await asyncStorageGetData('hideHowRequestsWork');
    if (isFocused()) navigate('Medication', {screen: isExplained ? 'SelectRequestItems' : 'HowRequestsWork'});
  }

  function content() {
    if (shouldShowThirdPartyRequestsDisabledBanner) return <NoThirdPartyRequestsBanner />;
    if (customer?.updatedGpNotEpsEnabled)
      return (
        <MessagingBanner
          title={t('medication:medication.footer.nonEpsEnabledTitle')}
          body={t('medication:medication.footer.nonEpsEnabledBody')}
          type="error"
          link={t('medication:medication.footer.nonEpsEnabledLink', {supportSite: settings.supportSite})}
          hideLogo
          style={styles.banner}
        />
      );
    return (
      <Button.Primary
        title={t('medication:medication.footer.buttonTitle')}
        Icon={Plus}
        onPress={request}
        containerStyle={styles.button}
        testID="request-medication-button"
      />
    );
  }

  return <View style={styles.footer}>{content()}</View>;
}
