import type {Customer} from '@kelvo/model';
import {useNavigation} from '@react-navigation/native';
import {useEffect, useRef, useState} from 'react';
import {useFeatureFlags} from '../../api/FeatureFlagContext';
import {isRefused} from '../../api/isRefused';
import {logFailure} from '../../api/logFailure';
import {useStores} from '../../api/StoresContext';
import {t} from '../../i18n/i18n';
import {biometricKeys} from '../../platform/biometricKeys';
import {device} from '../../platform/device';
import {showToast} from '../../platform/toast';
import {beginAtLogin, useAppNavigation} from '../../state/navigation/navigation';
import {useOnboarding} from '../../state/onboarding/OnboardingContext';
import {getNextRegistrationStep, mapStepToOnboardingNavigation} from '../../state/onboarding/registrationSteps';
import {useAuth} from '../../state/session/AuthContext';
import {
  biometricKeysExist,
  checkDeviceBiometricSupport,
  formatSignaturePayload,
} from '../../state/user/biometricSignIn';
import {getCurrentCustomerStatus} from '../../state/user/customerStatus';
import {type LastUserLoginDetails, LoginMethod} from '../../state/user/lastLogin';
import {storeLastLogin} from '../../state/user/lastLoginRecord';
import {useUsers} from '../../state/user/UserContext';
import {UserActionTypes} from '../../state/user/userReducer';

/**
 * Signs in by password or by biometrics, one attempt at a time, so that no second one overtakes the first. The
 * signed-in screens then take this one's place by themselves; `url` names what opens among them.
 */
export function useSignIn(url?: string) {
  const {auth, customers} = useStores();
  const {signIn, signInWithBiometrics} = useAuth();
  const {userState, dispatchUsers} = useUsers();
  const {identifyPatient} = useFeatureFlags();
  const {getCurrentRegistrationDetails, fetchOnboardingExperiments, setPostcodeChecker} = useOnboarding();
  const {navigate} = useAppNavigation();
  const navigation = useNavigation();
  const [isSigningIn, setIsSigningIn] = useState(false);
  /** How often in a row the pharmacy has refused the password. */
  const [refusals, setRefusals] = useState(0);

  const latest = useRef({userState, url});
  useEffect(() => {
    latest.current = {userState, url};
  });

  const isTaken = useRef(false);
  async function attempt(signIn: () => Promise<void>) {
    if (isTaken.current || latest.current.userState.authorized) return;
    isTaken.current = true;
    setIsSigningIn(true);
    try {
      await signIn();
    } finally {
      isTaken.current = false;
      setIsSigningIn(false);
    }
  }

  /** Whether somebody else has signed in since, or the pharmacy has refused the tokens. */
  function watchSession() {
    const {holder} = auth;
    return () => auth.holder !== holder;
  }

  function enter(customer: Customer, lastLoginDetails: LastUserLoginDetails) {
    const user = {...getCurrentCustomerStatus(customer), lastLoginDetails};
    dispatchUsers({type: UserActionTypes.Login, payload: {user}});
    const magicLinkPath = latest.current.url;
    if (magicLinkPath) dispatchUsers({type: UserActionTypes.UpdateStatus, payload: {magicLinkPath}});
  }

  /** Who has an account but is no patient yet goes on registering. */
  async function resumeRegistration(isOver: () => boolean, customer?: null) {
    const {mappedRegistrationDetails, registrationDetailsFull} = await getCurrentRegistrationDetails(customer);
    const step = mappedRegistrationDetails && getNextRegistrationStep(mappedRegistrationDetails);
    if (isOver()) return;
    if (!step) {
      tellFailure();
      return;
    }
    fetchOnboardingExperiments();
    // It needn't have been them who asked how the pharmacy delivers.
    setPostcodeChecker({});
    const {id} = registrationDetailsFull;
    dispatchUsers({type: UserActionTypes.UpdateStatus, payload: {customer: {id}}});
    if (id) await identifyPatient(id);
    const route = mapStepToOnboardingNavigation[step];
    if (!route || isOver()) return;
    beginAtLogin();
    navigate(route);
  }

  async function enterWithPassword(credentials: {username: string; password: string}) {
    try {
      await signIn(credentials);
      setRefusals(0);
      const isOver = watchSession();
      const customer = await customers.getCustomerWithLatestConsent();
      if (isOver()) return;
      if (!customer) {
        await resumeRegistration(isOver, customer);
        return;
      }
      const lastLoginDetails = {
        id: customer.id,
        username: customer.email ?? credentials.username,
        method: (await biometricKeysExist(customer.id)) ? LoginMethod.biometrics : LoginMethod.email,
      };
      await storeLastLogin(lastLoginDetails);
      if (!isOver()) enter(customer, lastLoginDetails);
    } catch (error) {
      logFailure('Could not sign in', error);
      setRefusals(count => (isRefused(error) ? count + 1 : 0));
      // Who can't reach the pharmacy has no reason to doubt their password.
      if (!isRefused(error)) tellFailure();
    }
  }

  async function enterWithSignature(last: LastUserLoginDetails, payload: string, signature: string) {
    const deviceId = await device.uniqueId();
    const answer = await signInWithBiometrics({payload, signature, userId: last.id, deviceId});
    const {success, clientAuthStatus, email} = answer;
    if (clientAuthStatus) navigate('LoginAuthState', {authStatus: clientAuthStatus, email});
    if (!success) return;
    const isOver = watchSession();
    const customer = await customers.getCustomerWithLatestConsent();
    if (!customer || isOver()) return;
    await identifyPatient(customer.id);
    if (isOver()) return;
    enter(customer, {id: customer.id, username: customer.email ?? last.username, method: last.method});
  }

  /** Whoever has set it up is asked for a finger or a face at once. Whatever goes wrong, the other ways in stay. */
  async function checkAvailableLoginMethods() {
    const last = latest.current.userState.lastLoginDetails;
    try {
      if (last?.method !== LoginMethod.biometrics && last?.method !== LoginMethod.nhsLoginBiometrics) return;
      if (!(await checkDeviceBiometricSupport()).available) return;
      // A link may have opened another screen over this one, to set a password for instance.
      if (!navigation.isFocused() || navigation.getState()?.routes.some(isAnotherWayIn)) return;
      if (!(await biometricKeysExist(last.id))) return;
      const payload = formatSignaturePayload();
      const signature = await biometricKeys.sign({text: payload, prompt: 'Sign in to Kelvo'});
      if (signature && last.id) await attempt(() => enterWithSignature(last, payload, signature));
    } catch (error) {
      logFailure('Could not sign in with biometrics', error);
    }
  }

  return {
    isSigningIn,
    refusals,
    signInWithPassword: (credentials: {username: string; password: string}) =>
      attempt(() => enterWithPassword(credentials)),
    checkAvailableLoginMethods,
  };
}

const tellFailure = () => showToast({type: 'warning', text1: t('general:somethingWentWrong.title')});

/** A link that is being followed, or how one ended. */
const isAnotherWayIn = ({name, params = {}}: {name: string; params?: object}) =>
  name === 'MagicLinkHandler' || name === 'LoginAuthState' || 'authStatus' in params;
