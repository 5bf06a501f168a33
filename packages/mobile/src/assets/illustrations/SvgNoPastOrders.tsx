// Made from svg/SvgNoPastOrders.svg by scripts/artwork: change the drawing there.
import {Circle, Defs, Ellipse, G, LinearGradient, Path, Stop, Svg} from 'react-native-svg';
import {Image, type StyledIllustrationProps, styleOnlyBox} from '../../components/Image';

/**
 * The flaps, the opening and the side faces share the corners (44.6, 82.8), (97.3, 50.7), (150,
 * 82.8) and (97.3, 114.9), so moving one corner means editing several paths. The body outline
 * starts at y=117.9 on the left and ends at y=118.3 on the right, just where the front flaps'
 * lower edges cross those sides. Starting higher would draw lines across the flaps.
 */
function NoPastOrdersSvg() {
  // The gradient uses viewBox units, not fractions of the shape. The opening ends at y=114.9,
  // about 65% of the way from 56.424 to 147.034, so the darkest stop is never reached. The fill's
  // url must keep matching the gradient id.
  return (
    <Svg width="100%" height="100%" viewBox="0 0 199 193" fill="none">
      <Ellipse cx="99.5" cy="150" fill="#DEF4F7" rx="99" ry="42" />
      <Ellipse cx="99.5" cy="151" fill="#AEE5EB" rx="74" ry="30" />
      <Path fill="url(#SvgNoPastOrders_svg__a)" d="M97.3 50.7 150 82.8l-52.7 32.1-52.7-32.1z" />
      <Path fill="#989EB5" d="m44.6 82.8 52.7 32.1v57l-52.7-30.4z" />
      <Path fill="#E6E7ED" d="m150 82.8-52.7 32.1v57l52.7-30.4z" />
      <G stroke="#2F345F" strokeLinejoin="round" strokeWidth=".8">
        <Path fill="#E6E7ED" d="m44.6 82.8 52.7-32.1-21.5-21.2-53.3 29.7z" />
        <Path fill="#fff" d="M150 82.8 97.3 50.7l22.5-22.2 53 30.7z" />
        <Path fill="#C0C4D3" d="m44.6 82.8 52.7 32.1-20.6 20.8L20 104.2z" />
        <Path fill="#fff" d="m150 82.8-52.7 32.1 21.6 21.8 55.1-32.5z" />
        <Path d="M44.6 117.9v23.6l52.7 30.4 52.7-30.4v-23.2" />
        <Path strokeLinecap="round" d="M97.3 114.9v57" />
      </G>
      <Circle cx="60" cy="13" r="5" fill="#FFD7E9" />
      <Circle cx="184" cy="82" r="4" fill="#FFD7E9" />
      <Circle cx="104" cy="33" r="3.6" fill="#FFD7E9" />
      <Circle cx="142" cy="14" r="4.6" fill="#DE2963" fillOpacity=".5" />
      <Path
        fill="#FFC916"
        d="M18.5 41a3.5 3.5 0 1 1 7 0 3.5 3.5 0 1 1-7 0M96 6a3 3 0 1 1 6 0 3 3 0 1 1-6 0m84 41a3.5 3.5 0 1 1 7 0 3.5 3.5 0 1 1-7 0"
      />
      <Circle cx="166" cy="29" r="5" stroke="#FFC916" strokeOpacity=".6" />
      <Circle cx="10.5" cy="76" r="4" stroke="#DE2963" strokeWidth=".9" />
      <Circle cx="119" cy="17" r="3" stroke="#DE2963" strokeWidth=".7" />
      <Defs>
        <LinearGradient
          id="SvgNoPastOrders_svg__a"
          x1="97.3"
          x2="97.3"
          y1="56.424"
          y2="147.034"
          gradientUnits="userSpaceOnUse"
        >
          <Stop stopColor="#989EB5" />
          <Stop offset="1" stopColor="#3C4472" />
        </LinearGradient>
      </Defs>
    </Svg>
  );
}

export default function SvgNoPastOrders(props: StyledIllustrationProps) {
  // The two numbers are the viewBox width and height, in that order.
  return <Image Source={NoPastOrdersSvg} containerStyle={styleOnlyBox(199, 193, props)} />;
}
