// Made from svg/SvgSnowflake.svg by scripts/artwork: change the drawing there.
import {Circle, ClipPath, Defs, G, Path, Svg} from 'react-native-svg';
import {type IllustrationProps, Image, widthDrivenBox} from '../../components/Image';

/**
 * Six arms leave (9.9, 10) at 60 degree steps. Five are about 9.2 long, but the upper right one is
 * only about 6.5. At full length it would end near (17.9, 5.4) and touch the exclamation mark,
 * whose bar begins at x=17.7.
 */
function SnowflakeSvg() {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 20 20" fill="none">
      <G clipPath="url(#SvgSnowflake_svg__a)">
        <Path
          stroke="#074793"
          strokeLinecap="round"
          strokeLinejoin="round"
          strokeWidth="1.3"
          d="M9.9 10V.8m-2.3 1 2.3 2.3 2.3-2.3M9.9 10l5.6-3.23m.2 1.8-2.3-.59.6-2.28M9.9 10l7.97 4.6m.28-2.49-3.14.84.84 3.14M9.9 10v9.2m2.3-1-2.3-2.3-2.3 2.3M9.9 10l-7.97 4.6m2.02 1.49.84-3.14-3.14-.84M9.9 10 1.93 5.4m-.28 2.49 3.14-.84-.84-3.14"
        />
        <Path stroke="#074793" strokeLinecap="round" strokeWidth="1.6" d="M18.5.9v3.5" />
        <Circle cx="18.5" cy="7" r="1" fill="#074793" />
      </G>
      <Defs>
        <ClipPath id="SvgSnowflake_svg__a">
          <Path fill="#fff" d="M0 0h20v20H0z" />
        </ClipPath>
      </Defs>
    </Svg>
  );
}

export default function SvgSnowflake(props: IllustrationProps) {
  // Both sizes are the viewBox's 20, which the clip rectangle also repeats.
  return <Image Source={SnowflakeSvg} containerStyle={widthDrivenBox(20, 20, props)} />;
}
