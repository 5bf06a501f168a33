import {LottiePlayer} from '../../platform/LottiePlayer';
import type {LottiePlayerProps} from '../../platform/lottieDocument';
import scooter from '../animations/scooter.json';

export default function Scooter({style}: Pick<LottiePlayerProps, 'style'>) {
  return <LottiePlayer source={scooter} style={style} />;
}
