// Made from svg/SvgNhsServices.svg by scripts/artwork: change the drawing there.
import {G, Path, Rect, Svg} from 'react-native-svg';
import {Image, type SizedIllustrationProps, sizeDrivenBox} from '../../components/Image';

/**
 * Draws a white four-lobed mark on a wide blue panel, with no lettering. Image gets the drawing as
 * its Source, and sizeDrivenBox turns the caller's props and the 123 by 32 artwork size into the
 * container style.
 */
function NhsServicesSvg() {
  // The panel is painted first so the mark lies on top. The mark is centred on x 61.5, half of
  // 123, with side lobes from 52.7 to 70.3; a different panel width calls for moving it by half
  // the difference.
  return (
    <Svg width="100%" height="100%" viewBox="0 0 123 32" fill="none">
      <Rect width="123" height="32" x="0" y="0" fill="#005EB8" rx="4.8" />
      <G fill="#fff">
        <Path d="M61.5 7.2a2.96 2.96 0 0 1 2.96 2.96c0 .63-.05 1.71-.66 3.12q-.57 1.33-1.58 2.6 1 1.25 1.58 2.58c.6 1.4.66 2.49.66 3.12a2.96 2.96 0 1 1-5.92 0c0-.63.05-1.71.66-3.12.38-.9.91-1.74 1.58-2.6q-1-1.25-1.58-2.58a8 8 0 0 1-.66-3.12A2.96 2.96 0 0 1 61.5 7.2m-1.3 1.65c-.36.35-.55.82-.55 1.3 0 1.66.63 3.23 1.85 4.84a8 8 0 0 0 1.85-4.83 1.85 1.85 0 0 0-3.16-1.31m2.6 14.04c.36-.35.55-.82.55-1.3 0-1.66-.63-3.23-1.85-4.84a8 8 0 0 0-1.85 4.83 1.85 1.85 0 0 0 3.16 1.31" />
        <Path d="M52.7 15.87a2.96 2.96 0 0 1 2.96-2.96c1.01 0 1.85.12 2.8.42.28.1.44.4.36.7-.1.3-.41.45-.7.36a8 8 0 0 0-2.46-.37 1.85 1.85 0 0 0 0 3.7c.91 0 1.62-.1 2.45-.37.3-.1.6.07.7.37.1.28-.07.6-.36.7-.94.29-1.78.4-2.8.4a2.96 2.96 0 0 1-2.95-2.95m17.6 0a2.96 2.96 0 0 1-2.96 2.95 9 9 0 0 1-2.8-.4.56.56 0 0 1-.36-.7c.1-.3.41-.46.7-.37.84.27 1.55.37 2.46.37a1.85 1.85 0 0 0 0-3.7c-.91 0-1.62.1-2.45.37-.3.1-.6-.07-.7-.36a.56.56 0 0 1 .36-.7c.94-.3 1.78-.42 2.8-.42a2.96 2.96 0 0 1 2.95 2.96" />
      </G>
    </Svg>
  );
}

export default function SvgNhsServices(props: SizedIllustrationProps) {
  return <Image Source={NhsServicesSvg} containerStyle={sizeDrivenBox(123, 32, props)} />;
}
