import {FeatureFlags} from '@kelvo/feature-flags';
import {DelegatedAuthIdentityProviderCustomer} from '@kelvo/model';
import {createNativeStackNavigator, type NativeStackNavigationOptions} from '@react-navigation/native-stack';
import {useState} from 'react';
import {View} from 'react-native';
import {useFeatureFlags} from '../api/FeatureFlagContext';
import {HeaderTitle, RegisterHeaderLeft, RegisterHeaderTitle} from '../components/HeaderButtons';
import {t} from '../i18n/i18n';
import type {LoginRouteParams} from '../screens/SignIn/routes';
import {SetPasswordVariation} from '../state/forms/setPasswordVariation';
import {useAppNavigation} from '../state/navigation/navigation';
import {useOnboarding} from '../state/onboarding/OnboardingContext';
import {LandingScreen, LoginScreen} from './firstScreens';
import {laterScreen} from './laterScreen';
import {Nothing} from './lazyScreen';
import {registrationBack} from './registrationBack';
import {screenLayout} from './screenLayout';

const SomethingWentWrong = laterScreen('SomethingWentWrong', Nothing);
const ForceUpdate = laterScreen('ForceUpdate', Nothing);

const noHeader = {headerShown: false};
// Without a view an iPhone shows the route's name; an empty text would be read aloud as a heading without words.
const noTitle = {headerTitle: () => <View />};
const noArrow = {headerLeft: () => null};
const backOneScreen = {headerLeft: () => <GoBack />};

const GoBack = () => <RegisterHeaderLeft handlePress={useAppNavigation().goBack} />;
const BackToLanding = () => {
  const {backTo} = useAppNavigation();
  return <RegisterHeaderLeft handlePress={() => backTo('Landing')} />;
};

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
    screenLayout: screenLayout(SomethingWentWrong),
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
      LoginAuthState: {screen: laterScreen('LoginAuthStateScreen'), options: noHeader},
      VerifyEmail: laterScreen('VerifyEmail'),
      MagicLinkHandler: {screen: laterScreen('MagicLinkHandler'), options: noHeader},
      SetPassword: {
        screen: laterScreen('SetPassword'),
        options: ({route}) => setPasswordHeader(route.params as SetPasswordParams),
      },
      GPDetails: laterScreen('GPDetails'),
      Nomination: laterScreen('Nomination'),
      WelcomeCarousel: {screen: laterScreen('WelcomeCarousel'), options: noTitle},
      CreateAccount: {screen: laterScreen('CreateAccountScreen'), options: {headerLeft: () => <BackToLanding />}},
      NHSExemptions: laterScreen('NHSExemptions'),
      Landing: {screen: LandingScreen, options: noHeader},
      EnterName: {screen: laterScreen('EnterName'), options: noArrow},
      EnterDob: laterScreen('EnterDob'),
      EnterContactNumber: laterScreen('EnterContactNumber'),
      EnterNhsNumber: laterScreen('EnterNhsNumber'),
      EnterHomeAddress: laterScreen('EnterHomeAddress'),
      EnterManualAddress: laterScreen('EnterManualAddressScreen'),
      NhsLoginWelcome: {screen: laterScreen('NhsLoginWelcome'), options: noHeader},
      WelcomeToKelvo: {screen: laterScreen('WelcomeToKelvo'), options: noHeader},
      ForgotPassword: {screen: laterScreen('ConfirmForgottenEmail'), options: {...backOneScreen, ...noTitle}},
      CheckEmailResetPassword: {
        screen: laterScreen('CheckEmailResetPassword'),
        options: {...backOneScreen, ...noTitle},
      },
      PostCodeChecker: {screen: laterScreen('PostCodeChecker'), options: postcodeHeader},
      ConfirmGpLocation: {screen: laterScreen('ConfirmGpLocationScreen'), options: postcodeHeader},
      PostCodeCheckerAvailable: {screen: laterScreen('PostCodeCheckerAvailable'), options: postcodeHeader},
      JoinWaitingList: {screen: laterScreen('JoinWaitingListScreen'), options: waitingListHeader},
      ConfirmGpSurgery: {screen: laterScreen('ConfirmGpSurgeryScreen'), options: postcodeHeader},
      WaitingListJoined: {screen: laterScreen('WaitingListJoinedScreen'), options: waitingListHeader},
      NoSameDayInformation: {screen: laterScreen('NoSameDayInformation'), options: postcodeHeader},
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
    return <ForceUpdate />;
  }
  return <Stack initialRouteName={initialScreen} />;
}

function RegistrationBack({route}: {route: string}) {
  const {backTo} = useAppNavigation();
  const {registrationDetailsFull, nhsLoginGpDetailsManuallyEntered} = useOnboarding();
  const destination = registrationBack(route, {
    isNhsLogin: registrationDetailsFull?.delegationProvider === DelegatedAuthIdentityProviderCustomer.NHSLogin,
    gpIsEnteredByHand: nhsLoginGpDetailsManuallyEntered,
  });
  return <RegisterHeaderLeft handlePress={destination && (() => backTo(destination))} />;
}
