import {StyleSheet} from 'react-native';
import {logFailure} from '../../../api/logFailure';
import {useStores} from '../../../api/StoresContext';
import SvgVerifyEmail from '../../../assets/illustrations/SvgVerifyEmail';
import {Button} from '../../../components/Button';
import {EmailResentModal} from '../../../components/EmailResentModal';
import {KelvoText} from '../../../components/KelvoText';
import {openMailbox} from '../../../components/openMailbox';
import {SpareHeight} from '../../../components/SpareHeight';
import {useResend} from '../../../components/useResend';
import {t} from '../../../i18n/i18n';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {Colours} from '../../../theme/colours';
import {StepPage} from '../StepPage';
import {useRegistrationStep} from '../useRegistrationStep';

const styles = StyleSheet.create({
  body: {alignItems: 'center'},
  picture: {height: '100%'},
  // Else a browser gives a long address more than the page's width.
  sent: {alignSelf: 'stretch'},
  email: {fontWeight: 'bold'},
  change: {fontWeight: 'bold', textDecorationLine: 'underline'},
});

function useResendWelcome(email?: string) {
  const {auth} = useStores();
  return useResend(async () => {
    if (!email) throw new Error('The address is unknown');
    try {
      await auth.beginCustomerAuth(email, {resetPassword: true, welcome: true});
    } catch (error) {
      logFailure('Could not send the welcome e-mail again', error);
      throw error;
    }
  });
}

/** The link in the e-mail leads on from here. */
export function VerifyEmail({route}: {route: {params?: {email?: string}}}) {
  const email = route.params?.email;
  const {goBack} = useAppNavigation();
  useRegistrationStep('VerifyEmail');
  const {isResent, closeResent, handleResendPress} = useResendWelcome(email);
  return (
    <StepPage
      title={t('register:verifyEmail.title')}
      bodyStyle={styles.body}
      footer={
        <>
          <Button.Primary
            title={t('register:verifyEmail.mailboxActionTitle')}
            handlePress={openMailbox}
            testID="open-mailbox"
          />
          <Button.Secondary
            title={t('register:verifyEmail.noEmail')}
            handlePress={handleResendPress}
            testID="resend-email-button"
          />
        </>
      }
      testID="verify-email"
    >
      <SpareHeight>
        <SvgVerifyEmail style={styles.picture} />
      </SpareHeight>
      <KelvoText center variation="body1" style={styles.sent}>
        {t('register:verifyEmail.subtitle')}
        {'\n'}
        <KelvoText style={styles.email}>{email ?? t('register:verifyEmail.emailFallback')}</KelvoText>
      </KelvoText>
      <KelvoText center variation="body2">
        {t('register:verifyEmail.emailHint')}
      </KelvoText>
      <KelvoText center variation="body2">
        {t('register:verifyEmail.wrongEmail')}{' '}
        <KelvoText
          variation="body2"
          color={Colours.TEAL_900}
          style={styles.change}
          onPress={goBack}
          testID="change-email"
        >
          {t('register:verifyEmail.changeEmail')}
        </KelvoText>
      </KelvoText>
      <EmailResentModal
        isVisible={isResent}
        title={t('register:verifyEmail.resentModalTitle')}
        email={email}
        hint={t('register:verifyEmail.emailHint')}
        mailboxTitle={t('register:verifyEmail.mailboxActionTitle')}
        handleClose={closeResent}
      />
    </StepPage>
  );
}
