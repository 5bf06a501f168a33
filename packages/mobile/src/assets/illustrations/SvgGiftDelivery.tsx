// Made from svg/SvgGiftDelivery.svg by scripts/artwork: change the drawing there.
import {Circle, G, Path, Rect, Svg} from 'react-native-svg';
import {type IllustrationProps, Image, widthDrivenBox} from '../../components/Image';

/**
 * Draws a van whose cargo body is wrapped as a present, with a lid, ribbon and bow, and shows it
 * through Image. The props go to widthDrivenBox, which supplies the container style, and the
 * drawing stretches its 80 by 74 viewBox over that container.
 */
function GiftDeliverySvg() {
  // The outline group is scaled by .70175 and moved down 23, so its rear wheel at (23, 56.5) with
  // radius 11 lands at (16.14, 62.65) with radius 7.72. The ribbon, x 21 to 31 and down to y 61,
  // would cover the right side of that wheel, so the last two circles draw it again on top in
  // unscaled coordinates. The stroke of 1.8 in the gift group matches the van's 2.6 * .70175 =
  // 1.82, which keeps line weights even.
  return (
    <Svg width="100%" height="100%" viewBox="0 0 80 74" fill="none">
      <Path
        fill="#fff"
        d="M49.82 34.93h12.99a5.6 5.6 0 0 1 4.77 2.67l5.54 8.98 3.23 1.54a3.9 3.9 0 0 1 2.25 3.51v7.86a1.4 1.4 0 0 1-1.4 1.4H49.81z"
      />
      <Path fill="#EFF6FB" d="M54.39 39.5h7.72a2.5 2.5 0 0 1 2.1 1.18l4.07 6.88h-13.9z" />
      <Path
        fill="#fff"
        d="M4.21 25.8h43.5a2.1 2.1 0 0 1 2.11 2.11V60.9H4.22a2.1 2.1 0 0 1-2.11-2.1V27.9a2.1 2.1 0 0 1 2.1-2.1"
      />
      <Path fill="#F6D6E6" d="M2.1 54.58h47.72v6.31H4.22a2.1 2.1 0 0 1-2.11-2.1z" />
      <Path fill="#F6D6E6" d="M49.82 54.58H78.6v4.91a1.4 1.4 0 0 1-1.4 1.4H49.81z" />
      <Path fill="none" d="M72.28 55.63h6.32v3.86a1.4 1.4 0 0 1-1.4 1.4h-4.92z" opacity=".45" />
      <G
        stroke="#2F355B"
        strokeLinecap="round"
        strokeLinejoin="round"
        strokeWidth="2.6"
        transform="translate(0 23) scale(.70175)"
      >
        <Path d="M71 17h18.5a8 8 0 0 1 6.8 3.8l7.9 12.8 4.6 2.2a5.5 5.5 0 0 1 3.2 5V52a2 2 0 0 1-2 2H71z" />
        <Path strokeWidth="2" d="M77.5 23.5h11a3.5 3.5 0 0 1 3 1.7l5.8 9.8H77.5zM78 41.5h5" />
        <Path stroke="#2F355B" d="M6 4h62a3 3 0 0 1 3 3v47H6a3 3 0 0 1-3-3V7a3 3 0 0 1 3-3" />
        <Circle cx="23" cy="56.5" r="11" fill="#989BB1" />
        <Circle cx="88" cy="56.5" r="11" fill="#989BB1" />
        <Circle cx="23" cy="56.5" r="4.5" fill="#DFF2F3" strokeWidth="2" />
        <Circle cx="88" cy="56.5" r="4.5" fill="#DFF2F3" strokeWidth="2" />
      </G>
      <G stroke="#2F355B" strokeLinejoin="round" strokeWidth="1.8">
        <Path fill="#FFC802" d="M21 33h10v28H21z" />
        <Rect width="52.6" height="9" x="-.3" y="23.5" fill="#fff" rx="1.8" transform="translate(1.3)" />
        <Path
          fill="#FFC802"
          d="M21 23.5h10v9H21zM26 21.5c-1.3-3.6-3-8.1-6-11.5-2.5-2.8-5.1-6.4-8.5-6.5-2-.1-4.6.6-6 2-1.6 1.6-1.9 4.7-1.5 7 .5 2.6 2.8 4.7 5 6.5 2.4 1.9 5 3 8 3.5 3.1.5 6.3-.3 9-1ZM26 21.5c1.3-3.6 3-8.1 6-11.5 2.5-2.8 5.1-6.4 8.5-6.5 2-.1 4.6.6 6 2 1.6 1.6 1.9 4.7 1.5 7-.5 2.6-2.8 4.7-5 6.5-2.4 1.9-5 3-8 3.5-3.1.5-6.3-.3-9-1Z"
        />
        <Path
          strokeLinecap="round"
          d="M21 18.5c-1.6-1.9-3.4-4.2-6-5.5a17 17 0 0 0-4.5-1.5m20.5 7c1.6-1.9 3.4-4.2 6-5.5a17 17 0 0 1 4.5-1.5"
        />
        <Rect width="9" height="8.5" x="21.5" y="15.5" fill="#FFC802" rx="3" />
        <Circle cx="16.14" cy="62.65" r="7.72" fill="#989BB1" />
        <Circle cx="16.14" cy="62.65" r="3.16" fill="#DFF2F3" strokeWidth="1.4" />
      </G>
    </Svg>
  );
}

export default function SvgGiftDelivery(props: IllustrationProps) {
  // The 80 and 74 must stay equal to the viewBox size, or the container is worked out from a
  // different shape than the drawing has.
  return <Image Source={GiftDeliverySvg} containerStyle={widthDrivenBox(80, 74, props)} />;
}
