import {validateConfirmPassword} from '@kelvo/model';
import {isRefused} from '../../../api/isRefused';
import {logFailure} from '../../../api/logFailure';
import {t} from '../../../i18n/i18n';
import {biometricKeys} from '../../../platform/biometricKeys';
import {device} from '../../../platform/device';
import {showToast} from '../../../platform/toast';
import {AsyncCallStatus, useAsync} from '../../../state/async/useAsync';
import {useValidatedForm} from '../../../state/forms/useValidatedForm';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useAuth} from '../../../state/session/AuthContext';
import {unlessOver} from '../../../state/session/session';
import {formatSignaturePayload} from '../../../state/user/biometricSignIn';
import {useUsers} from '../../../state/user/UserContext';
import {useEmailChange} from './useEmailChange';

const tellFailure = () => showToast({type: 'warning', text1: t('profile:confirmPassword.errorToast')});

const usePasswordField = () =>
  useValidatedForm<{password: string}, {password: string}>(validateConfirmPassword, {defaultValues: {password: ''}});
export type PasswordField = ReturnType<typeof usePasswordField>;

/** The patient proves that it is them, and the new address is on its way to be theirs. */
export function useConfirmPassword(newEmailAddress: string) {
  const {checkPassword, checkBiometrics} = useAuth();
  const {customer, lastLoginDetails} = useUsers().userState;
  const {navigate, isFocused} = useAppNavigation();
  const requestChange = useEmailChange(newEmailAddress);
  const form = usePasswordField();

  async function changeAddress() {
    await requestChange();
    if (isFocused()) navigate('Profile', {screen: 'VerifyEmail', params: {newEmailAddress}});
  }

  async function confirmByPassword({password}: {password: string}) {
    try {
      await checkPassword({username: customer?.email ?? '', password});
    } catch (error) {
      logFailure('Could not check the password', error);
      if (isRefused(error))
        form.setError('password', {type: 'refused', message: t('profile:confirmPassword.passwordDoesNotMatchError')});
      else tellFailure();
      return;
    }
    await changeAddress();
  }

  async function confirmByBiometrics() {
    try {
      const payload = formatSignaturePayload();
      const prompt = t('profile:confirmPassword.biometricsPrompt');
      const signature = await unlessOver(biometricKeys.sign({text: payload, prompt}));
      const userId = customer?.id;
      if (!signature || !userId || userId !== lastLoginDetails?.id) return;
      const {success} = await checkBiometrics({payload, signature, userId, deviceId: await device.uniqueId()});
      if (success) await changeAddress();
      else tellFailure();
    } catch (error) {
      logFailure('Could not confirm by biometrics', error);
      tellFailure();
    }
  }

  const {status, execute} = useAsync((confirm: () => Promise<void>) => confirm(), false);
  return {
    form,
    isBusy: status === AsyncCallStatus.pending,
    handleConfirm: () => execute(form.handleSubmit(confirmByPassword)),
    handleBiometrics: () => execute(confirmByBiometrics),
  };
}
