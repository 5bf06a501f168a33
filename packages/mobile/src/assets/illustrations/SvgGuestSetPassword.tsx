// Made from svg/SvgGuestSetPassword.svg by scripts/artwork: change the drawing there.
import {Circle, ClipPath, Defs, G, Path, Rect, Svg} from 'react-native-svg';
import {Image, type SizedIllustrationProps, sizeDrivenBox} from '../../components/Image';

function GuestSetPasswordSvg() {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 140 139" fill="none">
      <G clipPath="url(#SvgGuestSetPassword_svg__a)">
        <Circle cx="70" cy="70" r="70" fill="#AEE5EB" opacity=".25" />
        <Circle cx="70" cy="70" r="51" fill="#7AD3DE" opacity=".35" />
        <G transform="translate(29 10)">
          <Path stroke="#1FB5C7" strokeLinecap="round" strokeWidth="9" d="M64 48V32a22.5 22.5 0 0 0-45 0v4.5" />
          <Rect width="81" height="58" y="46" fill="#F7C94A" rx="4.642" />
          <G fill="#3C4472">
            <Path d="M41.5 56a6.4 6.4 0 0 1 6.39 6.39c0 1.37-.12 3.7-1.42 6.73a25 25 0 0 1-3.42 5.6 25 25 0 0 1 3.42 5.6 16 16 0 0 1 1.42 6.73 6.38 6.38 0 1 1-12.78 0c0-1.37.12-3.7 1.42-6.73a25 25 0 0 1 3.42-5.6 25 25 0 0 1-3.42-5.6 16 16 0 0 1-1.42-6.73A6.4 6.4 0 0 1 41.5 56m-2.83 3.56a4 4 0 0 0-1.16 2.83c0 3.57 1.36 6.96 3.99 10.42 2.63-3.46 4-6.85 4-10.42a4 4 0 0 0-6.83-2.83m5.66 30.32a4 4 0 0 0 1.16-2.83c0-3.57-1.36-6.96-3.99-10.42-2.63 3.46-4 6.85-4 10.42a4 4 0 0 0 6.83 2.83" />
            <Path d="M22.5 74.71a6.4 6.4 0 0 1 6.39-6.38c2.18 0 3.99.27 6.03.9.62.21.98.88.78 1.5-.2.65-.87 1-1.51.79-1.8-.58-3.32-.8-5.3-.8a4 4 0 0 0 0 7.98c1.98 0 3.5-.2 5.3-.78.64-.2 1.3.15 1.51.78s-.16 1.3-.78 1.5c-2.04.64-3.85.9-6.03.9a6.4 6.4 0 0 1-6.39-6.39m38 0a6.4 6.4 0 0 1-6.39 6.39c-2.18 0-3.99-.26-6.03-.9a1.2 1.2 0 1 1 .73-2.28c1.8.58 3.32.78 5.3.78a4 4 0 0 0 0-7.98c-1.98 0-3.5.22-5.3.8a1.2 1.2 0 0 1-1.51-.78c-.2-.63.16-1.3.78-1.5 2.04-.64 3.85-.91 6.03-.91a6.4 6.4 0 0 1 6.39 6.38" />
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
