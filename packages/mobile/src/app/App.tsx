import {useEffect, useState} from 'react';
import {Dimensions, Platform} from 'react-native';
import {initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context';
import {FeatureFlagProvider} from '../api/FeatureFlagContext';
import {logFailure} from '../api/logFailure';
import {StoresProvider} from '../api/StoresContext';
import {holdNoSheets} from '../components/sheetTurns';
import {push} from '../platform/push';
import {splashScreen} from '../platform/splashScreen';
import {AsyncCallStatus, useAsync} from '../state/async/useAsync';
import {ErrorProvider} from '../state/error/ErrorContext';
import {ServerStateProvider} from '../state/queries/ServerStateProvider';
import {AuthProvider} from '../state/session/AuthContext';
import {UserProvider} from '../state/user/UserContext';
import {DesignSystemProvider} from '../theme/DesignSystem';
import {ScreenInsetsProvider} from '../theme/ScreenInsets';
import {AuthNavigator} from './AuthNavigator';
import {onPushNotificationMessageReceived} from './foregroundPush';
import {laterScreen} from './laterScreen';
import {Nothing} from './lazyScreen';
import {onAppBootstrap} from './startUp';

const FailedNetworkRequestModal = laterScreen('FailedNetworkRequestModal', Nothing);
const KelvoToast = laterScreen('KelvoToast', Nothing);

// The browser measures later; a phone knows at once.
const windowMetrics = initialWindowMetrics ?? {
  frame: {x: 0, y: 0, ...Dimensions.get('window')},
  insets: {top: 0, right: 0, bottom: 0, left: 0},
};

export function App() {
  const {status, value: start} = useAsync(onAppBootstrap);
  const isStarting = status === AsyncCallStatus.idle || status === AsyncCallStatus.pending;

  useEffect(
    () =>
      push.onMessage(message =>
        onPushNotificationMessageReceived(message).catch(error => logFailure('A push message was not shown', error)),
      ),
    [],
  );

  useEffect(() => {
    if (!isStarting) splashScreen.hide();
  }, [isStarting]);

  useEffect(() => holdNoSheets, []);

  const isCalm = useCalm(!isStarting);

  // The splash screen stands in front.
  if (isStarting) return null;

  return (
    <SafeAreaProvider initialMetrics={windowMetrics}>
      <ScreenInsetsProvider>
        <ServerStateProvider>
          <StoresProvider>
            <UserProvider initialValue={start?.user}>
              <FeatureFlagProvider initialFlags={start?.featureFlags}>
                <AuthProvider>
                  <DesignSystemProvider>
                    <ErrorProvider>
                      <AuthNavigator initialScreen={start?.initialScreen} initialLoginParams={start?.loginParams} />
                      {isCalm && <FailedNetworkRequestModal />}
                    </ErrorProvider>
                  </DesignSystemProvider>
                  {isCalm && <KelvoToast />}
                </AuthProvider>
              </FeatureFlagProvider>
            </UserProvider>
          </StoresProvider>
        </ServerStateProvider>
      </ScreenInsetsProvider>
    </SafeAreaProvider>
  );
}

/**
 * Whether the first screen has been drawn and the browser has nothing else to do: time to load what opens over the app
 * now and then, and with it all other screens.
 */
function useCalm(isStarted: boolean): boolean {
  const [isCalm, setIsCalm] = useState(false);
  useEffect(() => {
    if (!isStarted) return;
    // Phones have it all, and some browsers don't tell.
    if (Platform.OS !== 'web' || typeof requestIdleCallback === 'undefined') {
      setIsCalm(true);
      return;
    }
    const waiting = requestIdleCallback(() => setIsCalm(true), {timeout: 3000});
    return () => cancelIdleCallback(waiting);
  }, [isStarted]);
  return isCalm;
}
