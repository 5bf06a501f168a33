// Made from svg/SvgExpressCheckout.svg by scripts/artwork: change the drawing there.
import {G, Path, Rect, Svg} from 'react-native-svg';
import {Image, type SizedIllustrationProps, sizeDrivenBox} from '../../components/Image';

function ExpressCheckoutSvg() {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 80 80" fill="none">
      <Rect width="80" height="80" x="0" y="0" fill="#DEF4F7" rx="40" />
      <G fill="#fff">
        <Path d="M40 18a7.4 7.4 0 0 1 7.4 7.4c0 1.58-.13 4.28-1.65 7.8a29 29 0 0 1-3.96 6.49 29 29 0 0 1 3.96 6.47 19 19 0 0 1 1.64 7.8 7.4 7.4 0 1 1-14.78 0c0-1.6.12-4.3 1.64-7.8a29 29 0 0 1 3.96-6.5 29 29 0 0 1-3.96-6.46 19 19 0 0 1-1.64-7.8A7.4 7.4 0 0 1 40 18m-3.27 4.12a4.6 4.6 0 0 0-1.35 3.27c0 4.15 1.57 8.07 4.62 12.08 3.05-4.01 4.62-7.93 4.62-12.08a4.63 4.63 0 0 0-7.9-3.27m6.54 35.11a4.6 4.6 0 0 0 1.35-3.27c0-4.14-1.57-8.06-4.62-12.07-3.05 4-4.62 7.93-4.62 12.07a4.63 4.63 0 0 0 7.9 3.27" />
        <Path d="M18 39.67a7.4 7.4 0 0 1 7.4-7.4c2.53 0 4.62.32 6.98 1.06a1.4 1.4 0 0 1 .9 1.73 1.4 1.4 0 0 1-1.75.91 19 19 0 0 0-6.14-.92 4.63 4.63 0 0 0 0 9.24c2.3 0 4.07-.24 6.14-.9.74-.25 1.52.16 1.76.9a1.4 1.4 0 0 1-.9 1.74 22 22 0 0 1-7 1.03 7.4 7.4 0 0 1-7.39-7.4m44 0a7.4 7.4 0 0 1-7.4 7.4c-2.53 0-4.62-.3-6.98-1.04a1.4 1.4 0 0 1-.9-1.74 1.4 1.4 0 0 1 1.75-.9c2.07.66 3.84.9 6.14.9a4.63 4.63 0 0 0 0-9.24c-2.3 0-4.07.25-6.14.92a1.4 1.4 0 0 1-1.76-.9 1.4 1.4 0 0 1 .9-1.74 22 22 0 0 1 7-1.06 7.4 7.4 0 0 1 7.39 7.4" />
      </G>
    </Svg>
  );
}

export default function SvgExpressCheckout(props: SizedIllustrationProps) {
  return <Image Source={ExpressCheckoutSvg} containerStyle={sizeDrivenBox(80, 80, props)} />;
}
