// Made from svg/SvgKelvoLock.svg by scripts/artwork: change the drawing there.
import {Circle, ClipPath, Defs, G, Path, Rect, Svg} from 'react-native-svg';
import {type IllustrationProps, Image, widthDrivenBox} from '../../components/Image';

/**
 * Draws an open padlock carrying a four-lobed mark, with a tick badge at its lower right, over two
 * tinted circles. The exported component shows it through Image, and widthDrivenBox makes the
 * container style from the caller's props and the 160 by 161 artwork size.
 */
function KelvoLockSvg() {
  // The shackle is a filled band, not a stroke, so its thickness is part of the path. Its right
  // leg ends at 44.9 + 18.7 = 63.6, exactly the body's top edge, while the left end is rounded off
  // near y 51.75 and leaves a gap that makes the lock look open. Moving the body needs a matching
  // change to that leg. The badge must follow the body because it overlaps the corner at (125.3,
  // 129.5). The clip id is repeated in the url that uses it, so both change together.
  return (
    <Svg width="100%" height="100%" viewBox="0 0 160 161" fill="none">
      <Defs>
        <ClipPath id="kelvo-lock_svg__clip0_8122_13638">
          <Path fill="#fff" d="M0 0h160v161H0Z" />
        </ClipPath>
      </Defs>
      <G clipPath="url(#kelvo-lock_svg__clip0_8122_13638)">
        <Circle cx="79.8" cy="80.1" r="80" fill="#AEE5EB" opacity=".25" />
        <Circle cx="79.8" cy="80.1" r="58.7" fill="#7AD3DE" opacity=".35" />
        <Path
          fill="#1FB5C7"
          d="M44.3 44.9C44.3 25.5 60 9.8 79.5 9.8s35.2 15.7 35.2 35.1v18.7H101V44.9c0-11.8-9.6-21.4-21.5-21.4S58 33.1 58 44.9a6.85 6.85 0 0 1-13.7 0"
        />
        <Rect width="91.7" height="65.9" x="33.6" y="63.6" fill="#F7C94A" rx="5.3" />
        <G fill="#3C4472">
          <Path d="M79 75a7.4 7.4 0 0 1 7.4 7.4c0 1.58-.13 4.28-1.65 7.8a29 29 0 0 1-3.96 6.49 29 29 0 0 1 3.96 6.47 19 19 0 0 1 1.64 7.8 7.4 7.4 0 1 1-14.78 0c0-1.6.12-4.3 1.64-7.8a29 29 0 0 1 3.96-6.5 29 29 0 0 1-3.96-6.46 19 19 0 0 1-1.64-7.8A7.4 7.4 0 0 1 79 75m-3.27 4.12a4.6 4.6 0 0 0-1.35 3.27c0 4.15 1.57 8.07 4.62 12.08 3.05-4.01 4.62-7.93 4.62-12.08a4.63 4.63 0 0 0-7.9-3.27m6.54 35.11a4.6 4.6 0 0 0 1.35-3.27c0-4.14-1.57-8.06-4.62-12.07-3.05 4-4.62 7.93-4.62 12.07a4.63 4.63 0 0 0 7.9 3.27" />
          <Path d="M57 96.67a7.4 7.4 0 0 1 7.4-7.4c2.53 0 4.62.32 6.98 1.06a1.4 1.4 0 0 1 .9 1.73 1.4 1.4 0 0 1-1.75.91 19 19 0 0 0-6.14-.92 4.63 4.63 0 0 0 0 9.24c2.3 0 4.07-.24 6.14-.9.74-.25 1.52.16 1.76.9a1.4 1.4 0 0 1-.9 1.74 22 22 0 0 1-7 1.03 7.4 7.4 0 0 1-7.39-7.4m44 0a7.4 7.4 0 0 1-7.4 7.4c-2.53 0-4.62-.3-6.98-1.04a1.4 1.4 0 0 1-.9-1.74 1.4 1.4 0 0 1 1.75-.9c2.07.66 3.84.9 6.14.9a4.63 4.63 0 0 0 0-9.24c-2.3 0-4.07.25-6.14.92a1.4 1.4 0 0 1-1.76-.9 1.4 1.4 0 0 1 .9-1.74 22 22 0 0 1 7-1.06 7.4 7.4 0 0 1 7.39 7.4" />
        </G>
        <Circle cx="116.9" cy="124.9" r="17.4" fill="#008593" />
        <Path
          fill="#fff"
          d="M108.9 124.4a2.1 2.1 0 0 1 3 0l3.2 3.4 6.9-9.9a2.1 2.1 0 0 1 3.2 2.7l-8.2 11.5a2.1 2.1 0 0 1-3.2.2l-4.9-5a2.1 2.1 0 0 1 0-2.9"
        />
      </G>
    </Svg>
  );
}

export default function SvgKelvoLock(props: IllustrationProps) {
  return <Image Source={KelvoLockSvg} containerStyle={widthDrivenBox(160, 161, props)} />;
}
