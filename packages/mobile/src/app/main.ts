import 'expo';
import '../i18n/i18n';
import type {ComponentType} from 'react';
import {AppRegistry, LogBox, Platform} from 'react-native';
import {crashReports} from '../platform/crashReports';
import {settings} from '../platform/settings';
import {splashScreen} from '../platform/splashScreen';
import {registerFonts} from '../theme/registerFonts';
import {App} from './App';
import {leaveLiveChat} from './deviceServices';
import {pressByKey} from './pressByKey';

/** The phones' native shells start what is registered under this name. */
const NAME = 'KelvoDigitalPharmacy';

function start(root: ComponentType) {
  AppRegistry.registerComponent(NAME, () => root);
  if (Platform.OS === 'web') AppRegistry.runApplication(NAME, {rootTag: document.getElementById('root')});
}

splashScreen.keep();
registerFonts();
crashReports.start({
  dsn: settings.crashReporterDsn,
  environment: settings.crashReporterEnvironment,
  release: `kelvo@${settings.appVersion}`,
  distribution: settings.distribution,
});
if (Platform.OS === 'web') document.addEventListener('keydown', pressByKey, {capture: true});
// Nobody's conversation carries over from an earlier run.
leaveLiveChat();
// A UI test sees the app as patients do.
if (Platform.isTesting) LogBox.ignoreAllLogs();

// For people who build screens. No build carries it, neither a phone's nor the browser's.
if (__DEV__ && process.env.EXPO_OS === 'web' && location.pathname === '/gallery') {
  import('./gallery/Gallery').then(({Gallery}) => start(Gallery));
} else {
  start(crashReports.wrapRoot(App));
}
