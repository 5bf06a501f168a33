import {FeatureFlags} from '@kelvo/feature-flags';
import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useState} from 'react';
import {useFeatureFlags} from '../../../api/FeatureFlagContext';
import {useStores} from '../../../api/StoresContext';
import {validateRegisterForm} from '../../../state/forms/registrationForms';
import {useValidatedForm} from '../../../state/forms/useValidatedForm';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useOnboarding} from '../../../state/onboarding/OnboardingContext';
import {OnboardingActionTypes} from '../../../state/onboarding/onboardingTypes';
import {useRegistrationStep} from '../useRegistrationStep';

interface Fields {
  email: string;
  agreedSurgery: boolean;
  agreedTermsAndConditions: boolean;
}

type Account = NonNullable<ReturnType<typeof validateRegisterForm>['value']>;

const useCreateAccountFields = () =>
  useValidatedForm<Fields, Account>(validateRegisterForm, {
    mode: 'all',
    defaultValues: {email: '', agreedSurgery: false, agreedTermsAndConditions: false},
  });
export type CreateAccountFields = ReturnType<typeof useCreateAccountFields>;

export function useCreateAccount() {
  const {auth} = useStores();
  const {activeFlags} = useFeatureFlags();
  const {dispatchOnboarding} = useOnboarding();
  const {navigate, isFocused} = useAppNavigation();
  const form = useCreateAccountFields();
  const [emailHasBeenEntered, setEmailHasBeenEntered] = useState(false);
  const [nhsLoginUri, setNhsLoginUri] = useState<string>();
  const [showNhsLoginUnavailable, setShowNhsLoginUnavailable] = useState(false);
  const [nhsLoginError, setNhsLoginError] = useState(false);
  const showNhsLogin = useCallback((uri?: string) => {
    setNhsLoginUri(uri);
    // What failed before has worked now.
    setNhsLoginError(false);
  }, []);

  // Who comes back from what NHS login has led to finds the form again.
  useFocusEffect(useCallback(() => () => setNhsLoginUri(undefined), []));

  const {run} = useRegistrationStep('CreateAccount');
  const createAccount = ({agreedSurgery: _, ...account}: Account) =>
    run(async () => {
      await auth.registerUser(account);
      await auth.beginCustomerAuth(account.email, {resetPassword: true, welcome: true});
      dispatchOnboarding({
        type: OnboardingActionTypes.update,
        payload: {updatedState: {agreedTermsAndConditions: true}},
      });
      if (isFocused()) navigate('VerifyEmail', {email: account.email});
    });

  return {
    form,
    emailHasBeenEntered,
    isDisabled: !form.isValid,
    handleContinueStepPress: form.handleSubmit(() => setEmailHasBeenEntered(true)),
    onSubmit: form.handleSubmit(createAccount),
    handleLoginPress: () => navigate('Login'),
    nhsLogin: {
      uri: nhsLoginUri,
      setUri: showNhsLogin,
      isUnavailable: showNhsLoginUnavailable,
      setIsUnavailable: setShowNhsLoginUnavailable,
      hasFailed: nhsLoginError,
      setHasFailed: setNhsLoginError,
      accountRecoveryEnabled: Boolean(activeFlags[FeatureFlags.NhsLoginAccountRecovery]),
    },
  };
}
