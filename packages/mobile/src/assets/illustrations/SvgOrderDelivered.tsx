// Made from svg/SvgOrderDelivered.svg by scripts/artwork: change the drawing there.
import {Circle, G, Path, Rect, Svg} from 'react-native-svg';
import {Image, type SizedIllustrationProps, sizeDrivenBox} from '../../components/Image';

/**
 * The parcel and hands are drawn on a smaller grid, scaled by 1.51563 and then shifted by (27,
 * 21). For example, the parcel's top corner (32, 3) lands at about (75.5, 25.5), and a 1.5 stroke
 * becomes about 2.3 wide. Coordinates and stroke widths inside the group therefore cannot be
 * compared directly with those of the circles and plus signs outside it.
 */
function OrderDeliveredSvg() {
  // The cuff rectangle is written around (2, 0), far from where it shows. Its rotation of -51
  // degrees about the distant point (72.25, 21.98) carries the centre to about (11, 62.7) on the
  // group's grid, at the end of the left hand. Changing the angle therefore moves the cuff as well
  // as turning it. The two tape strips that cross on the lid belong to one path, so the crossing
  // is painted once and is no darker than the rest. The parcel outline follows the tape to stay
  // crisp, and the hands follow the parcel to overlap its lower part.
  return (
    <Svg width="100%" height="100%" viewBox="0 0 154 153" fill="none">
      <G>
        <Circle cx="76.5" cy="76.5" r="76.5" fill="#AEE5EB" opacity=".15" />
        <Circle cx="76.5" cy="76.5" r="56" fill="#7AD3DE" opacity=".25" />
      </G>
      <Path
        fill="#AEE5EB"
        d="M120.18 15.46a1.32 1.32 0 0 1 2.64 0v4.1a1.32 1.32 0 0 1-2.64 0zm0 11.99a1.32 1.32 0 0 1 2.64 0v4.09a1.32 1.32 0 0 1-2.64 0zm-6.72-5.27h4.1a1.32 1.32 0 0 1 0 2.64h-4.1a1.32 1.32 0 0 1 0-2.64m11.99 0h4.09a1.32 1.32 0 0 1 0 2.64h-4.1a1.32 1.32 0 0 1 0-2.64"
      />
      <Path
        fill="#FFD7E9"
        d="M22.18 39.46a1.32 1.32 0 0 1 2.64 0v4.1a1.32 1.32 0 0 1-2.64 0zm0 11.99a1.32 1.32 0 0 1 2.64 0v4.09a1.32 1.32 0 0 1-2.64 0zm-6.72-5.27h4.1a1.32 1.32 0 0 1 0 2.64h-4.1a1.32 1.32 0 0 1 0-2.64m11.99 0h4.09a1.32 1.32 0 0 1 0 2.64h-4.1a1.32 1.32 0 0 1 0-2.64"
      />
      <Path
        fill="#DE2963"
        d="M128.32 104.3a1.18 1.18 0 0 1 2.36 0v3.67a1.18 1.18 0 0 1-2.36 0zm0 10.73a1.18 1.18 0 0 1 2.36 0v3.66a1.18 1.18 0 0 1-2.36 0zm-6.01-4.7h3.66a1.18 1.18 0 0 1 0 2.35h-3.66a1.18 1.18 0 0 1 0-2.36m10.72 0h3.66a1.18 1.18 0 0 1 0 2.35h-3.66a1.18 1.18 0 0 1 0-2.36"
        opacity=".4"
      />
      <Path
        fill="#DE2963"
        d="M50.03 11.08a.97.97 0 0 1 1.94 0v3.01a.97.97 0 0 1-1.94 0zm0 8.83a.97.97 0 0 1 1.94 0v3.01a.97.97 0 0 1-1.94 0zm-4.95-3.88h3.01a.97.97 0 0 1 0 1.94h-3.01a.97.97 0 0 1 0-1.94m8.83 0h3.01a.97.97 0 0 1 0 1.94h-3.01a.97.97 0 0 1 0-1.94"
        opacity=".45"
      />
      <Circle cx="133.5" cy="52" r="4" stroke="#AEE5EB" strokeWidth="2.2" />
      <Circle cx="19.5" cy="86" r="4" stroke="#AEE5EB" strokeWidth="2.2" />
      <Circle cx="25" cy="23" r="3.4" fill="#FFD7E9" />
      <Circle cx="98" cy="137" r="3.4" fill="#DE2963" opacity=".45" />
      <G transform="translate(27 21) scale(1.51563)">
        <Path fill="#fff" d="m32 3 21 9.5L32 22l-21-9.5z" />
        <Path fill="#F1F8FC" d="M11 12.5 32 22v24L11 36z" />
        <Path fill="#DEF4F7" d="M53 12.5 32 22v24l21-10z" />
        <G fill="#1FB5C7" opacity=".36">
          <Path d="m19.4 8.7 4.2-1.9 21 9.5-4.2 1.9zm21-1.9 4.2 1.9-21 9.5-4.2-1.9zM19.4 16.3l4.2 1.9v23.9l-4.2-2zM44.6 16.3l-4.2 1.9v23.9l4.2-2z" />
        </G>
        <Path
          stroke="#2F345F"
          strokeLinecap="round"
          strokeLinejoin="round"
          strokeWidth="1.5"
          d="m32 3 21 9.5V36L32 46 11 36V12.5zm-21 9.5L32 22l21-9.5M32 22v24"
        />
        <G fill="#C4A676" stroke="#2F345F" strokeLinejoin="round" strokeWidth="1.5">
          <Path d="M33 56c4.5-1.2 10-2.7 15-5.5 2.8-1.6 4.4-4.5 7.5-5 1.2-.2 2.7-.6 3.5 0s1.2 2 1.2 3c.1 2.1-2.5 3.4-4.2 5-2.7 2.6-5.3 4.1-8.5 6-3.3 2-5.9 3.8-9.5 4.8s-7.4.3-11-3.3Z" />
          <Path d="M6 58c1.6-1.9 3.5-4.2 4.5-7 .8-2.3 1.1-4.5 1-7-.1-2.7-1.9-4.9-1.5-7.5.2-1.5.5-3.6 1.5-4 .9-.4 2.5.3 3.5 1 1.2.9 1.2 2.6 2 4 .8 1.3 1.7 2.5 2.5 3.5 1.6.8 3.5 1.8 5.5 2.7 2.5 1.2 4.5 3.1 7 3.2 2.9.1 5.2-2.1 8-3.4 2.9-1.3 5.1-2.6 8-4 2.2-1.1 3.7-2.6 6-3 1.3-.2 2.9-.7 3.8 0 .8.6 1.2 2 1.2 3 .1 1.9-2.1 3.2-3.5 4.8-2.3 2.6-4.7 4-7.5 6-2.4 1.8-4.5 2.9-7 4.7-2.6 1.9-4.3 3.8-7 5.5-2.4 1.5-4.4 2.4-7 3.5-2.3 1-4.1 2.1-6.5 2.5-2.3.4-4.6.2-6.5 0Z" />
        </G>
        <Path
          fill="#fff"
          d="M10.7 35.8c-.1-.5.4-1.8.9-2 .6-.3 1.7.2 2.2.8s.7 2 .5 2.4c-.3.6-3.5-.3-3.6-1.2M55.4 37.9c.4-.3 1.5-.5 1.9-.2s.5 1.2.4 1.7c-.2.7-1.4 1.6-1.8 1.6-.6-.1-1.1-2.6-.5-3.1"
        />
        <Rect
          width="9"
          height="18"
          x="-2.5"
          y="-9"
          fill="#FFD7E9"
          stroke="#2F345F"
          strokeWidth="1.5"
          rx="2"
          transform="rotate(-51 72.25 21.98)"
        />
      </G>
    </Svg>
  );
}

export default function SvgOrderDelivered(props: SizedIllustrationProps) {
  // These are the viewBox dimensions, not those of the scaled inner group, whose grid has no
  // bearing on the outer box.
  return <Image Source={OrderDeliveredSvg} containerStyle={sizeDrivenBox(154, 153, props)} />;
}
