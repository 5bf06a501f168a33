// Made from svg/SvgRenominateKelvo.svg by scripts/artwork: change the drawing there.
import {Circle, ClipPath, Defs, G, Path, Rect, Svg} from 'react-native-svg';
import {type IllustrationProps, Image, widthDrivenBox} from '../../components/Image';

/**
 * The three checklist rows are 18 units apart, with discs at y=68, 86 and 104. The ticks and text
 * lines keep the same spacing in two other paths, so moving a row means editing three places. The
 * third tick starts relative to the end of the second and moves along with it.
 */
function RenominateKelvoSvg() {
  // The grey rectangle lies 3 units right of the white sheet and reaches 4 units below it, so it
  // shows as a shadow. The sheet's cut corner runs from (67, 118) to (55, 107), and the curl path
  // uses the same two points to close the gap. The bar of the clip follows the ring to hide its
  // lower part. The pencil is painted last so that its tip at (67, 106.5) lies on the sheet. Its
  // segments join at points such as (43.91, 90.75) and (15.6, 78.14), so they must move as one.
  return (
    <Svg width="100%" height="100%" viewBox="0 0 161 132" fill="none">
      <G clipPath="url(#SvgRenominateKelvo_svg__a)">
        <Rect width="96" height="117" x="47" y="13" fill="#63CAD1" rx="7" />
        <Path fill="#E6E6E6" d="M58 24h75v98H58z" />
        <Path fill="#fff" d="M55 21h75v97H67c-5-1.8-10-6-12-11z" />
        <Path
          fill="#fff"
          stroke="#878787"
          strokeLinejoin="round"
          strokeWidth=".8"
          d="M55 107c2.6 1.8 5.8 2.3 9 1.7-.6 3.3.2 6.6 3 9.3-5-1.8-10-6-12-11z"
        />
        <Circle cx="94.5" cy="10.5" r="6.5" stroke="#253746" strokeMiterlimit="10" strokeWidth="6" />
        <Path
          fill="#253746"
          d="M76 15h37a4 4 0 0 1 4 4v6a2.5 2.5 0 0 1-2.5 2.5h-40A2.5 2.5 0 0 1 72 25v-6a4 4 0 0 1 4-4"
        />
        <G fill="#1FB5C7">
          <Path d="M94.5 32a3.7 3.7 0 0 1 3.7 3.7c0 .8-.07 2.14-.83 3.9a15 15 0 0 1-1.97 3.24 14 14 0 0 1 1.97 3.24c.76 1.75.83 3.1.83 3.9a3.7 3.7 0 1 1-7.4 0c0-.8.07-2.15.83-3.9a15 15 0 0 1 1.97-3.25 14 14 0 0 1-1.97-3.23 9.5 9.5 0 0 1-.83-3.9 3.7 3.7 0 0 1 3.7-3.7m-1.64 2.06a2.3 2.3 0 0 0-.67 1.64c0 2.07.78 4.03 2.31 6.03 1.53-2 2.31-3.96 2.31-6.03a2.32 2.32 0 0 0-3.95-1.64m3.28 17.56c.43-.44.67-1.03.67-1.64 0-2.07-.78-4.03-2.31-6.04-1.53 2-2.31 3.97-2.31 6.04a2.32 2.32 0 0 0 3.95 1.64" />
          <Path d="M83.5 42.83a3.7 3.7 0 0 1 3.7-3.7c1.26 0 2.3.16 3.5.53.35.12.56.51.44.87a.7.7 0 0 1-.87.45 9 9 0 0 0-3.07-.46 2.32 2.32 0 0 0 0 4.62c1.14 0 2.03-.12 3.07-.45a.7.7 0 0 1 .87.45.7.7 0 0 1-.45.87c-1.18.37-2.23.52-3.5.52a3.7 3.7 0 0 1-3.69-3.7m22 0a3.7 3.7 0 0 1-3.7 3.7c-1.26 0-2.3-.15-3.5-.52a.7.7 0 0 1-.44-.87.7.7 0 0 1 .87-.45c1.04.33 1.93.45 3.07.45.61 0 1.2-.24 1.64-.67a2.32 2.32 0 0 0-1.64-3.95c-1.14 0-2.03.13-3.07.46a.7.7 0 0 1-.87-.45.7.7 0 0 1 .45-.87c1.18-.37 2.23-.52 3.5-.52a3.7 3.7 0 0 1 3.69 3.7" />
        </G>
        <G fill="#63CAD1">
          <Circle cx="72" cy="68" r="6.5" />
          <Circle cx="72" cy="86" r="6.5" />
          <Circle cx="72" cy="104" r="6.5" />
        </G>
        <Path
          stroke="#E6466C"
          strokeLinecap="round"
          strokeLinejoin="round"
          strokeWidth="2.8"
          d="m68.5 67.5 3.6 3.7 6.6-8.2M68.5 85.5l3.6 3.7 6.6-8.2m-10.2 22.5 3.6 3.7 6.6-8.2"
        />
        <Path
          stroke="#000"
          strokeLinecap="round"
          strokeWidth="2"
          d="M86 65.5h36M86 71h24M86 83.5h36M86 89h28m-28 12.5h36M86 107h20"
        />
        <Path fill="#1D1D1B" d="m67 106.5-4.37-3.7-1.3 2.92z" />
        <Path fill="#878787" d="m63.04 103.1-4.84-5.11-3.41 7.67 7.03.18z" />
        <Path fill="#CE970F" d="m58.53 97.25-14.62-6.5-4.07 9.13 14.62 6.51z" />
        <Path fill="#F7C94A" d="M43.91 90.75 15.6 78.14l-4.07 9.13 28.32 12.61z" />
        <Path fill="#CE970F" d="M15.6 78.14 10.1 75.7a3 3 0 0 0-3.96 1.52l-1.63 3.65a3 3 0 0 0 1.52 3.96l5.48 2.44z" />
        <Path fill="#878787" d="m15.24 75.24 19.18 8.55a1.6 1.6 0 0 1-1.3 2.92l-19.18-8.54z" />
      </G>
      <Defs>
        <ClipPath id="SvgRenominateKelvo_svg__a">
          <Path fill="#fff" d="M.5 0h160v132H.5z" />
        </ClipPath>
      </Defs>
    </Svg>
  );
}

export default function SvgRenominateKelvo(props: IllustrationProps) {
  // The box uses the viewBox width of 161, not the clip rectangle's 160, which is inset by half a
  // unit on each side.
  return <Image Source={RenominateKelvoSvg} containerStyle={widthDrivenBox(161, 132, props)} />;
}
