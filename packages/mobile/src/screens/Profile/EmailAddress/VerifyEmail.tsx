import {StyleSheet} from 'react-native';
import SvgVerifyEmail from '../../../assets/illustrations/SvgVerifyEmail';
import {Button} from '../../../components/Button';
import {CloseButton} from '../../../components/CloseButton';
import {EmailResentModal} from '../../../components/EmailResentModal';
import {KelvoText} from '../../../components/KelvoText';
import {openMailbox} from '../../../components/openMailbox';
import {Page} from '../../../components/Page';
import {SpareHeight} from '../../../components/SpareHeight';
import {useResend} from '../../../components/useResend';
import {t} from '../../../i18n/i18n';
import {showToast} from '../../../platform/toast';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {Colours} from '../../../theme/colours';
import {useEmailChange} from './useEmailChange';

const styles = StyleSheet.create({
  picture: {height: '100%'},
  change: {textDecorationLine: 'underline'},
});

function useResendLink(email: string) {
  const requestChange = useEmailChange(email);
  return useResend(async () => {
    try {
      await requestChange();
    } catch (error) {
      showToast({type: 'warning', text1: t('profile:confirmPassword.errorToast')});
      throw error;
    }
  });
}

/** The link in the e-mail leads on from here. */
export function VerifyEmail({route}: {route: {params: {newEmailAddress: string}}}) {
  const {newEmailAddress} = route.params;
  const {goBack} = useAppNavigation();
  const {isSending, isResent, closeResent, handleResendPress} = useResendLink(newEmailAddress);
  return (
    <Page
      footer={
        <>
          <Button.Primary
            title={t('general:verifyEmail.mailboxActionTitle')}
            handlePress={openMailbox}
            testID="open-mailbox"
          />
          <Button.Secondary
            title={t('general:verifyEmail.noEmail')}
            aria-busy={isSending}
            disabled={isSending}
            handlePress={handleResendPress}
            testID="resend-email-button"
          />
        </>
      }
    >
      <CloseButton label="navigate back" size={30} onPress={goBack} />
      <KelvoText center role="heading" variation="header1">
        {t('general:verifyEmail.title')}
      </KelvoText>
      <SpareHeight>
        <SvgVerifyEmail style={styles.picture} />
      </SpareHeight>
      <KelvoText center variation="header2">
        {t('general:verifyEmail.subtitle')}
        {'\n'}
        {newEmailAddress}
      </KelvoText>
      <KelvoText center variation="body2">
        {t('general:verifyEmail.contentOne')}
      </KelvoText>
      <KelvoText center variation="body2">
        {t('general:verifyEmail.contentTwo')}
      </KelvoText>
      <KelvoText center variation="title2">
        {t('general:verifyEmail.wrongEmail')}{' '}
        <KelvoText
          variation="title2"
          color={Colours.TEAL_900}
          style={styles.change}
          onPress={goBack}
          testID="change-email"
        >
          {t('general:verifyEmail.changeEmail')}
        </KelvoText>
      </KelvoText>
      <EmailResentModal
        isVisible={isResent}
        title={t('general:verifyEmail.resentModalTitle')}
        email={newEmailAddress}
        emailVariation="header2"
        hint={t('general:verifyEmail.emailHint')}
        handleClose={closeResent}
      />
    </Page>
  );
}
