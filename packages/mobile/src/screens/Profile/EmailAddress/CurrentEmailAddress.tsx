import {KelvoBanner} from '../../../components/Banner';
import {Button} from '../../../components/Button';
import {KelvoText} from '../../../components/KelvoText';
import {Page} from '../../../components/Page';
import {t} from '../../../i18n/i18n';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {LoginMethod} from '../../../state/user/lastLogin';
import {useUsers} from '../../../state/user/UserContext';
import {EmailAddressHeader} from './EmailAddressHeader';

export function CurrentEmailAddress() {
  const {navigate} = useAppNavigation();
  const {customer, lastLoginDetails} = useUsers().userState;
  const method = lastLoginDetails?.method;
  const isChangedAtNhsLogin =
    customer?.isNhsLoginVerified && (method === LoginMethod.nhs || method === LoginMethod.nhsLoginBiometrics);
  return (
    <Page>
      {customer?.email && <EmailAddressHeader email={customer.email} />}
      {isChangedAtNhsLogin ? (
        <KelvoBanner variation="info">
          <KelvoText variation="title2">{t('profile:currentEmailAddress.nhsLoginBanner.title')}</KelvoText>
          <KelvoText variation="body2">{t('profile:currentEmailAddress.nhsLoginBanner.content')}</KelvoText>
        </KelvoBanner>
      ) : (
        <Button.Secondary
          title={t('profile:currentEmailAddress.changeEmailButton')}
          handlePress={() => navigate('Profile', {screen: 'EditEmailAddress'})}
          testID="change-email-button"
        />
      )}
    </Page>
  );
}
