import {Dimensions} from 'react-native';
import {Path, Rect, Svg} from 'react-native-svg';
import {Image} from '../../components/Image';

/** One drawing unit is one layout unit, so the curve keeps its size and larger screens show more around it. */
function ModalBackgroundSvg() {
  const {width, height} = Dimensions.get('screen');
  return (
    <Svg width={width} height={height} viewBox={`0 0 ${width} ${height}`} fill="none">
      <Rect y="0.587891" width="375" height="812" fill="#DEF4F7" />
      <Path
        fill="#D3F0F4"
        d="M0-165.4V107.6C108 136 144 310 198 407C266 529.4 364.1 680.8 411.2 812.6V978.6H984V-165.4Z"
      />
    </Svg>
  );
}

export default function ModalBackground() {
  return <Image Source={ModalBackgroundSvg} style={{position: 'absolute'}} />;
}
