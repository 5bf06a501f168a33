// Leaves out of a bundle what nothing in it uses: one enumeration of a shared package then costs one enumeration.
process.env.EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH = '1';
process.env.EXPO_UNSTABLE_TREE_SHAKING = '1';

const {getDefaultConfig} = require('expo/metro-config');

const config = getDefaultConfig(__dirname);

// Settings are written into the code, so code that was built with other settings is no longer good.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify(settings.sort());

// The kit that draws the outlined fields brings a table of 7,000 icons; the app gives it its own (components/Icon).
config.resolver.resolveRequest = (context, name, platform) =>
  name.endsWith('vector-icons/MaterialCommunityIcons') && context.originModulePath.includes('react-native-paper')
    ? {type: 'empty'}
    : context.resolveRequest(context, name, platform);

module.exports = config;
