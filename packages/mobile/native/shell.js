const {mkdirSync, writeFileSync} = require('node:fs');
const {join} = require('node:path');
const {
  AndroidConfig,
  withAndroidManifest,
  withAppDelegate,
  withDangerousMod,
  withMainActivity,
} = require('expo/config-plugins');

/** The name under which src/app/main.ts registers the app. */
const NAME = 'KelvoDigitalPharmacy';

function replace(changed, before, after) {
  const {contents} = changed.modResults;
  if (contents.includes(after)) return changed;
  if (!contents.includes(before)) throw new Error(`The native shell no longer says ${before}`);
  changed.modResults.contents = contents.replace(before, after);
  return changed;
}

const opening = 'class MainActivity : ReactActivity() {\n';
const creating = '  override fun onCreate(savedInstanceState: Bundle?) {\n';

/**
 * Android brings back an app that it had ended with the link or message that first opened it, though that was followed
 * long ago. What opens the app now comes second.
 */
const withFreshIntent = `${opening}  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

${creating}    if (savedInstanceState != null || (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0) {
      intent = Intent(this, javaClass)
    }
`;

/** Left to itself, Android starts the app anew when one of these changes, and all that the patient has entered is gone. */
const liveSettings = ['fontScale', 'density', 'locale', 'layoutDirection', 'fontWeightAdjustment'];

function keepThroughSettings(changed) {
  const {$: activity} = AndroidConfig.Manifest.getMainActivityOrThrow(changed.modResults);
  const known = activity['android:configChanges'].split('|');
  activity['android:configChanges'] = [...new Set([...known, ...liveSettings])].join('|');
  return changed;
}

/** The pharmacy's server names this icon in its messages. */
const icons = `<resources>
  <item name="notification_icon_72x72" type="drawable">@drawable/notification_icon</item>
</resources>
`;

function addIconName(changed) {
  const folder = join(changed.modRequest.platformProjectRoot, 'app/src/main/res/values');
  mkdirSync(folder, {recursive: true});
  writeFileSync(join(folder, 'icons.xml'), icons);
  return changed;
}

/** What the phones' native shells must know of the app. */
module.exports = config => {
  const android = withMainActivity(withAndroidManifest(config, keepThroughSettings), changed => {
    replace(changed, 'getMainComponentName(): String = "main"', `getMainComponentName(): String = "${NAME}"`);
    replace(changed, 'import android.os.Build\n', 'import android.content.Intent\nimport android.os.Build\n');
    return replace(changed, opening + creating, withFreshIntent);
  });
  const ios = withAppDelegate(android, changed =>
    replace(changed, 'withModuleName: "main"', `withModuleName: "${NAME}"`),
  );
  return withDangerousMod(ios, ['android', addIconName]);
};
