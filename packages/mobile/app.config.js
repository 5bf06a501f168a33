require('tsx/cjs');
const buildNumber = require('./native/buildNumber');
const fonts = require('./native/fonts');
const otherApps = require('./native/otherApps');
const quietWallet = require('./native/quietWallet');
const shell = require('./native/shell');
const webLinks = require('./native/webLinks');
const {settings} = require('./src/platform/settings.ts');

/** Identifiers and files that only the native projects need; none of them is secret. */
const native = {
  id: process.env.KELVO_APP_ID || 'example.kelvo.app',
  androidServices: process.env.KELVO_GOOGLE_SERVICES_JSON || './native/google-services.json',
  iosServices: process.env.KELVO_GOOGLE_SERVICES_PLIST || './native/GoogleService-Info.plist',
};

module.exports = {
  name: settings.companyName,
  slug: 'kelvo',
  scheme: 'kelvo',
  version: settings.appVersion,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './native/icon.png',
  platforms: ['ios', 'android', 'web'],
  web: {bundler: 'metro', output: 'single'},
  ios: {
    bundleIdentifier: native.id,
    buildNumber: String(buildNumber),
    googleServicesFile: native.iosServices,
    supportsTablet: false,
    associatedDomains: webLinks.ios,
    infoPlist: {
      NSFaceIDUsageDescription: 'Sign in with your face instead of a password.',
      // The map could show where the patient is, so Apple asks for a reason.
      NSLocationWhenInUseUsageDescription: 'The app doesn’t use your location.',
      LSApplicationQueriesSchemes: otherApps.ios,
    },
  },
  android: {
    package: native.id,
    versionCode: buildNumber,
    googleServicesFile: native.androidServices,
    adaptiveIcon: {foregroundImage: './native/adaptiveIcon.png', backgroundColor: '#07073D'},
    intentFilters: webLinks.android,
    // What the app keeps (who signed in last, and how) is true of this phone only.
    allowBackup: false,
    // Libraries ask for these; the app has no use for them.
    blockedPermissions: [
      'android.permission.RECORD_AUDIO',
      'android.permission.SYSTEM_ALERT_WINDOW',
      'com.google.android.gms.permission.AD_ID',
      'android.permission.ACCESS_COARSE_LOCATION',
      'android.permission.ACCESS_FINE_LOCATION',
    ],
  },
  // The app has no Expo Router, which would take this folder for its own and say so at each start.
  extra: {router: {root: 'src/app'}},
  plugins: [
    ['expo-build-properties', {ios: {useFrameworks: 'static'}}],
    ['@react-native-firebase/app', {ios: {disableSPM: true}}],
    ['@react-native-firebase/analytics', {ios: {withoutAdIdSupport: true}}],
    // Named here only to be left to the environment: else each start would mention it.
    ['@sentry/react-native', {organization: undefined, project: undefined}],
    [
      '@intercom/intercom-react-native',
      {
        intercomRegion: 'EU',
        appId: settings.liveChatAppId,
        androidApiKey: settings.liveChatAndroidKey,
        iosApiKey: settings.liveChatIosKey,
        // Without its keys the service would stop the app as it starts.
        useManualInit: !settings.liveChatAppId,
      },
    ],
    ['expo-notifications', {icon: './native/notificationIcon.png', color: '#64C2CB'}],
    // After the one above: only then does its colour replace this one's, which Android refuses to have twice.
    '@react-native-firebase/messaging',
    ['expo-splash-screen', {image: './native/splash.png', imageWidth: 160, backgroundColor: '#FFFFFF'}],
    [
      'expo-image-picker',
      {
        cameraPermission: 'Take photos of documents that the pharmacy needs to see.',
        photosPermission: 'Choose photos of documents that the pharmacy needs to see.',
        // The live chat's: an iPhone would end an app that asks without a reason.
        microphonePermission: 'Dictate messages to the pharmacy’s team.',
      },
    ],
    '@rnmapbox/maps',
    ['@rnw-community/react-native-payments/app.plugin', {merchantIdentifier: settings.applePayMerchantId}],
    quietWallet,
    otherApps.android,
    shell,
    'expo-web-browser',
    fonts,
  ],
};
