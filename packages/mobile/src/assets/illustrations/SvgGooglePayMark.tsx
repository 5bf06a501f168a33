// Made from svg/SvgGooglePayMark.svg by scripts/artwork: change the drawing there.
import {G, Path, Rect, Svg} from 'react-native-svg';
import {type IllustrationProps, Image, widthDrivenBox} from '../../components/Image';

/**
 * Draws a white pill with a grey border, a four-colour ring letter and dark lettering, shown
 * through Image in a container styled by widthDrivenBox.
 */
function GooglePayMarkSvg() {
  // The viewBox starts at (170.7, 170), not at zero, and the shapes use that origin. The border is
  // inset by half its stroke, 16.2 / 2 = 8.1, so its outer edge falls on the pill's edge: 178.8 -
  // 8.1 = 170.7.
  return (
    <Svg width="100%" height="100%" viewBox="170.7 170 752 400" fill="none">
      <Rect width="752" height="400" x="170.7" y="170" fill="#FFF" rx="200" />
      <Rect width="735.8" height="383.8" x="178.8" y="178.1" stroke="#3C4043" strokeWidth="16.2" rx="191.9" />
      <Path fill="#4285F4" d="M369 353.9h82.11a84 84 0 0 1-30.38 82.32l-20.93-26.81a50 50 0 0 0 15.54-23.31H369Z" />
      <Path fill="#34A853" d="M420.73 436.22a84 84 0 0 1-126.56-28.07l30.24-15.4a50.05 50.05 0 0 0 75.39 16.66Z" />
      <Path fill="#FABB05" d="M294.17 408.15a84 84 0 0 1 0-76.3l30.24 15.4a50 50 0 0 0 0 45.5Z" />
      <Path fill="#E94235" d="M294.17 331.85a84 84 0 0 1 134.26-21.28l-24.01 24.01a50.05 50.05 0 0 0-80.01 12.67Z" />
      <G fill="#3C4043">
        <Path d="M510 292h49a47 47 0 0 1 0 94h-25.5v56H510Zm23.5 22.5v49h25a24.5 24.5 0 0 0 0-49ZM659 343.5a49.5 49.5 0 0 1 0 99 49.5 49.5 0 0 1 0-99m0 22.5a27 27 0 0 0 0 54 27 27 0 0 0 0-54m26.5-21h23v97h-23ZM716 345h25.5l21.4 51 20.1-51h25l-57 144h-25l24.5-62Z" />
      </G>
    </Svg>
  );
}

export default function SvgGooglePayMark(props: IllustrationProps) {
  // Takes the viewBox's width and height, not its origin.
  return <Image Source={GooglePayMarkSvg} containerStyle={widthDrivenBox(752, 400, props)} />;
}
