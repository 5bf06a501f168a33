// Made from svg/SvgOrderCancelled.svg by scripts/artwork: change the drawing there.
import {Circle, G, Path, Svg} from 'react-native-svg';
import {Image, type SizedIllustrationProps, sizeDrivenBox} from '../../components/Image';

/**
 * The receipt is drawn in its own coordinates and shifted by (37, 25), but the white cross is
 * placed directly in viewBox units. The dark disc's centre at (40, 52.3) lands on (77, 77.3),
 * which is where the two strokes of the cross meet to within 0.1. Shifting the group alone would
 * leave the cross behind.
 */
function OrderCancelledSvg() {
  // The printed lines jump from y=30 to y=77 inside the group, which leaves room for the disc area
  // between 33.3 and 71.3. Each sparkle begins with an absolute move, so one can be relocated by
  // changing its first point alone. The thick bar follows the paper so that it covers the paper's
  // top outline.
  return (
    <Svg width="100%" height="100%" viewBox="0 0 154 153" fill="none">
      <G>
        <Circle cx="76.5" cy="76.5" r="76.5" fill="#AEE5EB" opacity=".15" />
        <Circle cx="76.5" cy="76.5" r="56" fill="#7AD3DE" opacity=".25" />
      </G>
      <Path
        fill="#E89899"
        d="M46.5 11c.76 4.12 2.38 5.74 6.5 6.5-4.12.76-5.74 2.38-6.5 6.5-.76-4.12-2.38-5.74-6.5-6.5 4.12-.76 5.74-2.38 6.5-6.5M80.5 3.5c.52 2.85 1.65 3.97 4.5 4.5-2.85.52-3.97 1.65-4.5 4.5-.52-2.85-1.65-3.97-4.5-4.5 2.85-.52 3.97-1.65 4.5-4.5M14 42c.58 3.17 1.83 4.42 5 5-3.17.58-4.42 1.83-5 5-.58-3.17-1.83-4.42-5-5 3.17-.58 4.42-1.83 5-5M17.5 108c.52 2.85 1.65 3.97 4.5 4.5-2.85.52-3.97 1.65-4.5 4.5-.52-2.85-1.65-3.97-4.5-4.5 2.85-.52 3.97-1.65 4.5-4.5M139.5 38c.64 3.48 2.02 4.86 5.5 5.5-3.48.64-4.86 2.02-5.5 5.5-.64-3.48-2.02-4.86-5.5-5.5 3.48-.64 4.86-2.02 5.5-5.5M145.5 70c.52 2.85 1.65 3.97 4.5 4.5-2.85.52-3.97 1.65-4.5 4.5-.52-2.85-1.65-3.97-4.5-4.5 2.85-.52 3.97-1.65 4.5-4.5M52.5 134c.52 2.85 1.65 3.97 4.5 4.5-2.85.52-3.97 1.65-4.5 4.5-.52-2.85-1.65-3.97-4.5-4.5 2.85-.52 3.97-1.65 4.5-4.5"
      />
      <Path
        fill="#E55251"
        d="M114 10c.7 3.8 2.2 5.3 6 6-3.8.7-5.3 2.2-6 6-.7-3.8-2.2-5.3-6-6 3.8-.7 5.3-2.2 6-6M9 73c.7 3.8 2.2 5.3 6 6-3.8.7-5.3 2.2-6 6-.7-3.8-2.2-5.3-6-6 3.8-.7 5.3-2.2 6-6M137.5 101c.76 4.12 2.38 5.74 6.5 6.5-4.12.76-5.74 2.38-6.5 6.5-.76-4.12-2.38-5.74-6.5-6.5 4.12-.76 5.74-2.38 6.5-6.5M103.5 133c.64 3.48 2.02 4.86 5.5 5.5-3.48.64-4.86 2.02-5.5 5.5-.64-3.48-2.02-4.86-5.5-5.5 3.48-.64 4.86-2.02 5.5-5.5"
      />
      <G transform="translate(37 25)">
        <Path
          fill="#fff"
          stroke="#2F345F"
          strokeLinejoin="round"
          strokeWidth="2.8"
          d="M10 6h60v87.5c0 4.5-3.2 7.5-6.5 7.5s-4.8-4-7.5-4-4.2 4-8 4-5.3-4-8-4-4.2 4-8 4-5.3-4-8-4-4.2 4-7.5 4-6.5-3-6.5-7.5z"
        />
        <Path stroke="#2F345F" strokeLinecap="round" strokeWidth="5" d="M2.5 6h75" />
        <Path
          stroke="#E89899"
          strokeLinecap="round"
          strokeWidth="3"
          d="M28 15.5h24M18.5 23h28m8.5 0h6.5m-43 7h28m8.5 0h6.5m-43 47h28m8.5 0h6.5m-43 7.5h28m8.5 0h6.5"
        />
        <Circle cx="40" cy="52.3" r="19" fill="#fff" />
        <Circle cx="40" cy="52.3" r="16" fill="#2F345F" />
      </G>
      <Path
        stroke="#fff"
        strokeLinecap="round"
        strokeLinejoin="round"
        strokeWidth="4.2"
        d="m70.3 70.5 13.4 13.4m0-13.4L70.3 83.9"
      />
    </Svg>
  );
}

export default function SvgOrderCancelled(props: SizedIllustrationProps) {
  // The width of 154 is not a slip for 153: the large circle spans 0 to 153 on both axes, and the
  // viewBox is one unit wider than it is high.
  return <Image Source={OrderCancelledSvg} containerStyle={sizeDrivenBox(154, 153, props)} />;
}
