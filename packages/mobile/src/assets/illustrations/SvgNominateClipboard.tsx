// Made from svg/SvgNominateClipboard.svg by scripts/artwork: change the drawing there.
import {G, Path, Rect, Svg} from 'react-native-svg';
import {type IllustrationProps, Image, widthDrivenBox} from '../../components/Image';

function NominateClipboardSvg() {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 119 119" fill="none">
      <Rect width="119" height="119" x="0" y="0" fill="#7AD3DE" rx="59.5" />
      <G fill="#fff">
        <Path d="M59.5 26.77a11 11 0 0 1 11 11c0 2.37-.2 6.38-2.45 11.6a43 43 0 0 1-5.89 9.66c2.5 3.16 4.46 6.3 5.89 9.62a28 28 0 0 1 2.45 11.6 11 11 0 1 1-22 0c0-2.36.19-6.37 2.44-11.6A43 43 0 0 1 56.83 59a43 43 0 0 1-5.89-9.62 28 28 0 0 1-2.44-11.61 11 11 0 0 1 11-11m-4.87 6.13c-1.3 1.3-2.01 3.06-2.01 4.87 0 6.16 2.34 11.99 6.88 17.96 4.53-5.97 6.87-11.8 6.87-17.96 0-1.82-.72-3.58-2-4.87a6.9 6.9 0 0 0-9.74 0m9.73 52.23c1.3-1.3 2.01-3.06 2.01-4.87 0-6.16-2.34-12-6.87-17.96-4.54 5.97-6.88 11.8-6.88 17.96 0 1.81.72 3.57 2 4.86a6.9 6.9 0 0 0 9.74 0" />
        <Path d="M26.77 59c0-6.05 4.92-11 11-11 3.77 0 6.87.47 10.4 1.57a2.1 2.1 0 0 1 1.34 2.58 2.07 2.07 0 0 1-2.61 1.35 28 28 0 0 0-9.13-1.37 6.89 6.89 0 0 0-4.87 11.74c1.3 1.29 3.06 2 4.87 2 3.41 0 6.05-.35 9.13-1.34 1.1-.36 2.26.25 2.61 1.34a2.1 2.1 0 0 1-1.34 2.59A33 33 0 0 1 37.77 70a11 11 0 0 1-11-11m65.45 0a11 11 0 0 1-11 11c-3.77 0-6.87-.44-10.4-1.54a2.1 2.1 0 0 1-1.34-2.58 2.07 2.07 0 0 1 2.61-1.35c3.08.99 5.72 1.34 9.13 1.34 1.81 0 3.58-.71 4.87-2a6.89 6.89 0 0 0-4.87-11.74c-3.41 0-6.05.38-9.13 1.37a2.07 2.07 0 0 1-2.61-1.35 2.1 2.1 0 0 1 1.34-2.58A33 33 0 0 1 81.23 48c6.08 0 11 4.95 11 11" />
      </G>
    </Svg>
  );
}

export default function SvgNominateClipboard(props: IllustrationProps) {
  return <Image Source={NominateClipboardSvg} containerStyle={widthDrivenBox(119, 119, props)} />;
}
