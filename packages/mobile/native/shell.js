const {mkdirSync, writeFileSync} = require('node:fs');
const {join} = require('node:path');
const {withAppDelegate, withDangerousMod, withMainActivity} = require('expo/config-plugins');

/** The name under which src/app/main.ts registers the app. */
const NAME = 'KelvoDigitalPharmacy';

function replace(changed, before, after) {
  const {contents} = changed.modResults;
  if (contents.includes(after)) return changed;
  if (!contents.includes(before)) throw new Error(`The native shell no longer says ${before}`);
  changed.modResults.contents = contents.replace(before, after);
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
  const android = withMainActivity(config, changed =>
    replace(changed, 'getMainComponentName(): String = "main"', `getMainComponentName(): String = "${NAME}"`),
  );
  const ios = withAppDelegate(android, changed =>
    replace(changed, 'withModuleName: "main"', `withModuleName: "${NAME}"`),
  );
  return withDangerousMod(ios, ['android', addIconName]);
};
