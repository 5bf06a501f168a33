import type {StyleProp, ViewStyle} from 'react-native';
import {logoSpinner} from '../assets/animations/logoSpinner';
import {LottiePlayer} from '../platform/LottiePlayer';

export const KelvoLogoSpinner = ({style}: {style?: StyleProp<ViewStyle>}) => (
  <LottiePlayer source={logoSpinner} resizeMode="cover" style={style} />
);
