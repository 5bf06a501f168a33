const together = /app\/(laterScreens\.ts|SignedInStack\.tsx|BottomTabNavigator\.tsx)$/;

// For the bundles of phones and browsers; tests have the one in the workspace's root.
module.exports = {
  presets: ['babel-preset-expo'],
  overrides: [
    {
      // What these files import comes along with them, and runs when it is first asked for.
      test: file => together.test(file ?? ''),
      plugins: [['dynamic-import-node', {noInterop: true}]],
    },
  ],
};
