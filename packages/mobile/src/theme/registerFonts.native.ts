import {loadAsync} from 'expo-font';
import {Platform} from 'react-native';

/** The build carries the fonts; iOS knows them by the names inside the files, and one file calls itself otherwise. */
export function registerFonts() {
  if (Platform.OS !== 'ios') return;
  loadAsync({'Lato-Thin': require('@expo-google-fonts/lato/100Thin/Lato_100Thin.ttf')}).catch((error: Error) =>
    console.warn('Failed to register a font', error.message),
  );
}
