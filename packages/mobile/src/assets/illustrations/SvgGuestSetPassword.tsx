// Made from svg/SvgGuestSetPassword.svg by scripts/artwork: change the drawing there.
import {Circle, ClipPath, Defs, G, Path, Rect, Svg} from 'react-native-svg';
import {Image, type SizedIllustrationProps, sizeDrivenBox} from '../../components/Image';

/**
 * Draws an open padlock with a tick badge over two tinted circles, and shows it through Image. The
 * exported component turns its props into a container style with sizeDrivenBox, and the drawing
 * fills that container through its 140 by 139 viewBox.
 */
function GuestSetPasswordSvg() {
  // The clip trims the outer circle, which reaches y 140 in a box 139 high; the url in clipPath
  // and the ClipPath id must stay the same string. The shackle's right leg runs to y 48, two units
  // below the body's top at 46, and the body painted after it hides the join, while the left end
  // stops at 29.5 and leaves the lock open. The badge matrix maps centre 20 to 91 + 17 = 108
  // across and 94 + 17 = 111 down, over the body's lower right corner.
  return (
    <Svg width="100%" height="100%" viewBox="0 0 140 139" fill="none">
      <G clipPath="url(#SvgGuestSetPassword_svg__a)">
        <Circle cx="70" cy="70" r="70" fill="#AEE5EB" opacity=".25" />
        <Circle cx="70" cy="70" r="51" fill="#7AD3DE" opacity=".35" />
        <G transform="translate(29 10)">
          <Path stroke="#1FB5C7" strokeLinecap="round" strokeWidth="12" d="M65.6 48V29.5a25 25 0 0 0-50 0" />
          <Rect width="81" height="58" y="46" fill="#F7C94A" rx="4.642" />
          <G fill="#3C4472">
            <Path d="M40.5 55.5a6.55 6.55 0 0 1 6.55 6.55c0 1.41-.11 3.8-1.45 6.92a26 26 0 0 1-3.51 5.75 25 25 0 0 1 3.5 5.74 17 17 0 0 1 1.46 6.91 6.55 6.55 0 1 1-13.1 0c0-1.4.11-3.8 1.45-6.91a26 26 0 0 1 3.51-5.75 25 25 0 0 1-3.5-5.74 17 17 0 0 1-1.46-6.92 6.55 6.55 0 0 1 6.55-6.55m-2.9 3.65a4 4 0 0 0-1.2 2.9c0 3.68 1.4 7.15 4.1 10.7 2.7-3.55 4.1-7.02 4.1-10.7a4.1 4.1 0 0 0-7-2.9m5.8 31.12a4 4 0 0 0 1.2-2.9c0-3.67-1.4-7.14-4.1-10.7-2.7 3.56-4.1 7.03-4.1 10.7a4.1 4.1 0 0 0 7 2.9" />
            <Path d="M21 74.7c0-3.6 2.93-6.55 6.55-6.55 2.25 0 4.1.28 6.2.93.64.22 1 .9.8 1.54-.21.66-.9 1.02-1.56.8-1.83-.58-3.4-.81-5.44-.81a4.1 4.1 0 0 0 0 8.2c2.04 0 3.61-.22 5.44-.81.66-.21 1.35.15 1.56.8.2.64-.16 1.33-.8 1.54-2.1.66-3.95.92-6.2.92A6.55 6.55 0 0 1 21 74.71m39 0a6.55 6.55 0 0 1-6.55 6.56c-2.25 0-4.1-.26-6.2-.92A1.23 1.23 0 1 1 48 78c1.84.59 3.41.8 5.45.8a4.1 4.1 0 0 0 0-8.2c-2.04 0-3.61.24-5.44.83a1.23 1.23 0 0 1-1.56-.8c-.2-.64.16-1.33.8-1.55 2.1-.65 3.95-.93 6.2-.93A6.56 6.56 0 0 1 60 74.71" />
          </G>
        </G>
        <G transform="matrix(.85 0 0 .85 91 94)">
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
        <ClipPath id="SvgGuestSetPassword_svg__a">
          <Path fill="#fff" d="M0 0h140v139H0z" />
        </ClipPath>
      </Defs>
    </Svg>
  );
}

export default function SvgGuestSetPassword(props: SizedIllustrationProps) {
  return <Image Source={GuestSetPasswordSvg} containerStyle={sizeDrivenBox(140, 139, props)} />;
}
