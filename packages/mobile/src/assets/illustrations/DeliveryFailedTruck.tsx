// Made from svg/DeliveryFailedTruck.svg by scripts/artwork: change the drawing there.
import {Circle, G, Path, Rect, Svg} from 'react-native-svg';
import {type IllustrationProps, Image, widthDrivenBox} from '../../components/Image';

function DeliveryFailedTruckSvg() {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 67 49" fill="none">
      <G transform="translate(0 2.8) scale(.58772)">
        <Path fill="#fff" d="M71 17h18.5a8 8 0 0 1 6.8 3.8l7.9 12.8 4.6 2.2a5.5 5.5 0 0 1 3.2 5V54H71z" />
        <Path fill="#F1F8FC" d="M77.5 23.5h11a3.5 3.5 0 0 1 3 1.7l5.8 9.8H77.5z" />
        <Rect width="68" height="50" x="3" y="4" fill="#fff" rx="3" />
        <Path fill="#ED7F02" d="M3 45h68v9H6a3 3 0 0 1-3-3zM71 45h41v9H71z" />
        <Path fill="none" d="M103 46.5h9V54h-9z" opacity=".45" />
        <G stroke="#303558" strokeLinecap="round" strokeLinejoin="round" strokeWidth="2.6">
          <Path d="M71 17h18.5a8 8 0 0 1 6.8 3.8l7.9 12.8 4.6 2.2a5.5 5.5 0 0 1 3.2 5V54H71z" />
          <Path strokeWidth="2" d="M77.5 23.5h11a3.5 3.5 0 0 1 3 1.7l5.8 9.8H77.5zM78 41.5h5" />
          <Rect width="68" height="50" x="3" y="4" stroke="#253746" rx="3" />
          <Circle cx="23" cy="56.5" r="11" fill="#979AAE" />
          <Circle cx="88" cy="56.5" r="11" fill="#979AAE" />
          <Circle cx="23" cy="56.5" r="4.5" fill="#E1F0F2" strokeWidth="2" />
          <Circle cx="88" cy="56.5" r="4.5" fill="#E1F0F2" strokeWidth="2" />
        </G>
      </G>
      <Path
        fill="#E76F00"
        fillRule="evenodd"
        d="M21.2 8.7a1.9 1.9 0 0 1 3.3 0l7.2 12.7a1.9 1.9 0 0 1-1.7 2.9H15.6a1.9 1.9 0 0 1-1.7-2.9zm1.7 3.8a1.1 1.1 0 0 0-1.1 1.2l.3 4.4a.8.8 0 0 0 1.6 0l.3-4.4a1.1 1.1 0 0 0-1.1-1.2m0 7.5a1.15 1.15 0 1 0 0 2.3 1.15 1.15 0 0 0 0-2.3"
      />
    </Svg>
  );
}

export default function DeliveryFailedTruck(props: IllustrationProps) {
  return <Image Source={DeliveryFailedTruckSvg} containerStyle={widthDrivenBox(67, 49, props)} />;
}
