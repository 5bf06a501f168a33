const {directImports} = require('./directImports');

/** Whose `import()` the browser follows with a file of its own. What two such files share loads at the start. */
const apart = /src\/(app\/(main|firstScreens|laterScreen)|platform\/LottiePlayer)\.tsx?$/;

// For the bundles of phones and browsers; tests have the one in the workspace's root.
module.exports = api => ({
  presets: ['babel-preset-expo'],
  // While somebody works on the app, definitions move.
  plugins: api.caller(caller => caller?.isDev) ? [] : [directImports],
  overrides: [
    {
      // Elsewhere it brings its module along, which runs when it is first asked for.
      test: (file = '') => /mobile\/src\//.test(file) && !apart.test(file),
      plugins: [['dynamic-import-node', {noInterop: true}]],
    },
  ],
});
