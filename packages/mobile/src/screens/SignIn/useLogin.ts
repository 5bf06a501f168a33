import {FeatureFlags} from '@kelvo/feature-flags';
import {email, modelValidator, modelValidatorAllowExtraFields, opaqueText, type Validator} from '@kelvo/validation';
import {useNavigation} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {useFeatureFlags} from '../../api/FeatureFlagContext';
import {logFailure} from '../../api/logFailure';
import {useStores} from '../../api/StoresContext';
import {useValidatedForm} from '../../state/forms/useValidatedForm';
import {useAppNavigation} from '../../state/navigation/navigation';
import {LoginMethod} from '../../state/user/lastLogin';
import {useUsers} from '../../state/user/UserContext';
import type {LoginRouteParams} from './routes';
import {useSignIn} from './useSignIn';

type Credentials = {username: string; password: string};

const validateAddress: Validator<{username: string}> = modelValidatorAllowExtraFields({username: email()});
const validateCredentials: Validator<Credentials> = modelValidator({username: email(), password: opaqueText()});

const useLoginFields = (username: string, hidePasswordField: boolean) =>
  useValidatedForm<Credentials, {username: string; password?: string}>(
    hidePasswordField ? validateAddress : validateCredentials,
    {defaultValues: {username, password: ''}},
  );
export type LoginFields = ReturnType<typeof useLoginFields>;

/** So long, in milliseconds, the password waits for the answer whether there is NHS login instead. */
const LONGEST_CHECK = 4000;

export function useLogin({nhsloginemail, url}: LoginRouteParams) {
  const {auth} = useStores();
  const {activeFlags} = useFeatureFlags();
  const {authorized, lastLoginDetails} = useUsers().userState;
  const {navigate} = useAppNavigation();
  const {isSigningIn, refusals, signInWithPassword, checkAvailableLoginMethods} = useSignIn(url);

  /** Known before the patient types: from the link that led here, or from the last sign-in. */
  const [heldAddress, setHeldAddress] = useState(nhsloginemail || lastLoginDetails?.username || '');
  const [hidePasswordField, setHidePasswordField] = useState(!heldAddress);
  const formMethods = useLoginFields(heldAddress, hidePasswordField);

  /** The form waits for the first check, so that it doesn't move under the patient's finger. */
  const [isOpening, setIsOpening] = useState(Boolean(heldAddress));
  const [isChecking, setIsChecking] = useState(false);
  const [checked, setChecked] = useState({address: heldAddress, nhsLoginIsAvailable: Boolean(nhsloginemail)});
  const [showNhsLoginUnavailable, setShowNhsLoginUnavailable] = useState(false);
  const [nhsLoginError, setNhsLoginError] = useState(false);
  const [showNhsLoginOnly, setShowNhsLoginOnly] = useState(
    Boolean(nhsloginemail || (heldAddress && usesNhsLogin(lastLoginDetails?.method))),
  );

  const checks = useRef(0);
  /** Asks whether the address can use NHS login. Only the answer to the last question counts. */
  async function checkNhsLogin(address: string) {
    const check = ++checks.current;
    function goOn(nhsLoginIsAvailable: boolean) {
      if (check !== checks.current) return;
      setChecked({address, nhsLoginIsAvailable});
      if (!nhsLoginIsAvailable) setShowNhsLoginOnly(false);
      setHidePasswordField(false);
      setIsOpening(false);
      setIsChecking(false);
    }
    setIsChecking(true);
    // A late answer still counts.
    const impatience = setTimeout(() => goOn(address === nhsloginemail), LONGEST_CHECK);
    const isAvailable = await auth.checkNhsLogin(address).catch(error => {
      logFailure('Could not check whether NHS login is available', error);
      return false;
    });
    clearTimeout(impatience);
    goOn(isAvailable);
  }

  const onNhsLoginAddress = useEffectEvent((address: string) => {
    setHeldAddress(address);
    setChecked({address, nhsLoginIsAvailable: true});
    setShowNhsLoginOnly(true);
    setNhsLoginError(false);
    setHidePasswordField(false);
    formMethods.setValue('username', address);
  });
  const onHeldAddress = useEffectEvent(checkNhsLogin);
  const onOpen = useEffectEvent(checkAvailableLoginMethods);
  useEffect(() => {
    if (nhsloginemail) onNhsLoginAddress(nhsloginemail);
  }, [nhsloginemail]);
  useEffect(() => {
    if (heldAddress) onHeldAddress(heldAddress);
  }, [heldAddress]);
  useEffect(() => {
    onOpen();
  }, []);

  // What led here was for the patient who has signed in now: the next one must not be led there.
  const {setParams} = useNavigation();
  useEffect(() => {
    if (authorized) setParams({authStatus: undefined, nhsloginemail: undefined, url: undefined});
  }, [authorized, setParams]);

  const isBusy = isSigningIn || authorized;
  const submit = formMethods.handleSubmit(({username, password}) =>
    hidePasswordField ? checkNhsLogin(username) : signInWithPassword({username, password: password ?? ''}),
  );

  return {
    form: {
      formMethods,
      hidePasswordField,
      isOpening,
      inProgress: isBusy || isChecking,
      refusals,
      onFormSubmit() {
        if (!isBusy) submit();
      },
      onRegisterPress: () => navigate('WelcomeCarousel'),
    },
    nhsLogin: {
      /** While the patient is being signed in by biometrics, progress shows in its place. */
      isShown: !hidePasswordField && checked.nhsLoginIsAvailable && !(showNhsLoginOnly && isBusy),
      email: checked.address,
      nhsLoginIsAvailable: checked.nhsLoginIsAvailable,
      nhsLoginAccountRecoveryEnabled: Boolean(activeFlags[FeatureFlags.NhsLoginAccountRecovery]),
      showNhsLoginUnavailable,
      setShowNhsLoginUnavailable,
      nhsLoginError,
      setNhsLoginError,
      showNhsLoginOnly,
      toggleShowNhsLoginOnly: () => setShowNhsLoginOnly(isShown => !isShown),
    },
    handleForgotPasswordPress: () => navigate('ForgotPassword'),
  };
}

const usesNhsLogin = (method?: LoginMethod) => method === LoginMethod.nhs || method === LoginMethod.nhsLoginBiometrics;
