const {withAndroidManifest} = require('expo/config-plugins');

/** Links of other apps that this one opens. A phone tells an app nothing about those that it doesn't name here. */
const android = ['tel', 'mailto', 'market'];
const ios = [
  ...['tel', 'mailto', 'itms-apps'],
  // The mail apps of src/platform/mailApp.ios.ts
  ...['message', 'googlegmail', 'ms-outlook', 'ymail', 'readdle-spark', 'protonmail'],
];

const view = {$: {'android:name': 'android.intent.action.VIEW'}};

module.exports = {
  ios,
  android: config =>
    withAndroidManifest(config, changed => {
      const [queries] = changed.modResults.manifest.queries;
      const known = JSON.stringify(queries);
      const missing = android.filter(scheme => !known.includes(`"${scheme}"`));
      queries.intent.push(...missing.map(scheme => ({action: [view], data: [{$: {'android:scheme': scheme}}]})));
      return changed;
    }),
};
