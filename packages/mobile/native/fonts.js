require('tsx/cjs');
// The table names its files as the bundler wants them; here a file stands for its path.
require.extensions['.ttf'] = (module, path) => {
  module.exports = path;
};
const {fontFiles} = require('../src/theme/fontFiles.ts');

/** The plugin that puts the app's fonts into both native projects: no text on a phone waits for its face. */
module.exports = [
  'expo-font',
  {
    ios: {fonts: [...new Set(Object.values(fontFiles).flat())]},
    android: {
      fonts: Object.entries(fontFiles).map(([fontFamily, [face, bold]]) => ({
        fontFamily,
        fontDefinitions: [
          {path: face, weight: 400},
          {path: bold, weight: 700},
        ],
      })),
    },
  },
];
