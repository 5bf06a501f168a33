// Made from svg/SvgMaestroCard.svg by scripts/artwork: change the drawing there.
import {Ellipse, Path, Rect, Svg} from 'react-native-svg';
import {type IllustrationProps, Image, widthDrivenBox} from '../../components/Image';

/**
 * Draws a grey card with two overlapping ellipses and shows it through Image, with widthDrivenBox
 * styling the container.
 */
function MaestroCardSvg() {
  // The overlap is a separate lens in a third colour, painted last, so moving either ellipse means
  // reshaping that path as well.
  return (
    <Svg width="100%" height="100%" viewBox="0 0 24 14" fill="none">
      <Rect width="24" height="13.71" fill="#DEDEDE" rx="1.85" ry="1.71" />
      <Ellipse cx="9.314" cy="7.067" fill="#EB001B" rx="4.025" ry="3.925" />
      <Ellipse cx="14.686" cy="7.067" fill="#0099DF" rx="4.025" ry="3.925" />
      <Path fill="#6C6BBD" d="M12 4.14A4.03 3.93 0 0 1 12 10a4.03 3.93 0 0 1 0-5.85" />
    </Svg>
  );
}

export default function SvgMaestroCard(props: IllustrationProps) {
  return <Image Source={MaestroCardSvg} containerStyle={widthDrivenBox(24, 14, props)} />;
}
