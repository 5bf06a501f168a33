import {FeatureFlags} from '@kelvo/feature-flags';
import {DelegatedAuthIdentityProviderCustomer} from '@kelvo/model';
import {createNativeStackNavigator, type NativeStackNavigationOptions} from '@react-navigation/native-stack';
import {Suspense, useState} from 'react';
import {View} from 'react-native';
import {useFeatureFlags} from '../api/FeatureFlagContext';
import {HeaderTitle, RegisterHeaderLeft, RegisterHeaderTitle} from '../components/HeaderButtons';
import {t} from '../i18n/i18n';
import type {LoginRouteParams} from '../screens/SignIn/routes';
import {SetPasswordVariation} from '../state/forms/setPasswordVariation';
import {useAppNavigation} from '../state/navigation/navigation';
import {useOnboarding} from '../state/onboarding/OnboardingContext';
import {LandingScreen, LoginScreen} from './firstScreens';
import {lazyScreen, loadingLayout} from './lazyScreen';
import {registrationBack} from './registrationBack';

const ForceUpdate = lazyScreen('ForceUpdate', () => import('../screens/SignIn/ForceUpdate'));

const noHeader = {headerShown: false};
// Without a view an iPhone shows the route's name; an empty text would be read aloud as a heading without words.
const noTitle = {headerTitle: () => <View />};
const noArrow = {headerLeft: () => null};
const backOneScreen = {headerLeft: () => <GoBack />};

const GoBack = () => <RegisterHeaderLeft handlePress={useAppNavigation().goBack} />;
const BackToLanding = () => {
  const {navigate} = useAppNavigation();
  return <RegisterHeaderLeft handlePress={() => navigate('Landing')} />;
};

// These two titles are in the platform's own style.
const postcodeHeader = () => ({...backOneScreen, headerTitle: t('register:navigation.register')});
const waitingListHeader = () => ({...backOneScreen, headerTitle: t('register:navigation.joinWaitingList')});

function setPasswordHeader({passwordVariation}: SetPasswordParams): NativeStackNavigationOptions {
  switch (passwordVariation) {
    case SetPasswordVariation.Create:
      return noArrow;
    case SetPasswordVariation.PreverifiedNHSPatient:
      return {...noArrow, headerTitle: HeaderTitle, title: t('register:navigation.accessKelvoAccount')};
    default:
      return {...backOneScreen, headerTitle: HeaderTitle, title: t('register:navigation.resetPassword')};
  }
}

interface SetPasswordParams {
  passwordVariation: SetPasswordVariation;
  username?: string;
}

