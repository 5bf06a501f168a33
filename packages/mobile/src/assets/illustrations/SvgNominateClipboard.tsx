// Made from svg/SvgNominateClipboard.svg by scripts/artwork: change the drawing there.
import {Circle, G, Path, Rect, Svg} from 'react-native-svg';
import {type IllustrationProps, Image, widthDrivenBox} from '../../components/Image';

/**
 * The clipboard is drawn upright and then tilted 8 degrees anticlockwise about (49, 64), close to
 * the board's centre, so its parts can be edited on straight coordinates. The pen sits outside
 * that group and has its slant written into its points. Its cap, barrel and tip meet at shared
 * edges, for example at (93.28, 55.15) and (89.14, 88.9), so they have to move together.
 */
function NominateClipboardSvg() {
  // The checklist rows are 12 units apart: the discs sit at y=67 and y=79, and the second tick
  // starts 12 below the first. The cross for the third row is centred on x=33.5 like the discs.
  // Moving a row means changing its mark and its text lines, which are in separate paths.
  return (
    <Svg width="100%" height="100%" viewBox="0 0 119 119" fill="none">
      <Circle cx="59.5" cy="59.5" r="59.5" fill="#7AD3DE" opacity=".2" />
      <Circle cx="91" cy="28" r="16" fill="#FFD7E9" />
      <Circle cx="90" cy="25.5" r="8.6" fill="#DEF4F7" stroke="#2F345F" strokeWidth="2.8" />
      <Path stroke="#2F345F" strokeLinecap="round" strokeWidth="4" d="m96.6 32.2 7.6 7.8" />
      <Path stroke="#fff" strokeLinecap="round" strokeWidth="1.8" d="M85.4 25.3a4.8 4.8 0 0 1 3.6-4.4" />
      <G transform="rotate(-8 49 64)">
        <Rect width="60" height="79" x="19" y="24" fill="#2F345F" rx="6.5" />
        <Rect width="49" height="66.5" x="24.5" y="31" fill="#fff" rx="2.5" />
        <Path
          fill="#2F345F"
          d="M36.5 35.5V29a4 4 0 0 1 4-4h2.3a6.3 6.3 0 0 1 12.4 0h2.3a4 4 0 0 1 4 4v6.5A1.5 1.5 0 0 1 60 37H38a1.5 1.5 0 0 1-1.5-1.5"
        />
        <Circle cx="49" cy="25.3" r="2.2" fill="#DEF4F7" />
        <Circle cx="49" cy="49" r="8" fill="#2F345F" />
        <Path stroke="#fff" strokeLinecap="round" strokeWidth="3.2" d="M49 44.3v9.4M44.3 49h9.4" />
        <Path
          stroke="#2F345F"
          strokeLinecap="round"
          strokeLinejoin="round"
          strokeWidth="2.2"
          d="M43 65h25m-25 4.8h15M43 77h25m-25 4.8h18M43 89h25"
        />
        <Circle cx="33.5" cy="67" r="4.6" fill="#1FB5C7" />
        <Circle cx="33.5" cy="79" r="4.6" fill="#1FB5C7" />
        <Path
          stroke="#2F345F"
          strokeLinecap="round"
          strokeLinejoin="round"
          strokeWidth="1.7"
          d="m31.2 67.2 1.9 1.9 4.2-4.6m-6.1 14.7 1.9 1.9 4.2-4.6"
        />
        <Path stroke="#DE2963" strokeLinecap="round" strokeWidth="2.4" d="m30.7 86.6 5.6 5.6m0-5.6-5.6 5.6" />
      </G>
      <Path fill="#1FB5C7" d="M93.9 50.19a4 4 0 0 1 7.93.97l-.6 4.97-7.95-.98z" />
      <Path fill="#2F345F" d="m93.28 55.15 7.94.98-4.14 33.74-7.94-.97z" />
      <Path fill="#1FB5C7" d="m89.14 88.9 7.94.97-3.65 7.61a1.4 1.4 0 0 1-2.58-.31z" />
      <Path
        stroke="#2F345F"
        strokeLinecap="round"
        strokeWidth="1.8"
        d="m101.53 53.64 1.29.16a1.3 1.3 0 0 1 1.13 1.45l-1.64 13.4"
      />
      <Path stroke="#fff" strokeLinecap="round" strokeWidth="1.2" d="m95.22 59.92-2.93 23.82" opacity=".35" />
    </Svg>
  );
}

export default function SvgNominateClipboard(props: IllustrationProps) {
  // The square 119 by 119 size is that of the viewBox, so the ratio passed on is 1.
  return <Image Source={NominateClipboardSvg} containerStyle={widthDrivenBox(119, 119, props)} />;
}
