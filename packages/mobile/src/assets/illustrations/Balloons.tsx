import {LottiePlayer} from '../../platform/LottiePlayer';
import type {LottiePlayerProps} from '../../platform/lottieDocument';
import balloons from '../animations/balloons.json';

export default function Balloons({style}: Pick<LottiePlayerProps, 'style'>) {
  return <LottiePlayer source={balloons} style={style} />;
}
