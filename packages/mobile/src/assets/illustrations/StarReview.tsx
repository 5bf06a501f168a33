import {LottiePlayer} from '../../platform/LottiePlayer';
import type {LottiePlayerProps} from '../../platform/lottieDocument';
import starReview from '../animations/starReview.json';

export default function StarReview({style}: Pick<LottiePlayerProps, 'style'>) {
  return <LottiePlayer source={starReview} style={style} />;
}
