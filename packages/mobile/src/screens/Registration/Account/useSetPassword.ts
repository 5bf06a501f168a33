import type {Customer} from '@kelvo/model';
import {useState} from 'react';
import {useStores} from '../../../api/StoresContext';
import {validateSetPasswordForm} from '../../../state/forms/passwordForms';
import {SetPasswordVariation} from '../../../state/forms/setPasswordVariation';
import {useValidatedForm} from '../../../state/forms/useValidatedForm';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useOnboarding} from '../../../state/onboarding/OnboardingContext';
import {getNextRegistrationStep, mapStepToOnboardingNavigation} from '../../../state/onboarding/registrationSteps';
import {currentSession} from '../../../state/session/session';
import {getCurrentCustomerStatus} from '../../../state/user/customerStatus';
import {LoginMethod} from '../../../state/user/lastLogin';
import {storeLastLogin} from '../../../state/user/lastLoginRecord';
import {useUsers} from '../../../state/user/UserContext';
import {UserActionTypes} from '../../../state/user/userReducer';
import {useRegistrationStep} from '../useRegistrationStep';
import {useNewPassword} from './useNewPassword';

interface Passwords {
  password: string;
  confirmPassword: string;
}

const validate = validateSetPasswordForm();

const useSetPasswordFields = () =>
  useValidatedForm<Passwords, Passwords>(validate, {
    mode: 'all',
    defaultValues: {password: '', confirmPassword: ''},
  });
export type SetPasswordFields = ReturnType<typeof useSetPasswordFields>;

/** With the new password the patient is signed in: a patient to their own screens, anybody else to go on registering. */
export function useSetPassword(passwordVariation: SetPasswordVariation, username?: string) {
  const {customers} = useStores();
  const signInWithNewPassword = useNewPassword();
  const {dispatchUsers} = useUsers();
  const {getCurrentRegistrationDetails} = useOnboarding();
  const {navigate, isFocused} = useAppNavigation();
  const {run} = useRegistrationStep('SetPassword');
  const form = useSetPasswordFields();
  const {dirtyFields} = form.formState;
  const [isPasswordInputHidden, setIsPasswordInputHidden] = useState(true);
  // Nobody is told what is wrong before they have filled in both fields.
  const [showErrors, setShowErrors] = useState(false);
  if (!showErrors && dirtyFields.password && dirtyFields.confirmPassword) setShowErrors(true);

  async function enter(customer: Customer) {
    await storeLastLogin({id: customer.id, username: customer.email ?? '', method: LoginMethod.email});
    if (isFocused()) dispatchUsers({type: UserActionTypes.Login, payload: {user: getCurrentCustomerStatus(customer)}});
  }

  /** Their answers are read first: each step sends them all, and would else empty those that were given before. */
  async function findStep(customer?: null) {
    const {mappedRegistrationDetails} = await getCurrentRegistrationDetails(customer);
    if (!mappedRegistrationDetails) return undefined;
    // Whoever opens an account, be it once more, begins at the beginning.
    if (passwordVariation === SetPasswordVariation.Create) return 'EnterName';
    const step = getNextRegistrationStep(mappedRegistrationDetails);
    return step && mapStepToOnboardingNavigation[step];
  }

  async function setPassword(username: string, password: string) {
    await signInWithNewPassword(username, password);
    const customer = await customers.getCustomerWithLatestConsent();
    if (customer) {
      await enter(customer);
      return;
    }
    const route = await findStep(customer);
    if (!route) throw new Error('Neither the patient nor their registration could be read');
    const {userId: id} = currentSession();
    if (id) dispatchUsers({type: UserActionTypes.UpdateStatus, payload: {customer: {id}}});
    if (isFocused()) navigate(route);
  }

  return {
    form,
    isPasswordInputHidden,
    setIsPasswordInputHidden,
    isDisabled: !form.isValid,
    showErrors,
    onSubmit: form.handleSubmit(async ({password}) => {
      if (username) await run(() => setPassword(username, password));
    }),
  };
}
