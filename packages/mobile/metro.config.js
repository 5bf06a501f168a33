// Leaves out of a bundle what nothing in it uses: one enumeration of a shared package then costs one enumeration.
process.env.EXPO_UNSTABLE_METRO_OPTIMIZE_GRAPH = '1';
process.env.EXPO_UNSTABLE_TREE_SHAKING = '1';

const {getDefaultConfig} = require('expo/metro-config');
const {definitions} = require('./directImports');

const config = getDefaultConfig(__dirname);

// Settings and the places of definitions are written into the code, so code that was built with others is no longer good.
const settings = Object.entries(process.env).filter(([name]) => name.startsWith('EXPO_PUBLIC_'));
config.cacheVersion = JSON.stringify([settings.sort(), definitions]);

// A module runs when something first needs it, not when the app starts. On phones that spares no screen: Expo excepts all
// that uses React Native, because of a polyfill in there. So screens are loaded with `import()`, which always waits.
const getTransformOptions = config.transformer.getTransformOptions;
config.transformer.getTransformOptions = async (...about) => {
  const {transform, ...rest} = await getTransformOptions(...about);
  return {...rest, transform: {...transform, inlineRequires: true}};
};

/** What a package brings and the app never uses, by the part of it that asks. */
const unused = [
  // A table of 7,000 icons; the app gives the outlined fields its own (components/Icon).
  {asker: 'react-native-paper', name: 'vector-icons/MaterialCommunityIcons'},
  // Lists that animate: in the browser each animation would bring them.
  {asker: 'react-native-web/dist/vendor/react-native/Animated', name: 'components/AnimatedFlatList'},
  {asker: 'react-native-web/dist/vendor/react-native/Animated', name: 'components/AnimatedSectionList'},
];

config.resolver.resolveRequest = (context, name, platform) =>
  unused.some(part => name.endsWith(part.name) && context.originModulePath.includes(part.asker))
    ? {type: 'empty'}
    : context.resolveRequest(context, name, platform);

module.exports = config;
