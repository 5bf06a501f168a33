import type {FontFamily} from './fontFamilies';

const lato = require('@expo-google-fonts/lato/400Regular/Lato_400Regular.ttf');
const latoItalic = require('@expo-google-fonts/lato/400Regular_Italic/Lato_400Regular_Italic.ttf');
const latoThin = require('@expo-google-fonts/lato/100Thin/Lato_100Thin.ttf');
const latoLight = require('@expo-google-fonts/lato/300Light/Lato_300Light.ttf');
const latoBold = require('@expo-google-fonts/lato/700Bold/Lato_700Bold.ttf');
const latoBlack = require('@expo-google-fonts/lato/900Black/Lato_900Black.ttf');
const quicksand = require('@expo-google-fonts/quicksand/400Regular/Quicksand_400Regular.ttf');
const quicksandMedium = require('@expo-google-fonts/quicksand/500Medium/Quicksand_500Medium.ttf');
const quicksandSemiBold = require('@expo-google-fonts/quicksand/600SemiBold/Quicksand_600SemiBold.ttf');
const quicksandBold = require('@expo-google-fonts/quicksand/700Bold/Quicksand_700Bold.ttf');
const workSansMedium = require('@expo-google-fonts/work-sans/500Medium/WorkSans_500Medium.ttf');
const workSansSemiBold = require('@expo-google-fonts/work-sans/600SemiBold/WorkSans_600SemiBold.ttf');
const inter = require('@expo-google-fonts/inter/400Regular/Inter_400Regular.ttf');
const interMedium = require('@expo-google-fonts/inter/500Medium/Inter_500Medium.ttf');
const interSemiBold = require('@expo-google-fonts/inter/600SemiBold/Inter_600SemiBold.ttf');
const community = require('@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/MaterialCommunityIcons.ttf');
const awesome = require('@expo/vector-icons/build/vendor/react-native-vector-icons/Fonts/FontAwesome5_Solid.ttf');

/**
 * The files behind each family name: its own face, and the face that a bold text of it is drawn in (so that no platform
 * thickens letters by itself). The phones' builds carry the files; the browser fetches each when a text first needs it.
 */
export const fontFiles: Record<FontFamily, [face: string, bold: string]> = {
  Lato: [lato, latoBold],
  'Lato-Regular': [lato, latoBold],
  'Lato-Italic': [latoItalic, latoItalic],
  'Lato-Thin': [latoThin, latoThin],
  'Lato-Light': [latoLight, latoBold],
  'Lato-Bold': [latoBold, latoBold],
  'Lato-Black': [latoBlack, latoBlack],
  'Quicksand-Regular': [quicksand, quicksandBold],
  'Quicksand-Medium': [quicksandMedium, quicksandBold],
  'Quicksand-SemiBold': [quicksandSemiBold, quicksandBold],
  'Quicksand-Bold': [quicksandBold, quicksandBold],
  'WorkSans-Medium': [workSansMedium, workSansSemiBold],
  'WorkSans-SemiBold': [workSansSemiBold, workSansSemiBold],
  'Inter-Regular': [inter, interSemiBold],
  'Inter-Medium': [interMedium, interSemiBold],
  'Inter-SemiBold': [interSemiBold, interSemiBold],
  MaterialDesignIcons: [community, community],
  'FontAwesome5Free-Solid': [awesome, awesome],
};
