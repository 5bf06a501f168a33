// Made from svg/SvgKelvoPrescribeLogo.svg by scripts/artwork: change the drawing there.
import {G, Path, Rect, Svg} from 'react-native-svg';
import {type IllustrationProps, Image, widthDrivenBox} from '../../components/Image';

/**
 * Draws a white four-lobed mark in the middle of a wide teal panel, without lettering. The
 * exported component passes the drawing to Image and lets widthDrivenBox build the container style
 * from the props and the 401 by 64 size.
 */
function KelvoPrescribeLogoSvg() {
  // The mark's centre line is x 200.5, half of 401, and its side lobes reach from 182.9 to 218.1,
  // so it takes up about 35 units of the width. Widening the panel means moving both paths to keep
  // them centred.
  return (
    <Svg width="100%" height="100%" viewBox="0 0 401 64" fill="none">
      <Rect width="401" height="64" x="0" y="0" fill="#46C1D1" rx="9.6" />
      <G fill="#fff">
        <Path d="M200.5 14.4a5.9 5.9 0 0 1 5.92 5.92c0 1.27-.1 3.43-1.32 6.24a23 23 0 0 1-3.17 5.19c1.35 1.7 2.4 3.39 3.17 5.18a15 15 0 0 1 1.32 6.24 5.91 5.91 0 1 1-11.84 0c0-1.28.1-3.43 1.32-6.24a23 23 0 0 1 3.17-5.2 23 23 0 0 1-3.17-5.17 15 15 0 0 1-1.32-6.24 5.9 5.9 0 0 1 5.92-5.92m-2.62 3.3a3.7 3.7 0 0 0-1.08 2.62c0 3.3 1.26 6.44 3.7 9.65 2.44-3.2 3.7-6.34 3.7-9.65a3.7 3.7 0 0 0-6.32-2.62m5.24 28.08a3.7 3.7 0 0 0 1.08-2.61c0-3.32-1.26-6.45-3.7-9.66-2.44 3.2-3.7 6.34-3.7 9.66a3.7 3.7 0 0 0 6.32 2.61" />
        <Path d="M182.9 31.73a5.9 5.9 0 0 1 5.92-5.91c2.02 0 3.7.25 5.59.84.57.2.9.81.72 1.4-.2.58-.81.9-1.4.72a15 15 0 0 0-4.91-.74 3.7 3.7 0 0 0 0 7.4c1.83 0 3.25-.2 4.9-.73.6-.2 1.22.13 1.41.72.18.58-.15 1.2-.72 1.4-1.9.58-3.57.82-5.6.82a5.9 5.9 0 0 1-5.91-5.92m35.2 0a5.9 5.9 0 0 1-5.92 5.92c-2.02 0-3.7-.24-5.59-.83-.57-.2-.9-.81-.72-1.39.2-.59.81-.92 1.4-.72 1.66.53 3.08.72 4.91.72a3.7 3.7 0 0 0 0-7.4c-1.83 0-3.25.21-4.9.75-.6.19-1.22-.14-1.41-.73-.18-.58.15-1.2.72-1.39 1.9-.6 3.57-.84 5.6-.84a5.9 5.9 0 0 1 5.91 5.91" />
      </G>
    </Svg>
  );
}

export default function SvgKelvoPrescribeLogo(props: IllustrationProps) {
  return <Image Source={KelvoPrescribeLogoSvg} containerStyle={widthDrivenBox(401, 64, props)} />;
}
