// Made from svg/SvgPrivateToNhs.svg by scripts/artwork: change the drawing there.
import {Circle, ClipPath, Defs, G, Path, Rect, Svg} from 'react-native-svg';
import {type IllustrationProps, Image, widthDrivenBox} from '../../components/Image';

/**
 * The same card is drawn twice with different colours and transforms, so a change to the card's
 * shape has to be made in both copies. The rear card turns 9 degrees about (-53.05, 321.88), a
 * point far outside the picture, which also carries its centre from about (47.7, 32.6) to (91.7,
 * 51.9). One degree more would move it by over 5 units. The front card turns about a point near
 * its own centre and so stays nearly in place.
 */
function PrivateToNhsSvg() {
  // The white plate on the rear card is outside that card's group, with the 9 degree slant written
  // into its points, so it does not follow changes to the card's transform. Its even-odd fill
  // turns the letter shapes inside it into holes that show the card colour. The round badge is
  // inside the front card's rotation and does follow it. The tick disc comes last to cover the
  // card's right edge. The clip matches the viewBox and trims the large circle, which runs from
  // y=-0.5 to y=157.5.
  return (
    <Svg width="100%" height="100%" viewBox="0 0 158 157" fill="none">
      <G clipPath="url(#SvgPrivateToNhs_svg__a)">
        <Circle cx="79" cy="78.5" r="79" fill="#AEE5EB" opacity=".25" />
        <Circle cx="79" cy="78.5" r="57.89" fill="#7AD3DE" opacity=".35" />
        <G transform="rotate(9 -53.05 321.88) scale(1.25447)">
          <Rect width="73.4" height="49.4" x="1.3" y="1.3" fill="#7AD3DE" stroke="#2F345F" strokeWidth="2.6" rx="6" />
          <Path
            fill="#fff"
            d="M19.5 12.5a7 7 0 0 1 7 7c0 2.6-1.1 5.2-2.8 6.7v1.3c4.6 1 8.3 3.6 8.3 8.5v1.5a2 2 0 0 1-2 2H9a2 2 0 0 1-2-2V36c0-4.9 3.7-7.5 8.3-8.5v-1.3a9.2 9.2 0 0 1-2.8-6.7 7 7 0 0 1 7-7"
          />
          <Path stroke="#2F345F" strokeLinecap="round" strokeWidth="2.6" d="M39 25h25.5M39 32h25.5M39 39h16" />
        </G>
        <Path
          fill="#fff"
          fillRule="evenodd"
          d="m96.07 28.57 33.63 5.32-2.2 13.85-33.62-5.33Zm.24 11.9 3.34-9 3.75.59 1.19 5.87 1.98-5.37 2.77.44-3.33 9-3.66-.58-1.25-5.97-2.02 5.46ZM107 42.16l3.33-9 2.87.45-1.17 3.16 2.87.46 1.17-3.16 2.86.45-3.33 9-2.87-.45 1.28-3.45-2.87-.45-1.27 3.44Zm13.97 2.17q-1.33-.2-2.24-.7t-1.25-1.3q-.34-.8.05-1.9l2.63.42q-.12.4 0 .71t.44.51.86.29q.45.07.78.02.34-.05.55-.19t.3-.36q.07-.2-.03-.37t-.39-.35-.82-.36l-.96-.35q-1.27-.46-1.83-1.18t-.2-1.74q.3-.84 1-1.38t1.72-.76q1.02-.2 2.23-.01 1.24.2 2.06.7t1.12 1.23 0 1.58l-2.65-.42q.11-.44-.14-.73-.24-.29-.92-.4-.42-.06-.73-.02-.3.04-.49.17-.18.14-.25.33-.08.2.01.38t.35.34.72.33l.77.28q.8.3 1.31.64.52.35.79.75.26.4.3.84t-.15.95q-.3.86-.98 1.39t-1.66.7-2.3-.04"
        />
        <G transform="rotate(-7 68.1 89.9)">
          <G transform="translate(14.98 57.21) scale(1.32618)">
            <Rect width="73.4" height="49.4" x="1.3" y="1.3" fill="#FFC916" stroke="#2F345F" strokeWidth="2.6" rx="6" />
            <Path
              fill="#fff"
              d="M19.5 12.5a7 7 0 0 1 7 7c0 2.6-1.1 5.2-2.8 6.7v1.3c4.6 1 8.3 3.6 8.3 8.5v1.5a2 2 0 0 1-2 2H9a2 2 0 0 1-2-2V36c0-4.9 3.7-7.5 8.3-8.5v-1.3a9.2 9.2 0 0 1-2.8-6.7 7 7 0 0 1 7-7"
            />
            <Path stroke="#2F345F" strokeLinecap="round" strokeWidth="2.6" d="M39 25h25.5M39 32h25.5M39 39h16" />
          </G>
          <Circle cx="99.43" cy="72.19" r="11.17" fill="#fff" />
          <G fill="#00A9BE">
            <Path d="M99.43 64.43a2.65 2.65 0 0 1 2.66 2.66c0 .57-.05 1.54-.6 2.8q-.5 1.19-1.42 2.33.9 1.13 1.42 2.32c.55 1.26.6 2.23.6 2.8a2.65 2.65 0 1 1-5.32 0c0-.57.05-1.54.6-2.8q.5-1.19 1.42-2.33-.9-1.13-1.42-2.32a7 7 0 0 1-.6-2.8 2.65 2.65 0 0 1 2.66-2.66m-1.18 1.48c-.3.31-.48.74-.48 1.18 0 1.48.56 2.89 1.66 4.33a7 7 0 0 0 1.66-4.33 1.66 1.66 0 0 0-2.84-1.18m2.36 12.6c.3-.3.48-.73.48-1.17q0-2.2-1.66-4.33a7 7 0 0 0-1.66 4.33 1.66 1.66 0 0 0 2.84 1.18" />
            <Path d="M91.53 72.21a2.66 2.66 0 0 1 2.66-2.65c.9 0 1.66.1 2.5.37.26.09.41.37.33.63a.5.5 0 0 1-.63.32 7 7 0 0 0-2.2-.33c-.44 0-.87.18-1.18.5a1.66 1.66 0 0 0 1.18 2.82c.82 0 1.46-.09 2.2-.33a.5.5 0 0 1 .63.33.5.5 0 0 1-.33.62c-.84.27-1.6.38-2.5.38a2.65 2.65 0 0 1-2.66-2.66m15.8 0a2.65 2.65 0 0 1-2.66 2.66c-.9 0-1.66-.11-2.5-.38a.5.5 0 0 1-.33-.62.5.5 0 0 1 .63-.33c.74.24 1.38.33 2.2.33.44 0 .87-.17 1.18-.48a1.66 1.66 0 0 0-1.18-2.84c-.82 0-1.46.1-2.2.33a.5.5 0 0 1-.63-.32.5.5 0 0 1 .33-.63c.84-.26 1.6-.37 2.5-.37 1.47 0 2.66 1.19 2.66 2.65" />
          </G>
        </G>
        <G transform="translate(96.7 86.2) scale(1.0215)">
          <Circle cx="20" cy="20" r="20" fill="#008593" />
          <Path
            stroke="#fff"
            strokeLinecap="round"
            strokeLinejoin="round"
            strokeWidth="4.2"
            d="m11.5 20.8 6 6.2L29 14.5"
          />
        </G>
      </G>
      <Defs>
        <ClipPath id="SvgPrivateToNhs_svg__a">
          <Path fill="#fff" d="M0 0h158v157H0z" />
        </ClipPath>
      </Defs>
    </Svg>
  );
}

export default function SvgPrivateToNhs(props: IllustrationProps) {
  // Width comes first: 158 by 157, the same as both the viewBox and the clip rectangle.
  return <Image Source={PrivateToNhsSvg} containerStyle={widthDrivenBox(158, 157, props)} />;
}
