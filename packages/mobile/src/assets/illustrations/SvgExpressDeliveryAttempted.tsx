// Made from svg/SvgExpressDeliveryAttempted.svg by scripts/artwork: change the drawing there.
import {G, Path, Rect, Svg} from 'react-native-svg';
import {Image, type SizedIllustrationProps, sizeDrivenBox} from '../../components/Image';

function ExpressDeliveryAttemptedSvg() {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 167 153" fill="none">
      <Rect width="167" height="153" x="0" y="0" fill="#DEF4F7" rx="76.5" />
      <G fill="#fff">
        <Path d="M83.5 34.42c7.8 0 14.14 6.33 14.14 14.14 0 3.04-.25 8.2-3.15 14.92a56 56 0 0 1-7.57 12.41 55 55 0 0 1 7.57 12.38 36 36 0 0 1 3.15 14.92 14.14 14.14 0 1 1-28.29 0c0-3.04.25-8.2 3.15-14.92a56 56 0 0 1 7.57-12.41 55 55 0 0 1-7.57-12.38 36 36 0 0 1-3.15-14.92c0-7.81 6.33-14.14 14.15-14.14m-6.26 7.88a8.9 8.9 0 0 0-2.58 6.26c0 7.92 3 15.42 8.84 23.1 5.83-7.68 8.83-15.18 8.83-23.1 0-2.33-.91-4.6-2.58-6.26a8.9 8.9 0 0 0-12.51 0m12.51 67.15a8.9 8.9 0 0 0 2.58-6.26c0-7.92-3-15.42-8.83-23.09-5.84 7.67-8.84 15.17-8.84 23.09 0 2.33.92 4.6 2.58 6.26a8.9 8.9 0 0 0 12.51 0" />
        <Path d="M41.42 75.86c0-7.78 6.33-14.14 14.14-14.14 4.85 0 8.84.6 13.37 2.01a2.7 2.7 0 0 1 1.73 3.32 2.66 2.66 0 0 1-3.36 1.74 36 36 0 0 0-11.74-1.77 8.86 8.86 0 0 0-6.26 15.1 8.9 8.9 0 0 0 6.26 2.58c4.39 0 7.78-.46 11.74-1.73 1.42-.46 2.9.31 3.36 1.73a2.7 2.7 0 0 1-1.73 3.32A42 42 0 0 1 55.56 90a14.14 14.14 0 0 1-14.14-14.14m84.15 0c0 7.81-6.33 14.14-14.14 14.14-4.85 0-8.84-.56-13.37-1.98a2.7 2.7 0 0 1-1.73-3.32 2.66 2.66 0 0 1 3.36-1.73 36 36 0 0 0 11.74 1.73c2.33 0 4.6-.92 6.26-2.58a8.86 8.86 0 0 0-6.26-15.1c-4.39 0-7.78.5-11.74 1.77a2.66 2.66 0 0 1-3.36-1.74 2.7 2.7 0 0 1 1.73-3.32 42 42 0 0 1 13.37-2.01c7.81 0 14.14 6.36 14.14 14.14" />
      </G>
    </Svg>
  );
}

export default function SvgExpressDeliveryAttempted(props: SizedIllustrationProps) {
  return <Image Source={ExpressDeliveryAttemptedSvg} containerStyle={sizeDrivenBox(167, 153, props)} />;
}
