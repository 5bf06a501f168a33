import {DefaultTheme, NavigationContainer} from '@react-navigation/native';
import {useCallback, useEffect, useMemo} from 'react';
import {type GestureResponderEvent, Platform, StatusBar, StyleSheet, View} from 'react-native';
import {FullScreenSpinner} from '../components/FullScreenSpinner';
import {focusHeading} from '../platform/focusHeading';
import {OnboardingProvider} from '../screens/Registration/OnboardingProvider';
import type {LoginRouteParams} from '../screens/SignIn/routes';
import {useDoubleTapGuard} from '../state/navigation/doubleTap';
import {appNavigation} from '../state/navigation/navigation';
import {useAuth} from '../state/session/AuthContext';
import {useSessionState} from '../state/session/session';
import {useUsers} from '../state/user/UserContext';
import {UserActionTypes} from '../state/user/userReducer';
import {Colours} from '../theme/colours';
import {Fonts} from '../theme/fonts';
import {useDeviceServices} from './deviceServices';
import {useInactivity} from './inactivity';
import {laterScreen} from './laterScreen';
import {Nothing} from './lazyScreen';
import {authenticatedLinking, linking, subscribeInBrowser} from './links';
import {useMissedPlace} from './missedPlace';
import {PreAuthStack, type PreAuthStackProps} from './PreAuthStack';
import {ScreenBoundary} from './ScreenBoundary';
import {useSignedInStart} from './signedInStart';

const SomethingWentWrong = laterScreen('SomethingWentWrong', Nothing);
const SignedInApp = laterScreen('SignedInApp');

const titleFace = {...Fonts.TITLE_1, fontWeight: 'normal'} as const;
const theme = {
  ...DefaultTheme,
  colors: {...DefaultTheme.colors, background: Colours.WHITE, text: Colours.NAVY_900},
  // For the headers whose title the navigation kit draws.
  fonts: {...DefaultTheme.fonts, medium: titleFace, bold: titleFace, heavy: titleFace},
};

/** The root of all that a patient sees: what can be done before being signed in, or everything else. */
export function AuthNavigator({initialScreen, initialLoginParams}: PreAuthStackProps) {
  const {userState, dispatchUsers} = useUsers();
  const {authorized, customer} = userState;
  const {signOut} = useAuth();
  // Where a notification leads is for the patient who signs in next, and for nobody after them.
  const [loginParams, setLoginParams] = useSessionState<LoginRouteParams | undefined>(undefined, initialLoginParams);
  const start = useSignedInStart(useCallback(() => setLoginParams(undefined), [setLoginParams]));
  useDeviceServices(authorized ? customer : undefined);

  const {noteTouch, isTimeUp} = useInactivity(authorized, signOut);
  const isSecondTap = useDoubleTapGuard();
  /** The view around everything hears of each touch first. What it takes reaches nothing else. */
  const takesTouch = (event: GestureResponderEvent) => {
    noteTouch();
    return isSecondTap(event);
  };

  // A link finds its screen among those that are shown.
  const isSignedIn = Boolean(start);
  const openAfterReturn = useMissedPlace();
  const links = useMemo(() => {
    if (!authorized) return linking(appNavigation);
    const openLater = (magicLinkPath: string) =>
      dispatchUsers({type: UserActionTypes.UpdateStatus, payload: {magicLinkPath}});
    const patient = {isTimeUp, openLater, openAfterReturn};
    return isSignedIn ? authenticatedLinking(appNavigation, patient) : linking(appNavigation, patient);
  }, [authorized, isSignedIn, isTimeUp, openAfterReturn, dispatchUsers]);
  useEffect(() => (Platform.OS === 'web' ? subscribeInBrowser(appNavigation, links) : undefined), [links]);

  useEffect(() => {
    if (authorized) SignedInApp.load();
  }, [authorized]);

  return (
    <View
      style={styles.fill}
      onStartShouldSetResponderCapture={takesTouch}
      // TalkBack presses without a touch. React Native tells of it, though its types don't.
      {...{onClickCapture: noteTouch}}
    >
      <StatusBar barStyle="dark-content" backgroundColor={Colours.WHITE} />
      <NavigationContainer ref={appNavigation} linking={links} theme={theme} onStateChange={focusHeading}>
        <OnboardingProvider>
          {start ? (
            <ScreenBoundary hasHeader SomethingWentWrong={SomethingWentWrong}>
              <SignedInApp start={start} />
            </ScreenBoundary>
          ) : (
            <>
              <PreAuthStack initialScreen={initialScreen} initialLoginParams={loginParams} />
              {authorized && (
                <View style={StyleSheet.absoluteFill}>
                  <FullScreenSpinner />
                </View>
              )}
            </>
          )}
        </OnboardingProvider>
      </NavigationContainer>
    </View>
  );
}

const styles = StyleSheet.create({fill: {flex: 1}});
