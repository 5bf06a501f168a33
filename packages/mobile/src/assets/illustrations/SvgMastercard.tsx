// Made from svg/SvgMastercard.svg by scripts/artwork: change the drawing there.
import {Ellipse, Path, Rect, Svg} from 'react-native-svg';
import {type IllustrationProps, Image, widthDrivenBox} from '../../components/Image';

/**
 * Draws a dark card with two overlapping ellipses and shows it through Image in a container from
 * widthDrivenBox.
 */
function MastercardSvg() {
  // The ellipse centres sit 2.686 either side of x 12, where the orange lens covering their
  // overlap has its two points.
  return (
    <Svg width="100%" height="100%" viewBox="0 0 24 14" fill="none">
      <Rect width="24" height="13.71" fill="#353A48" rx="1.85" ry="1.71" />
      <Ellipse cx="9.314" cy="7.067" fill="#E82C30" rx="4.025" ry="3.925" />
      <Ellipse cx="14.686" cy="7.067" fill="#ECA21D" rx="4.025" ry="3.925" />
      <Path fill="#F36D1E" d="M12 4.14A4.03 3.93 0 0 1 12 10a4.03 3.93 0 0 1 0-5.85" />
    </Svg>
  );
}

export default function SvgMastercard(props: IllustrationProps) {
  return <Image Source={MastercardSvg} containerStyle={widthDrivenBox(24, 14, props)} />;
}
