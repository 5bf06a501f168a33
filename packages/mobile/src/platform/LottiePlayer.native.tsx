import LottieView from 'lottie-react-native';
import {type LottiePlayerProps, playerSize} from './lottieDocument';

export const LottiePlayer = ({source, style, resizeMode, colorFilters}: LottiePlayerProps) => (
  <LottieView
    autoPlay
    loop
    source={{assets: [], ...source}}
    style={[playerSize(source, style), style]}
    resizeMode={resizeMode}
    colorFilters={colorFilters}
  />
);
