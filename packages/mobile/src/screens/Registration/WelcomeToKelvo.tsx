import {StyleSheet} from 'react-native';
import {useStores} from '../../api/StoresContext';
import SvgWelcomeToKelvo from '../../assets/illustrations/SvgWelcomeToKelvo';
import {Bold} from '../../components/Bold';
import {Button} from '../../components/Button';
import {KelvoText} from '../../components/KelvoText';
import {Page} from '../../components/Page';
import {SpareHeight} from '../../components/SpareHeight';
import {t} from '../../i18n/i18n';
import {getCurrentCustomerStatus} from '../../state/user/customerStatus';
import {useUsers} from '../../state/user/UserContext';
import {UserActionTypes} from '../../state/user/userReducer';

const styles = StyleSheet.create({picture: {height: '100%', maxWidth: '100%'}});

/** The registration is over: the new patient enters. */
export function WelcomeToKelvo() {
  const {customers} = useStores();
  const {dispatchUsers} = useUsers();
  async function enter() {
    const customer = await customers.getCustomerWithLatestConsent();
    if (customer) dispatchUsers({type: UserActionTypes.Login, payload: {user: getCurrentCustomerStatus(customer)}});
  }

  return (
    <Page
      footer={<Button.Primary title={t('general:welcomeToKelvo.buttonTitle')} handlePress={enter} />}
      testID="welcome-to-kelvo"
    >
      <SpareHeight>
        <SvgWelcomeToKelvo style={styles.picture} />
      </SpareHeight>
      <KelvoText center role="heading" variation="header1">
        {t('general:welcomeToKelvo.title')}
      </KelvoText>
      <KelvoText center variation="body1">
        <Bold>{t('general:welcomeToKelvo.subtitleOne')}</Bold>
      </KelvoText>
      <KelvoText center variation="body1">
        {t('general:welcomeToKelvo.subtitleTwo')}
      </KelvoText>
    </Page>
  );
}
