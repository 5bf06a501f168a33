// Made from svg/SvgHappyLaptop.svg by scripts/artwork: change the drawing there.
import {Circle, Ellipse, G, Path, Svg} from 'react-native-svg';
import {type IllustrationProps, Image, widthDrivenBox} from '../../components/Image';

/**
 * Draws a laptop with a smiling face on its dark screen, in front of a pale blue blob, and hands
 * it to Image with a container style from widthDrivenBox.
 */
function HappyLaptopSvg() {
  // The face is laid out upright and then turned 4 degrees anticlockwise about (92, 75), so eyes
  // and mouth tilt together. In the base, the blue part is painted before the white one, so the
  // outline at x 108 stays visible over the seam. The white part's path runs from y 106.7 to
  // 114.1; half of its 1.4 stroke adds 0.7 on each side, giving 106 to 114.8, the same height as
  // the blue part.
  return (
    <Svg width="199" height="154" fill="none">
      <Path
        fill="#C2EBFD"
        d="M44 20C55.3 12.4 65.1 5.5 78 3c13-2.5 24.3 3.3 38 3 12.3-.3 22.7-6.6 34-4 11.9 2.7 22.5 10.3 30 20 8.3 10.7 10.7 24 12 38 1.3 13.4.1 25.1-4 38-3.7 11.4-7.9 21.6-16 30-9.2 9.5-21 13.7-34 18s-24.2 5.2-38 6c-15 .9-27.5 1.5-42-2-13.5-3.3-25.9-7-36-16a64 64 0 0 1-19-30C-.4 92.7-.9 81.4 2 70c2.8-10.8 8.7-19.2 16-28 7.7-9.3 15.9-15.2 26-22"
        opacity=".5"
      />
      <Path fill="#1EA9DF" d="M30 41.9h8v65h1.5a4.5 4.5 0 0 1-4.4-3.6L23.9 46.4a3.8 3.8 0 0 1 3.7-4.5z" />
      <Path
        fill="#fff"
        stroke="#000"
        strokeLinejoin="round"
        strokeWidth="1.4"
        d="M34.3 41.9h104.2a4.5 4.5 0 0 1 4.4 3.6l11.2 56.6a3.3 3.3 0 0 1-3.2 4H46a4.5 4.5 0 0 1-4.4-3.6L31 46.6a4 4 0 0 1 3.3-4.7z"
      />
      <Path
        fill="#1D1D1B"
        d="M41.5 50.3h90.3a3 3 0 0 1 2.9 2.4l8.8 44.9a2 2 0 0 1-2 2.4H52a3 3 0 0 1-2.9-2.4L40 52.9a2.2 2.2 0 0 1 1.5-2.6"
      />
      <Path fill="#fff" d="M47 54.5h8.5l-9.7 16.3-2.1-10.3zm13 0h4.3L47.9 81.7l-1.1-5.4z" />
      <Circle cx="84.5" cy="46" r="1.5" fill="#9BD2F1" />
      <Circle cx="89.5" cy="46" r="1.5" fill="#1EA9DF" />
      <G transform="rotate(-4 92 75)">
        <Ellipse cx="83.5" cy="64" fill="#1EA9DF" rx="3.6" ry="6.3" />
        <Ellipse cx="100" cy="64" fill="#1EA9DF" rx="3.6" ry="6.3" />
        <Path stroke="#1EA9DF" strokeLinecap="round" strokeWidth="4.2" d="M80 78.5c4.5 10.5 19.5 11 25 .5" />
      </G>
      <Path fill="#1EA9DF" d="M108 106h91v3a5.8 5.8 0 0 1-5.8 5.8H108z" />
      <Path
        fill="#fff"
        stroke="#000"
        strokeLinejoin="round"
        strokeWidth="1.4"
        d="M43.1 106.7H108v7.4H49a5.9 5.9 0 0 1-5.9-5.9z"
      />
    </Svg>
  );
}

export default function SvgHappyLaptop(props: IllustrationProps) {
  // 199 and 154 are the width and height set on the Svg.
  return <Image Source={HappyLaptopSvg} containerStyle={widthDrivenBox(199, 154, props)} />;
}
