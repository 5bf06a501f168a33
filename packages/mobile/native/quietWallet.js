const {readFileSync, writeFileSync} = require('node:fs');
const {join} = require('node:path');
const {withDangerousMod} = require('expo/config-plugins');

const library = join(require.resolve('@rnw-community/react-native-payments/package.json'), '..');
const source = join(library, 'android/src/main/java/com/payments/PaymentsModule.java');

/** The wallet's library writes each payment, its token included, to an Android phone's log: those lines go. */
module.exports = config =>
  withDangerousMod(config, [
    'android',
    changed => {
      const before = readFileSync(source, 'utf8');
      const quiet = before.replace(/^ *Log\.d\(.*\);\n/gm, '');
      if (quiet.includes('Log.d(')) throw new Error("The wallet's library still writes to the log");
      if (quiet !== before) writeFileSync(source, quiet);
      return changed;
    },
  ]);
