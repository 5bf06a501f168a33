import {type Customer, DelegatedAuthIdentityProviderCustomer} from '@kelvo/model';
import {StackActions} from '@react-navigation/native';
import {useEffect, useEffectEvent, useRef} from 'react';
import {useFeatureFlags} from '../../api/FeatureFlagContext';
import {logFailure} from '../../api/logFailure';
import {useStores} from '../../api/StoresContext';
import {appNavigation, beginAtLogin, openOnceThere, openOverLogin, type Place} from '../../state/navigation/navigation';
import {useOnboarding} from '../../state/onboarding/OnboardingContext';
import {getNextRegistrationStep, mapStepToOnboardingNavigation} from '../../state/onboarding/registrationSteps';
import {ServerStateQueryKeys} from '../../state/queries/serverState';
import {useAuth} from '../../state/session/AuthContext';
import {currentSession} from '../../state/session/session';
import {getCurrentCustomerStatus} from '../../state/user/customerStatus';
import {LoginMethod, type NhsLoginContext} from '../../state/user/lastLogin';
import {storeLastLogin} from '../../state/user/lastLoginRecord';
import {useUsers} from '../../state/user/UserContext';
import {UserActionTypes} from '../../state/user/userReducer';
import {checkScopeForAuthState, completeMagicLinkAuth} from './magicLink';
import type {MagicLinkRouteParams} from './routes';

/**
 * Follows a link that the pharmacy e-mailed, or the return from NHS login: signs the patient in, or leads to what comes
 * before that. Once begun it goes on without its screen, which is gone as soon as the link signs somebody else out.
 */
export function useMagicLink(link?: MagicLinkRouteParams): void {
  const {auth, customers} = useStores();
  const {userState, dispatchUsers} = useUsers();
  const {tokenGrantSignIn, signOut} = useAuth();
  const {identifyPatient} = useFeatureFlags();
  const {getCurrentRegistrationDetails, fetchOnboardingExperiments} = useOnboarding();

  const follow = useEffectEvent(async (link: MagicLinkRouteParams) => {
    const session = currentSession();
    const result = await completeMagicLinkAuth(auth, link, tokenGrantSignIn);
    if (result.authStatus) {
      signOut();
      leadOnTo('Login', {authStatus: result.authStatus, nhsloginemail: result.email, url: result.url});
      return;
    }

    beginAtLogin();
    const passwordVariation = checkScopeForAuthState(result.scope);
    // Tokens of another patient have ended the session by themselves.
    if (userState.authorized && passwordVariation && !session.isOver) dispatchUsers({type: UserActionTypes.Logout});
    const hasSignedOut = userState.authorized && session.isOver;
    if (hasSignedOut) identifyPatient();

    if (passwordVariation) {
      leadOnTo('SetPassword', {passwordVariation, username: result.username});
      return;
    }
    // The patient goes on seeing that the link is being followed.
    if (hasSignedOut) await openOnceThere('MagicLinkHandler');

    const {holder} = auth;
    const customer = await customers.getCustomerWithLatestConsent();
    if (customer) {
      await identifyPatient(customer);
      // Somebody else may have signed in while the flag service answered.
      if (auth.holder !== holder) return;
      const magicLinkPath = link.notificationPostLoginRedirect || result.path;
      handleCustomerPostMagicLinkAuth(customer, magicLinkPath, result.nhsLoginContext);
    } else if (userState.authorized && !hasSignedOut) {
      throw new Error("The patient's record could not be read");
    } else {
      await handleCurrentRegistrationPostMagicLinkAuth(customer);
    }
  });

  function handleCustomerPostMagicLinkAuth(
    customer: Customer,
    magicLinkPath: string,
    nhsLoginContext: NhsLoginContext,
  ) {
    currentSession().queries.setQueryData([ServerStateQueryKeys.Customer], customer);
    dispatchUsers({type: UserActionTypes.Login, payload: {user: getCurrentCustomerStatus(customer), nhsLoginContext}});
    if (customer.isNhsLoginVerified) {
      const {id, email} = customer;
      const last = userState.lastLoginDetails;
      const usesBiometrics = last?.id === id && last.method === LoginMethod.nhsLoginBiometrics;
      const details = {
        id,
        username: email ?? '',
        method: usesBiometrics ? LoginMethod.nhsLoginBiometrics : LoginMethod.nhs,
      };
      storeLastLogin(details);
      dispatchUsers({type: UserActionTypes.SetLastLoginState, payload: details});
    }
    dispatchUsers({type: UserActionTypes.UpdateStatus, payload: {magicLinkPath}});
    if (isOnLinkScreen() && appNavigation.canGoBack()) appNavigation.goBack();
  }

  async function handleCurrentRegistrationPostMagicLinkAuth(customer?: null) {
    fetchOnboardingExperiments();
    const {mappedRegistrationDetails, registrationDetailsFull} = await getCurrentRegistrationDetails(customer);
    if (!registrationDetailsFull) throw new Error('Customer details could not be retrieved after login');
    if (registrationDetailsFull.delegationProvider === DelegatedAuthIdentityProviderCustomer.NHSLogin) {
      dispatchUsers({type: UserActionTypes.UpdateStatus, payload: {customer: {id: registrationDetailsFull.id}}});
      openOverLogin('NhsLoginWelcome');
      return;
    }
    const step = getNextRegistrationStep(mappedRegistrationDetails);
    const route = step && mapStepToOnboardingNavigation[step];
    if (!route) throw new Error('Could not navigate to onboarding step');
    leadOnTo(route);
  }

  const isFollowing = useRef(false);
  useEffect(() => {
    if (!link || isFollowing.current) return;
    isFollowing.current = true;
    follow(link).catch(error => {
      logFailure('magic link failed', error);
      // Opened again, it may succeed.
      isFollowing.current = false;
    });
  }, [link]);
}

const isOnLinkScreen = () => appNavigation.getCurrentRoute()?.name === 'MagicLinkHandler';

/** Opens the place instead of the link's screen, or over whatever else is shown by now. */
function leadOnTo(...place: Place): void {
  const [name, params] = place;
  const isBeside = appNavigation.getRootState()?.routeNames.includes(name);
  if (isBeside && isOnLinkScreen()) appNavigation.dispatch(StackActions.replace(name, params));
  else openOnceThere(...place);
}
