/** Generates both native projects in the given folder: proof that every plugin still fits the app's configuration. */
import {execFileSync} from 'node:child_process';
import {cpSync, readdirSync, readFileSync, symlinkSync} from 'node:fs';
import {join, resolve} from 'node:path';

const target = resolve(process.argv[2]);
const app = 'packages/mobile';

// The sources stay out: only the app's configuration, its settings, fonts and assets decide what is generated.
const needed = readdirSync(app).filter(name => !['src', 'testing', 'dist', '.expo', 'node_modules'].includes(name));
for (const path of [...needed, 'src/platform/settings.ts', 'src/theme/fontFiles.ts', 'src/app/linkPaths.ts'])
  cpSync(join(app, path), join(target, path), {recursive: true});
symlinkSync(resolve('node_modules'), join(target, 'node_modules'));
const settings = {EXPO_PUBLIC_BUILD_NUMBER: '20240305.2', EXPO_PUBLIC_WEB_APP_ROOT: 'https://app.kelvo.example/'};
// The second time over the projects that are there, as `npm run phone` does it.
for (const _ of ['made', 'kept']) {
  execFileSync('npx', ['expo', 'prebuild', '--no-install'], {
    cwd: target,
    env: {...process.env, ...settings},
    stdio: 'inherit',
  });
}

const manifest = 'android/app/src/main/AndroidManifest.xml';
const mustHold: [file: string, text: RegExp][] = [
  ['android/app/build.gradle', /com\.google\.gms\.google-services/],
  ['android/app/build.gradle', /versionCode 2024030502\b/],
  // Else Android refuses the push service's own colour beside it.
  [manifest, /default_notification_color"[^>]* tools:replace="android:resource"/],
  [manifest, /ACCESS_FINE_LOCATION" tools:node="remove"/],
  [manifest, /android:host="app\.kelvo\.example" android:pathPrefix="\/login"/],
  // Else Android starts the app anew, and forgets what the patient has entered.
  [manifest, /configChanges="keyboard\|[^"]*\|fontScale\|density\|locale\|layoutDirection\|fontWeightAdjustment"/],
  ['android/app/src/main/res/values/icons.xml', /notification_icon_72x72/],
  ['android/app/src/main/java/example/kelvo/app/MainActivity.kt', /"KelvoDigitalPharmacy"/],
  ['ios/Kelvo/AppDelegate.swift', /"KelvoDigitalPharmacy"/],
  ['ios/Kelvo/Kelvo.entitlements', /in-app-payments<\/key>\s*<array>\s*<string>merchant\.example\.kelvo\.app/],
  ['ios/Podfile.properties.json', /"ios.useFrameworks": "static"/],
  ['ios/Kelvo/Info.plist', /<string>Inter_400Regular.ttf<\/string>/],
  ['ios/Kelvo/Info.plist', /CFBundleVersion<\/key>\s*<string>2024030502</],
  ['ios/Kelvo/Info.plist', /NSLocationWhenInUseUsageDescription/],
];
for (const [file, text] of mustHold) {
  if (!text.test(readFileSync(join(target, file), 'utf8'))) throw new Error(`${file} lacks ${text}`);
}
