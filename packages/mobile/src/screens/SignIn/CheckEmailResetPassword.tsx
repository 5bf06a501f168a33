import {useCallback, useEffect, useState} from 'react';
import {StyleSheet, useWindowDimensions} from 'react-native';
import {logFailure} from '../../api/logFailure';
import {useStores} from '../../api/StoresContext';
import SvgCheckEmail from '../../assets/illustrations/SvgCheckEmail';
import SvgSomethingWentWrong from '../../assets/illustrations/SvgSomethingWentWrong';
import {Button} from '../../components/Button';
import {KelvoText} from '../../components/KelvoText';
import {openMailbox} from '../../components/openMailbox';
import {Page} from '../../components/Page';
import {t} from '../../i18n/i18n';
import {AsyncCallStatus, useAsync} from '../../state/async/useAsync';
import {useAppNavigation} from '../../state/navigation/navigation';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';

const styles = StyleSheet.create({
  body: {justifyContent: 'center'},
  picture: {alignSelf: 'center', marginBottom: Sizing.SM},
  changeEmail: {fontWeight: 'bold', textDecorationLine: 'underline'},
  sending: {opacity: 0.5},
  resent: {backgroundColor: Colours.TEAL_50},
});

const SAYS_RESENT_FOR = 3000;

/** Has a link sent with which the patient sets a new password: at once, and again when it doesn't arrive. */
function useResetLink(email: string) {
  const {auth} = useStores();
  const [isResent, setIsResent] = useState(false);
  /** In a row. */
  const [failures, setFailures] = useState(0);

  const send = useCallback(async () => {
    try {
      await auth.beginCustomerAuth(email, {forgotPassword: true, resetPassword: true});
      setFailures(0);
      return true;
    } catch (error) {
      logFailure('Could not send a link to reset the password', error);
      setFailures(count => count + 1);
      return false;
    }
  }, [auth, email]);
  const {status, execute} = useAsync(send);

  useEffect(() => {
    if (!isResent) return;
    const timer = setTimeout(() => setIsResent(false), SAYS_RESENT_FOR);
    return () => clearTimeout(timer);
  }, [isResent]);

  return {
    isSending: status === AsyncCallStatus.pending,
    isResent,
    failures,
    async handleResendEmail() {
      if (await execute()) setIsResent(true);
    },
  };
}

export function CheckEmailResetPassword({route}: {route: {params: {email: string}}}) {
  const {email} = route.params;
  const {navigate} = useAppNavigation();
  const {height} = useWindowDimensions();
  const {isSending, isResent, failures, handleResendEmail} = useResetLink(email);
  const Picture = failures > 0 ? SvgSomethingWentWrong : SvgCheckEmail;
  return (
    <Page
      bodyStyle={styles.body}
      footer={
        <>
          <KelvoText center variation="body2">
            {t('general:checkEmailReset.wrongEmail')}{' '}
            <KelvoText
              variation="body2"
              color={Colours.TEAL_900}
              style={styles.changeEmail}
              testID="change-email-pressable"
              onPress={() => navigate('ForgotPassword')}
            >
              {t('general:checkEmailReset.changeEmail')}
            </KelvoText>
          </KelvoText>
          {/* Without an e-mail there is nothing to look for. */}
          {failures === 0 && (
            <Button.Primary
              testID="open-mailbox"
              title={t('general:checkEmailReset.openMailBoxTitle')}
              handlePress={openMailbox}
            />
          )}
          <Button.Secondary
            testID="resend-email"
            title={isResent ? t('general:checkEmailReset.resentEmail') : t('general:checkEmailReset.resendEmail')}
            containerStyle={[isSending && styles.sending, isResent && styles.resent]}
            aria-busy={isSending}
            disabled={isSending || isResent}
            handlePress={handleResendEmail}
          />
        </>
      }
    >
      <Picture style={[styles.picture, {height: 0.2 * height}]} />
      {failures > 0 ? (
        // Drawn anew, it is read anew.
        <KelvoText key={failures} center role="alert" variation="header1">
          {t('general:somethingWentWrong.title')}
        </KelvoText>
      ) : (
        <>
          <KelvoText center role="heading" variation="header1">
            {t('general:checkEmailReset.title')}
          </KelvoText>
          <KelvoText center variation="body2">
            {t('general:checkEmailReset.subtitle')}
          </KelvoText>
        </>
      )}
      <KelvoText center variation="header2" testID="reset-email-recipient">
        {email}
      </KelvoText>
    </Page>
  );
}
