// Made from svg/SvgMaestroCard.svg by scripts/artwork: change the drawing there.
import {G, Path, Rect, Svg} from 'react-native-svg';
import {type IllustrationProps, Image, widthDrivenBox} from '../../components/Image';

function MaestroCardSvg() {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 24 14" fill="none">
      <Rect width="24" height="14" x="0" y="0" fill="#DEDEDE" rx="2.1" />
      <G fill="#fff">
        <Path d="M12 3.15c.71 0 1.3.58 1.3 1.3 0 .27-.03.74-.3 1.36q-.25.59-.69 1.14a5 5 0 0 1 .7 1.13c.26.61.28 1.08.28 1.36a1.3 1.3 0 1 1-2.58 0c0-.28.02-.75.28-1.36q.25-.59.7-1.14a5 5 0 0 1-.7-1.13 3 3 0 0 1-.28-1.37c0-.71.57-1.29 1.29-1.29m-.57.72a.8.8 0 0 0-.24.57q0 1.08.81 2.12.8-1.04.8-2.12a.81.81 0 0 0-1.37-.57m1.14 6.15a.8.8 0 0 0 .24-.58q0-1.06-.81-2.11-.8 1.04-.8 2.11a.81.81 0 0 0 1.37.58" />
        <Path d="M8.15 6.94c0-.71.58-1.3 1.3-1.3.44 0 .8.06 1.22.2.12.03.2.17.16.3a.24.24 0 0 1-.31.15 3 3 0 0 0-1.08-.16.81.81 0 0 0 0 1.62c.4 0 .72-.04 1.08-.16.13-.04.26.03.3.16a.25.25 0 0 1-.15.3c-.42.13-.78.19-1.23.19a1.3 1.3 0 0 1-1.29-1.3m7.7 0c0 .72-.58 1.3-1.3 1.3-.44 0-.8-.06-1.22-.19a.25.25 0 0 1-.16-.3q.1-.2.31-.16c.36.12.67.16 1.08.16a.81.81 0 0 0 0-1.62c-.4 0-.72.05-1.08.16a.24.24 0 0 1-.3-.15.25.25 0 0 1 .15-.3c.42-.14.78-.2 1.23-.2.71 0 1.29.59 1.29 1.3" />
      </G>
    </Svg>
  );
}

export default function SvgMaestroCard(props: IllustrationProps) {
  return <Image Source={MaestroCardSvg} containerStyle={widthDrivenBox(24, 14, props)} />;
}
