import {LottiePlayer} from '../../platform/LottiePlayer';
import type {LottiePlayerProps} from '../../platform/lottieDocument';
import pinDrop from '../animations/pinDrop.json';

export default function PinDrop({style}: Pick<LottiePlayerProps, 'style'>) {
  return <LottiePlayer source={pinDrop} style={style} />;
}
