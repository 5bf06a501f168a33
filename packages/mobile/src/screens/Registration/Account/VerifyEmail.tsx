import {useRef, useState} from 'react';
import {StyleSheet} from 'react-native';
import {logFailure} from '../../../api/logFailure';
import {useStores} from '../../../api/StoresContext';
import SvgVerifyEmail from '../../../assets/illustrations/SvgVerifyEmail';
import {Button} from '../../../components/Button';
import {EmailResentModal} from '../../../components/EmailResentModal';
import {KelvoText} from '../../../components/KelvoText';
import {openMailbox} from '../../../components/openMailbox';
import {SpareHeight} from '../../../components/SpareHeight';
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

const QUIET_MS = 500;

/** Several presses in a row send one e-mail, also when the patient has left by then. */
function useResend(email: string | undefined, onSent: () => void) {
  const {auth} = useStores();
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);

  async function resend() {
    if (!email) return;
    try {
      await auth.beginCustomerAuth(email, {resetPassword: true, welcome: true});
      onSent();
    } catch (error) {
      logFailure('Could not send the welcome e-mail again', error);
    }
  }

  return function handleResendPress() {
    clearTimeout(pause.current);
    pause.current = setTimeout(resend, QUIET_MS);
  };
}

/** The link in the e-mail leads on from here. */
export function VerifyEmail({route}: {route: {params?: {email?: string}}}) {
  const email = route.params?.email;
  const {goBack, isFocused} = useAppNavigation();
  const [isResent, setIsResent] = useState(false);
  useRegistrationStep('VerifyEmail');
  const handleResendPress = useResend(email, () => setIsResent(isFocused()));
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
        handleClose={() => setIsResent(false)}
      />
    </StepPage>
  );
}
