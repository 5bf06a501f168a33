// Made from svg/SvgNoCurrentOrders.svg by scripts/artwork: change the drawing there.
import {ClipPath, Defs, G, Path, Svg} from 'react-native-svg';
import {Image, type StyledIllustrationProps, styleOnlyBox} from '../../components/Image';

/**
 * Draws a parcel, a medicine bottle and a row of loose capsules, and shows them through Image. The
 * container style comes from styleOnlyBox, which receives the artwork size and the caller's props,
 * and the drawing scales its 181 by 144 viewBox to that container. The shapes overlap in places,
 * so their order in the tree decides what stands in front: the parcel first, then the bottle with
 * its cap, then the capsules.
 */
function NoCurrentOrdersSvg() {
  // The bottle's outline repeats the path of its orange fill because the white label and the teal
  // frame reach the same edges and would cover the inner half of a line drawn earlier. The frame
  // is inset by half its stroke of 3, so x 131.5 - 1.5 = 130 lines up with the label. Each capsule
  // takes three paths: two coloured halves, then an outline that returns to its start after z and
  // draws the dividing line. Changing a capsule's position means changing its three paths
  // together.
  return (
    <Svg width="100%" height="100%" viewBox="0 0 181 144" fill="none">
      <G clipPath="url(#SvgNoCurrentOrders_svg__a)">
        <G stroke="#000" strokeLinejoin="round" strokeWidth="1.4">
          <Path fill="#4DA0AD" d="M33 31v84l-19-13V19z" />
          <Path fill="#7CC0C9" d="M14 19h84l22 12H33z" />
          <Path fill="#C5E4E3" d="M33 31h87v84H33z" />
          <Path fill="#7CC0C9" d="M63 31 43 19h14l20 12v14l-4.7-3.5-4.6 3.5-4.7-3.5z" />
          <Path fill="#fff" d="M82 39h31v24H82z" />
        </G>
        <Path stroke="#000" strokeLinecap="round" strokeWidth="1.4" d="M86 45h12m-12 5h9m-9 5h14" />
        <Path fill="#E6466C" d="M102 43h7.5v9H102z" />
        <Path
          fill="#7CC0C9"
          d="M66 60c3.9 0 7.06 3.16 7.06 7.06 0 1.52-.12 4.1-1.57 7.45a28 28 0 0 1-3.78 6.19 27 27 0 0 1 3.78 6.18 18 18 0 0 1 1.57 7.44 7.06 7.06 0 1 1-14.12 0c0-1.51.12-4.1 1.57-7.44a28 28 0 0 1 3.78-6.2 27 27 0 0 1-3.78-6.17 18 18 0 0 1-1.57-7.45c0-3.9 3.16-7.06 7.06-7.06m-3.12 3.94a4.4 4.4 0 0 0-1.3 3.12c0 3.95 1.5 7.7 4.42 11.52 2.91-3.83 4.41-7.57 4.41-11.52a4.42 4.42 0 0 0-7.53-3.12m6.24 33.5a4.4 4.4 0 0 0 1.3-3.12c0-3.95-1.5-7.7-4.42-11.52-2.91 3.83-4.41 7.57-4.41 11.52a4.42 4.42 0 0 0 7.53 3.13"
        />
        <Path
          fill="#7CBEC6"
          d="M45 80.68a7.07 7.07 0 0 1 7.06-7.06c2.42 0 4.41.3 6.67 1 .69.24 1.08.98.86 1.67-.23.7-.97 1.1-1.67.86a18 18 0 0 0-5.86-.88 4.42 4.42 0 0 0 0 8.82c2.19 0 3.88-.23 5.86-.86.7-.23 1.44.16 1.67.86s-.17 1.43-.86 1.66c-2.26.7-4.25 1-6.67 1A7.06 7.06 0 0 1 45 80.67m42 0c0 3.9-3.16 7.06-7.06 7.06-2.42 0-4.41-.28-6.67-.99a1.34 1.34 0 0 1-.86-1.66c.23-.7.97-1.09 1.67-.86 1.98.63 3.67.86 5.86.86 1.17 0 2.3-.45 3.12-1.28a4.42 4.42 0 0 0-3.12-7.54c-2.19 0-3.88.25-5.86.88-.7.23-1.44-.16-1.67-.86-.22-.69.17-1.43.86-1.66 2.26-.7 4.25-1 6.67-1 3.9 0 7.06 3.17 7.06 7.05"
        />
        <Path fill="#F26B30" d="M130 58h34v56a6 6 0 0 1-6 6h-22a6 6 0 0 1-6-6z" />
        <Path fill="#fff" d="M130 71h34v31h-34z" />
        <Path stroke="#63CAD1" strokeMiterlimit="10" strokeWidth="3" d="M131.5 72.5h31v28h-31z" />
        <Path
          stroke="#000"
          strokeLinejoin="round"
          strokeWidth="1.4"
          d="M130 58h34v56a6 6 0 0 1-6 6h-22a6 6 0 0 1-6-6z"
        />
        <Path stroke="#000" strokeLinecap="round" strokeWidth="1.4" d="M138 81h18m-18 5.5h18M138 92h11" />
        <Path
          fill="#fff"
          stroke="#000"
          strokeLinejoin="round"
          strokeWidth="1.4"
          d="M126 43h42v13a3 3 0 0 1-3 3h-36a3 3 0 0 1-3-3z"
        />
        <Path
          fill="#C6C6C6"
          stroke="#000"
          strokeLinejoin="round"
          strokeWidth="1.4"
          d="M129 38h36a3 3 0 0 1 3 3v3h-42v-3a3 3 0 0 1 3-3z"
        />
        <Path stroke="#000" strokeLinecap="round" strokeWidth="1.2" d="M133 48.5v6m7-6v6m7-6v6m7-6v6m7-6v6" />
        <Path fill="#ED98C4" d="m28.13 126.36-6.03 2.44a5 5 0 0 0 3.75 9.27l6.02-2.43z" />
        <Path fill="#E6466C" d="m28.13 126.36 6.02-2.43a5 5 0 0 1 3.75 9.27l-6.03 2.44z" />
        <Path
          stroke="#000"
          strokeWidth="1"
          d="m28.13 126.36 6.02-2.43a5 5 0 0 1 3.75 9.27l-12.05 4.87a5 5 0 0 1-3.75-9.27zm0 0 3.74 9.28"
        />
        <Path fill="#ED98C4" d="m64.35 117.59-5.74-3.06a5 5 0 0 0-4.7 8.83l5.74 3.05z" />
        <Path fill="#E6466C" d="m64.35 117.59 5.74 3.05a5 5 0 0 1-4.7 8.83l-5.74-3.06z" />
        <Path
          stroke="#000"
          strokeWidth="1"
          d="m64.35 117.59 5.74 3.05a5 5 0 0 1-4.7 8.83l-11.48-6.1a5 5 0 0 1 4.7-8.84zm0 0-4.7 8.82"
        />
        <Path fill="#ED98C4" d="m92.52 130.03-6.46-.68a5 5 0 0 0-1.05 9.94l6.47.68z" />
        <Path fill="#E6466C" d="m92.52 130.03 6.47.68a5 5 0 0 1-1.05 9.94l-6.46-.68z" />
        <Path
          stroke="#000"
          strokeWidth="1"
          d="m92.52 130.03 6.47.68a5 5 0 0 1-1.05 9.94l-12.93-1.36a5 5 0 0 1 1.05-9.94zm0 0-1.04 9.94"
        />
        <Path fill="#ED98C4" d="m121.2 123.85-5.38 3.64a5 5 0 0 0 5.59 8.29l5.39-3.63z" />
        <Path fill="#E6466C" d="m121.2 123.85 5.4-3.63a5 5 0 0 1 5.58 8.29l-5.38 3.64z" />
        <Path
          stroke="#000"
          strokeWidth="1"
          d="m121.2 123.85 5.4-3.63a5 5 0 0 1 5.58 8.29l-10.77 7.27a5 5 0 0 1-5.6-8.29zm0 0 5.6 8.3"
        />
        <Path fill="#ED98C4" d="m161.55 128.24-6.19-2a5 5 0 0 0-3.09 9.5l6.18 2.02z" />
        <Path fill="#E6466C" d="m161.55 128.24 6.18 2.01a5 5 0 0 1-3.1 9.51l-6.18-2z" />
        <Path
          stroke="#000"
          strokeWidth="1"
          d="m161.55 128.24 6.18 2.01a5 5 0 0 1-3.1 9.51l-12.36-4.01a5 5 0 0 1 3.1-9.51zm0 0-3.1 9.52"
        />
      </G>
      <Defs>
        <ClipPath id="SvgNoCurrentOrders_svg__a">
          <Path fill="#fff" d="M0 0h181v144H0z" />
        </ClipPath>
      </Defs>
    </Svg>
  );
}

/**
 * The props go to styleOnlyBox and nowhere else; none are spread onto Image or passed to the
 * drawing, so a new prop has no effect unless it is handled there or forwarded here.
 */
export default function SvgNoCurrentOrders(props: StyledIllustrationProps) {
  // 181 and 144 match both the viewBox and the clip rectangle inside the drawing. The clip cuts
  // anything drawn past those bounds, so enlarging the artwork means raising the numbers in all
  // three places.
  return <Image Source={NoCurrentOrdersSvg} containerStyle={styleOnlyBox(181, 144, props)} />;
}
