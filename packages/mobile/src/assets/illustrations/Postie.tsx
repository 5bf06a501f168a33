import {LottiePlayer} from '../../platform/LottiePlayer';
import type {LottiePlayerProps} from '../../platform/lottieDocument';
import postie from '../animations/postie.json';

export default function Postie({style}: Pick<LottiePlayerProps, 'style'>) {
  return <LottiePlayer source={postie} style={style} />;
}
