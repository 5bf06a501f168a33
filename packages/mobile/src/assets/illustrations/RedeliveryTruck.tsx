// Made from svg/RedeliveryTruck.svg by scripts/artwork: change the drawing there.
import {Circle, G, Path, Svg} from 'react-native-svg';
import {type IllustrationProps, Image, widthDrivenBox} from '../../components/Image';

function RedeliveryTruckSvg() {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 67 49" fill="none">
      <Path
        fill="#fff"
        d="M41.73 12.8H52.6a4.7 4.7 0 0 1 4 2.22l4.64 7.53 2.7 1.29a3.2 3.2 0 0 1 1.88 2.94v6.58a1.2 1.2 0 0 1-1.17 1.18H41.73z"
      />
      <Path fill="#F1F8FC" d="M45.55 16.61H52a2 2 0 0 1 1.77 1l3.4 5.76H45.56z" />
      <Path
        fill="#fff"
        d="M3.53 5.15h36.43a1.76 1.76 0 0 1 1.77 1.76v27.63H3.53a1.76 1.76 0 0 1-1.77-1.77V6.91a1.76 1.76 0 0 1 1.77-1.76"
      />
      <Path
        fill="#F0D6E4"
        d="M1.76 29.25h39.97v5.29H3.53a1.76 1.76 0 0 1-1.77-1.77zM41.73 29.25h24.1v4.11a1.2 1.2 0 0 1-1.18 1.18H41.73z"
      />
      <Path fill="none" d="M60.54 30.13h5.28v3.23a1.2 1.2 0 0 1-1.17 1.18h-4.11z" opacity=".45" />
      <G
        stroke="#303558"
        strokeLinecap="round"
        strokeLinejoin="round"
        strokeWidth="2.6"
        transform="translate(0 2.8) scale(.58772)"
      >
        <Path d="M71 17h18.5a8 8 0 0 1 6.8 3.8l7.9 12.8 4.6 2.2a5.5 5.5 0 0 1 3.2 5V52a2 2 0 0 1-2 2H71z" />
        <Path strokeWidth="2" d="M77.5 23.5h11a3.5 3.5 0 0 1 3 1.7l5.8 9.8H77.5zM78 41.5h5" />
        <Path stroke="#253746" d="M6 4h62a3 3 0 0 1 3 3v47H6a3 3 0 0 1-3-3V7a3 3 0 0 1 3-3" />
        <Circle cx="23" cy="56.5" r="11" fill="#979AAE" />
        <Circle cx="88" cy="56.5" r="11" fill="#979AAE" />
        <Circle cx="23" cy="56.5" r="4.5" fill="#E1F0F2" strokeWidth="2" />
        <Circle cx="88" cy="56.5" r="4.5" fill="#E1F0F2" strokeWidth="2" />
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
