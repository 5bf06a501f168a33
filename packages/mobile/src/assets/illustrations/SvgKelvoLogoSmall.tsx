// Made from svg/SvgKelvoLogoSmall.svg by scripts/artwork: change the drawing there.
import {G, Path, Svg} from 'react-native-svg';
import {type IllustrationProps, Image, widthDrivenBox} from '../../components/Image';

/**
 * Draws the small teal four-lobed mark and gives it a fixed test ID. The ID is exported so that a
 * test can look the mark up by the same string that is passed to Image, along with the drawing and
 * the container style from widthDrivenBox.
 */
export const KelvoLogoSmallTestID = 'kelvo-logo-sml';

function KelvoLogoSmallSvg() {
  // The group sets the colour once for both paths, the vertical pair of lobes and the horizontal
  // pair. The artwork is a square of 24, nearly filled from edge to edge: the side lobes run from
  // x 0 to 23.8.
  return (
    <Svg width="100%" height="100%" viewBox="0 0 24 24" fill="none">
      <G fill="#46C1D1">
        <Path d="M11.9.35a4 4 0 0 1 4 4c0 .86-.07 2.32-.89 4.22a16 16 0 0 1-2.14 3.51 16 16 0 0 1 2.14 3.5c.82 1.9.89 3.36.89 4.22a4 4 0 1 1-8 0c0-.86.07-2.32.89-4.22a16 16 0 0 1 2.14-3.51 16 16 0 0 1-2.14-3.5c-.82-1.9-.89-3.36-.89-4.22a4 4 0 0 1 4-4m-1.77 2.23a2.5 2.5 0 0 0-.73 1.77c0 2.24.85 4.36 2.5 6.53 1.65-2.17 2.5-4.29 2.5-6.53a2.5 2.5 0 0 0-4.27-1.77m3.54 18.99a2.5 2.5 0 0 0 .73-1.77c0-2.24-.85-4.36-2.5-6.53-1.65 2.17-2.5 4.29-2.5 6.53a2.5 2.5 0 0 0 4.27 1.77" />
        <Path d="M0 12.07a4 4 0 0 1 4-4c1.37 0 2.5.17 3.78.57.39.13.61.55.49.94a.75.75 0 0 1-.95.49c-1.12-.36-2.08-.5-3.32-.5a2.5 2.5 0 0 0 0 5c1.24 0 2.2-.13 3.32-.49.4-.13.82.09.95.49.12.39-.1.81-.49.94-1.28.4-2.41.56-3.78.56a4 4 0 0 1-4-4m23.8 0a4 4 0 0 1-4 4c-1.37 0-2.5-.16-3.78-.56a.76.76 0 0 1-.49-.94c.13-.4.55-.62.95-.49 1.12.36 2.08.49 3.32.49a2.5 2.5 0 0 0 0-5c-1.24 0-2.2.14-3.32.5a.75.75 0 0 1-.95-.49.76.76 0 0 1 .49-.94c1.28-.4 2.41-.57 3.78-.57a4 4 0 0 1 4 4" />
      </G>
    </Svg>
  );
}

export default function SvgKelvoLogoSmall(props: IllustrationProps) {
  // The test ID goes to Image, not to the Svg inside it.
  return (
    <Image Source={KelvoLogoSmallSvg} containerStyle={widthDrivenBox(24, 24, props)} testID={KelvoLogoSmallTestID} />
  );
}
