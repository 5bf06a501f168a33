import {useRef, useState} from 'react';
import {isRefused} from '../../api/isRefused';
import {logFailure} from '../../api/logFailure';
import {t} from '../../i18n/i18n';
import {showToast} from '../../platform/toast';
import {AsyncCallStatus, useAsync} from '../../state/async/useAsync';
import {useFailedRequest} from '../../state/error/ErrorContext';
import {validateChangePassword} from '../../state/forms/passwordForms';
import {useValidatedForm} from '../../state/forms/useValidatedForm';
import {useAppNavigation} from '../../state/navigation/navigation';
import {useAuth} from '../../state/session/AuthContext';
import {useUsers} from '../../state/user/UserContext';

interface Passwords {
  currentPassword: string;
  newPassword: string;
}

const useFields = () =>
  useValidatedForm<Passwords, Passwords>(validateChangePassword, {
    mode: 'onChange',
    defaultValues: {currentPassword: '', newPassword: ''},
  });
export type ChangePasswordFields = ReturnType<typeof useFields>;

export function useChangePassword() {
  const {checkPassword, changePassword, signIn} = useAuth();
  const username = useUsers().userState.customer?.email ?? '';
  const {openFailedRequestModal} = useFailedRequest();
  const {goBack, isFocused} = useAppNavigation();
  const form = useFields();
  const {dirtyFields} = form.formState;
  const [isPasswordInputHidden, setIsPasswordInputHidden] = useState(true);
  // Nobody is told what is wrong before they have filled in both fields.
  const [showErrors, setShowErrors] = useState(false);
  if (!showErrors && dirtyFields.currentPassword && dirtyFields.newPassword) setShowErrors(true);

  /** What the pharmacy was asked for; it may have done so without its answer arriving. */
  const tried = useRef<Passwords>(undefined);

  async function identify({currentPassword, newPassword}: Passwords) {
    const check = (password: string) => checkPassword({username, password, scope: 'reset_password'});
    try {
      return {isChanged: false, identification: await check(currentPassword)};
    } catch (error) {
      const before = tried.current;
      if (!isRefused(error) || before?.currentPassword !== currentPassword) throw error;
      // It was right before, so it has been replaced since.
      return {isChanged: before.newPassword === newPassword, identification: await check(before.newPassword)};
    }
  }

  async function change(passwords: Passwords) {
    const credentials = {username, password: passwords.newPassword};
    let isIdentified = false;
    try {
      const {isChanged, identification} = await identify(passwords);
      isIdentified = true;
      tried.current = passwords;
      if (isChanged) await signIn(credentials);
      else await changePassword(credentials, identification);
    } catch (error) {
      logFailure('Could not change the password', error);
      if (isRefused(error) && !isIdentified)
        form.setError('currentPassword', {
          type: 'refused',
          message: t('more:settings.changePassword.currentPasswordError'),
        });
      else openFailedRequestModal(() => execute(passwords));
      return;
    }
    showToast({type: 'success', text1: t('more:settings.changePassword.successToast')});
    if (isFocused()) goBack();
  }

  const {status, execute} = useAsync(change, false);
  const inProgress = status === AsyncCallStatus.pending;
  return {
    form,
    isPasswordInputHidden,
    setIsPasswordInputHidden,
    showErrors,
    inProgress,
    isDisabled: !form.isValid || inProgress,
    onSubmit: form.handleSubmit(execute),
  };
}
