// Made from svg/SvgShield.svg by scripts/artwork: change the drawing there.
import {Path, Svg} from 'react-native-svg';
import {type IllustrationProps, Image, widthDrivenBox} from '../../components/Image';

/**
 * The outline's top point is at y=1.9, exactly half the 3.8 stroke width, so the painted edge just
 * touches the top of the viewBox. A thicker stroke would be cut off there unless the point moved
 * down.
 */
function ShieldSvg() {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 50 50" fill="none">
      <Path
        stroke="#074793"
        strokeLinejoin="round"
        strokeWidth="3.8"
        d="M24 1.9c5.4 4 11.6 6.2 17.3 6.7v14.9c0 10.2-6.6 18.3-17.3 22.6C13.3 41.8 6.7 33.7 6.7 23.5V8.6c5.7-.5 11.9-2.7 17.3-6.7z"
      />
      <Path
        fill="#074793"
        d="M20.4 14.4a1.2 1.2 0 0 1 1.2-1.2h4.8a1.2 1.2 0 0 1 1.2 1.2v4.8h4.8a1.2 1.2 0 0 1 1.2 1.2v4.8a1.2 1.2 0 0 1-1.2 1.2h-4.8v4.8a1.2 1.2 0 0 1-1.2 1.2h-4.8a1.2 1.2 0 0 1-1.2-1.2v-4.8h-4.8a1.2 1.2 0 0 1-1.2-1.2v-4.8a1.2 1.2 0 0 1 1.2-1.2h4.8z"
      />
    </Svg>
  );
}

export default function SvgShield(props: IllustrationProps) {
  // The ratio is 1, as in the 50 by 50 viewBox.
  return <Image Source={ShieldSvg} containerStyle={widthDrivenBox(50, 50, props)} />;
}
