// Made from svg/RedeliveryTruck.svg by scripts/artwork: change the drawing there.
import {Circle, G, Path, Rect, Svg} from 'react-native-svg';
import {type IllustrationProps, Image, widthDrivenBox} from '../../components/Image';

function RedeliveryTruckSvg() {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 67 49" fill="none">
      <G transform="translate(0 2.8) scale(.58772)">
        <Path fill="#fff" d="M71 17h18.5a8 8 0 0 1 6.8 3.8l7.9 12.8 4.6 2.2a5.5 5.5 0 0 1 3.2 5V54H71z" />
        <Path fill="#F1F8FC" d="M77.5 23.5h11a3.5 3.5 0 0 1 3 1.7l5.8 9.8H77.5z" />
        <Rect width="68" height="50" x="3" y="4" fill="#fff" rx="3" />
        <Path fill="#F0D6E4" d="M3 45h68v9H6a3 3 0 0 1-3-3zM71 45h41v9H71z" />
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
      <Path stroke="#1FB5C7" strokeLinecap="round" strokeWidth="2.4" d="M29.1 13.7a7.2 7.2 0 1 0 .4 6.3" />
      <Path
        fill="#1FB5C7"
        stroke="#1FB5C7"
        strokeLinejoin="round"
        strokeWidth="1"
        d="M30.9 9.3v5.9a.6.6 0 0 1-.6.6h-5.9z"
      />
    </Svg>
  );
}

export default function RedeliveryTruck(props: IllustrationProps) {
  return <Image Source={RedeliveryTruckSvg} containerStyle={widthDrivenBox(67, 49, props)} />;
}
