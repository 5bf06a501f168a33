// Made from svg/SvgGooglePlayPayment.svg by scripts/artwork: change the drawing there.
import {G, Path, Rect, Svg} from 'react-native-svg';
import {type IllustrationProps, Image, widthDrivenBox} from '../../components/Image';

/**
 * Draws a white rounded panel with a teal four-lobed mark in the middle and no lettering. Image
 * receives the drawing as a component and gets its container style from widthDrivenBox, which is
 * given the caller's props.
 */
function GooglePlayPaymentSvg() {
  // The mark is centred on x 72, half of the 144 width. Its upper and lower lobes are hollow
  // because their inner loops run against the direction of the outer contour, which the default
  // nonzero fill rule leaves unpainted; reversing an inner loop would fill it.
  return (
    <Svg width="100%" height="100%" viewBox="0 0 144 55" fill="none">
      <Rect width="144" height="55" x="0" y="0" fill="#fff" rx="8.2" />
      <G fill="#1FB5C7">
        <Path d="M72 12.37c2.81 0 5.09 2.28 5.09 5.08 0 1.1-.09 2.95-1.13 5.37a20 20 0 0 1-2.72 4.46 20 20 0 0 1 2.72 4.45 13 13 0 0 1 1.13 5.36 5.08 5.08 0 1 1-10.17 0c0-1.1.09-2.95 1.13-5.36a20 20 0 0 1 2.72-4.46 20 20 0 0 1-2.72-4.45 13 13 0 0 1-1.13-5.37c0-2.8 2.28-5.08 5.08-5.08m-2.24 2.83c-.6.6-.93 1.42-.93 2.25 0 2.85 1.08 5.55 3.17 8.3 2.1-2.75 3.18-5.45 3.18-8.3a3.18 3.18 0 0 0-5.42-2.25m4.5 24.14c.6-.6.92-1.41.92-2.25 0-2.85-1.08-5.54-3.18-8.3-2.1 2.76-3.17 5.45-3.17 8.3a3.18 3.18 0 0 0 5.42 2.25" />
        <Path d="M56.88 27.27a5.1 5.1 0 0 1 5.08-5.09c1.75 0 3.18.22 4.8.73.5.16.78.7.63 1.2s-.7.78-1.2.61a13 13 0 0 0-4.23-.63 3.18 3.18 0 0 0 0 6.36c1.58 0 2.8-.17 4.22-.63a.96.96 0 0 1 1.21.62.97.97 0 0 1-.62 1.2c-1.63.5-3.06.71-4.8.71a5.1 5.1 0 0 1-5.09-5.08m30.25 0c0 2.8-2.28 5.08-5.08 5.08-1.75 0-3.18-.2-4.8-.71a.97.97 0 0 1-.63-1.2c.16-.5.7-.78 1.2-.62 1.43.46 2.65.62 4.23.62.83 0 1.65-.33 2.25-.92a3.18 3.18 0 0 0-2.25-5.43c-1.58 0-2.8.18-4.22.63a.96.96 0 0 1-1.21-.62.97.97 0 0 1 .62-1.2c1.63-.5 3.06-.72 4.8-.72a5.1 5.1 0 0 1 5.09 5.09" />
      </G>
    </Svg>
  );
}

export default function SvgGooglePlayPayment(props: IllustrationProps) {
  return <Image Source={GooglePlayPaymentSvg} containerStyle={widthDrivenBox(144, 55, props)} />;
}
