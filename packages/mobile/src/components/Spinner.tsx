import type {StyleProp, ViewStyle} from 'react-native';
import {spinner} from '../assets/animations/spinner';
import {LottiePlayer} from '../platform/LottiePlayer';

type SpinnerProps = {color?: string; style?: StyleProp<ViewStyle>};

export const Spinner = ({color = '#ffffff', style}: SpinnerProps) => (
  <LottiePlayer
    source={spinner}
    style={[{height: 24}, style]}
    colorFilters={[
      {keypath: 'icon 2', color},
      {keypath: 'icon', color},
    ]}
  />
);
