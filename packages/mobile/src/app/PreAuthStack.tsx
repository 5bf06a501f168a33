import {createNativeStackNavigator} from '@react-navigation/native-stack';
import {useState} from 'react';
import {ComingScreen} from '../screens/Coming/ComingScreen';
import {LoginScreen} from '../screens/SignIn/LoginScreen';
import type {LoginAuthStateParams, LoginRouteParams, MagicLinkRouteParams} from '../screens/SignIn/routes';
import type {SetPasswordVariation} from '../state/forms/setPasswordVariation';
import {loadingLayout} from './lazyScreen';

const createStack = (initialLoginParams?: LoginRouteParams) =>
  createNativeStackNavigator({
    screenLayout: loadingLayout,
    screens: {
      Login: {
        screen: LoginScreen,
        initialParams: initialLoginParams,
        options: {headerShown: false},
      },
      LoginAuthState: {screen: ComingScreen<LoginAuthStateParams>, options: {headerShown: false}},
      VerifyEmail: ComingScreen<{email: string}>,
      MagicLinkHandler: {screen: ComingScreen<MagicLinkRouteParams>, options: {headerShown: false}},
      SetPassword: ComingScreen<{passwordVariation: SetPasswordVariation; username?: string}>,
      GPDetails: ComingScreen,
      Nomination: ComingScreen,
      WelcomeCarousel: ComingScreen,
      CreateAccount: ComingScreen,
      NHSExemptions: ComingScreen,
      Landing: {screen: ComingScreen, options: {headerShown: false}},
      EnterName: ComingScreen,
      EnterDob: ComingScreen,
      EnterContactNumber: ComingScreen,
      EnterNhsNumber: ComingScreen,
      EnterHomeAddress: ComingScreen,
      EnterManualAddress: ComingScreen,
      NhsLoginWelcome: {screen: ComingScreen, options: {headerShown: false}},
      WelcomeToKelvo: {screen: ComingScreen, options: {headerShown: false}},
      ForgotPassword: ComingScreen,
      CheckEmailResetPassword: ComingScreen<{email: string}>,
      PostCodeChecker: ComingScreen,
      ConfirmGpLocation: ComingScreen,
      PostCodeCheckerAvailable: ComingScreen<{isRealTime?: boolean; isPostal?: boolean} | undefined>,
      JoinWaitingList: ComingScreen<{outOfServiceableRange?: boolean} | undefined>,
      ConfirmGpSurgery: ComingScreen,
      WaitingListJoined: ComingScreen<{email: string}>,
      NoSameDayInformation: ComingScreen,
    },
  });

export type SignedOutRoutes = ReturnType<typeof createStack>;
export type SignedOutRoute = keyof SignedOutRoutes['config']['screens'];

export interface PreAuthStackProps {
  initialScreen?: SignedOutRoute;
  initialLoginParams?: LoginRouteParams;
}

/** All that a person can do before being signed in. */
export function PreAuthStack({initialScreen = 'Login', initialLoginParams}: PreAuthStackProps) {
  const [Stack] = useState(() => createStack(initialLoginParams).getComponent());
  return <Stack initialRouteName={initialScreen} />;
}
