import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {MessagingBanner} from '../../components/MessagingBanner';
import {t} from '../../i18n/i18n';
import {settings} from '../../platform/settings';
import {useUsers} from '../../state/user/UserContext';

const styles = StyleSheet.create({
  banner: {marginTop: 0},
});

type RequestOrReasonProps = {
  /** The GP takes no requests from the pharmacy. */
  gpRefusesRequests: boolean;
  /** The way to a request. */
  children: ReactNode;
};

/** Lets the patient request medicine, or tells why it wouldn't come. */
export function RequestOrReason({gpRefusesRequests, children}: RequestOrReasonProps) {
  const {customer} = useUsers().userState;
  if (gpRefusesRequests)
    return (
      <MessagingBanner
        title={t('medication:medication.footer.noThirdPartyTitle')}
        body={t('medication:medication.footer.noThirdPartyBody')}
        type="caution"
        link={t('medication:medication.footer.noThirdPartyLink', {publicSite: settings.publicSite})}
        hideLogo
        style={styles.banner}
      />
    );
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
  return children;
}
