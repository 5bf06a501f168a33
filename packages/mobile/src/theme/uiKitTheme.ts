import {Platform} from 'react-native';
import {MD2LightTheme, type MD2Theme} from 'react-native-paper';
import {Colours} from './colours';
import {FontFamilies} from './fontFamilies';

const {BoldLato, Lato, MediumQuicksand, Quicksand, SemiBoldQuicksand} = FontFamilies;

const shared = {
  regular: {fontFamily: Lato},
  medium: {fontFamily: MediumQuicksand},
  bold: {fontFamily: BoldLato},
};
const fonts = Platform.select({
  ios: {...shared, light: {fontFamily: Quicksand}, thin: {fontFamily: SemiBoldQuicksand}},
  default: {...shared, light: {fontFamily: SemiBoldQuicksand}, thin: {fontFamily: Lato}},
});

/** For the kit's provider at the root: the kit draws the outlined text fields. */
export const uiKitTheme: MD2Theme = {
  ...MD2LightTheme,
  fonts,
  colors: {...MD2LightTheme.colors, background: Colours.WHITE},
};