const createStack = (startUpLoginParams?: LoginRouteParams) =>
  createNativeStackNavigator({
    screenLayout: loadingLayout,
    screenOptions: ({route}) => ({
      headerTitle: RegisterHeaderTitle,
      headerTitleAlign: 'center',
      headerShadowVisible: false,
      // A phone else draws its own arrow wherever there is none of ours.
      headerBackVisible: false,
      headerLeft: () => <RegistrationBack route={route.name} />,
    }),
    screens: {
      Login: {screen: LoginScreen, initialParams: startUpLoginParams, options: noHeader},
      LoginAuthState: {
        screen: lazyScreen('LoginAuthStateScreen', () => import('../screens/SignIn/LoginAuthStateScreen')),
        options: noHeader,
      },
      VerifyEmail: lazyScreen('VerifyEmail', () => import('../screens/Registration/Account/VerifyEmail')),
      MagicLinkHandler: {
        screen: lazyScreen('MagicLinkHandler', () => import('../screens/SignIn/MagicLinkHandler')),
        options: noHeader,
      },
      SetPassword: {
        screen: lazyScreen('SetPassword', () => import('../screens/Registration/Account/SetPassword')),
        options: ({route}) => setPasswordHeader(route.params as SetPasswordParams),
      },
      GPDetails: lazyScreen('GPDetails', () => import('../screens/Registration/GpPractice/GPDetails')),
      Nomination: lazyScreen('Nomination', () => import('../screens/Registration/Nomination/Nomination')),
      WelcomeCarousel: {
        screen: lazyScreen('WelcomeCarousel', () => import('../screens/Registration/Welcome/WelcomeCarousel')),
        options: noTitle,
      },
      CreateAccount: {
        screen: lazyScreen('CreateAccountScreen', () => import('../screens/Registration/Account/CreateAccountScreen')),
        options: {headerLeft: () => <BackToLanding />},
      },
      NHSExemptions: lazyScreen('NHSExemptions', () => import('../screens/Registration/Exemptions/NHSExemptions')),
      Landing: {screen: LandingScreen, options: noHeader},
      EnterName: {
        screen: lazyScreen('EnterName', () => import('../screens/Registration/PersonalDetails/EnterName')),
        options: noArrow,
      },
      EnterDob: lazyScreen('EnterDob', () => import('../screens/Registration/PersonalDetails/EnterDob')),
      EnterContactNumber: lazyScreen(
        'EnterContactNumber',
        () => import('../screens/Registration/ContactNumber/EnterContactNumber'),
      ),
      EnterNhsNumber: lazyScreen('EnterNhsNumber', () => import('../screens/Registration/NhsNumber/EnterNhsNumber')),
      EnterHomeAddress: lazyScreen(
        'EnterHomeAddress',
        () => import('../screens/Registration/HomeAddress/EnterHomeAddress'),
      ),
      EnterManualAddress: lazyScreen(
        'EnterManualAddressScreen',
        () => import('../screens/Registration/HomeAddress/EnterManualAddressScreen'),
      ),
      NhsLoginWelcome: {
        screen: lazyScreen('NhsLoginWelcome', () => import('../screens/Registration/NhsLogin/NhsLoginWelcome')),
        options: noHeader,
      },
      WelcomeToKelvo: {
        screen: lazyScreen('WelcomeToKelvo', () => import('../screens/Registration/WelcomeToKelvo')),
        options: noHeader,
      },
      ForgotPassword: {
        screen: lazyScreen('ConfirmForgottenEmail', () => import('../screens/SignIn/ConfirmForgottenEmail')),
        options: {...backOneScreen, ...noTitle},
      },
      CheckEmailResetPassword: {
        screen: lazyScreen('CheckEmailResetPassword', () => import('../screens/SignIn/CheckEmailResetPassword')),
        options: {...backOneScreen, ...noTitle},
      },
      PostCodeChecker: {
        screen: lazyScreen('PostCodeChecker', () => import('../screens/Registration/PostcodeChecker/PostCodeChecker')),
        options: postcodeHeader,
      },
      ConfirmGpLocation: {
        screen: lazyScreen(
          'ConfirmGpLocationScreen',
          () => import('../screens/Registration/PostcodeChecker/ConfirmGpLocationScreen'),
        ),
        options: postcodeHeader,
      },
      PostCodeCheckerAvailable: {
        screen: lazyScreen(
          'PostCodeCheckerAvailable',
          () => import('../screens/Registration/PostcodeChecker/PostCodeCheckerAvailable'),
        ),
        options: postcodeHeader,
      },
      JoinWaitingList: {
        screen: lazyScreen(
          'JoinWaitingListScreen',
          () => import('../screens/Registration/PostcodeChecker/JoinWaitingListScreen'),
        ),
        options: waitingListHeader,
      },
      ConfirmGpSurgery: {
        screen: lazyScreen(
          'ConfirmGpSurgeryScreen',
          () => import('../screens/Registration/PostcodeChecker/ConfirmGpSurgeryScreen'),
        ),
        options: postcodeHeader,
      },
      WaitingListJoined: {
        screen: lazyScreen(
          'WaitingListJoinedScreen',
          () => import('../screens/Registration/PostcodeChecker/WaitingListJoinedScreen'),
        ),
        options: waitingListHeader,
      },
      NoSameDayInformation: {
        screen: lazyScreen(
          'NoSameDayInformation',
          () => import('../screens/Registration/PostcodeChecker/NoSameDayInformation'),
        ),
        options: postcodeHeader,
      },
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
  const {activeFlags} = useFeatureFlags();
  if (activeFlags[FeatureFlags.ReactNativeForceUpdate]) {
    return (
      <Suspense>
        <ForceUpdate />
      </Suspense>
    );
  }
  return <Stack initialRouteName={initialScreen} />;
}

function RegistrationBack({route}: {route: string}) {
  const {navigate} = useAppNavigation();
  const {registrationDetailsFull, nhsLoginGpDetailsManuallyEntered} = useOnboarding();
  const destination = registrationBack(route, {
    isNhsLogin: registrationDetailsFull?.delegationProvider === DelegatedAuthIdentityProviderCustomer.NHSLogin,
    gpIsEnteredByHand: nhsLoginGpDetailsManuallyEntered,
  });
  return <RegisterHeaderLeft handlePress={destination && (() => navigate(destination))} />;
}
