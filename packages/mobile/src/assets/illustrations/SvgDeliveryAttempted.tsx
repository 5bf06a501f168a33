// Made from svg/SvgDeliveryAttempted.svg by scripts/artwork: change the drawing there.
import {Circle, G, Path, Svg} from 'react-native-svg';
import {Image, type SizedIllustrationProps, sizeDrivenBox} from '../../components/Image';

function DeliveryAttemptedSvg() {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 160 153" fill="none">
      <G transform="matrix(-1 0 0 1 154.8 0)">
        <Circle cx="76.5" cy="76.5" r="76.5" fill="#AEE5EB" opacity=".15" />
        <Circle cx="76.5" cy="76.5" r="56" fill="#7AD3DE" opacity=".25" />
      </G>
      <Path stroke="#E89899" strokeLinecap="round" strokeWidth="3.6" d="M145 102h-9m1 16h-14m-16-89H96M33 42.5h-9" />
      <Path stroke="#E55251" strokeLinecap="round" strokeWidth="3.6" d="M130 110h-6M89 21h-7M45 33H33" />
      <Path stroke="#2F345F" strokeLinecap="round" strokeWidth="2.8" d="M152 50h-25m16 9h-16m10 9h-10" />
      <Path
        fill="#fff"
        d="M46.26 60.9H26.8a8.4 8.4 0 0 0-7.16 4l-8.31 13.47-4.85 2.31a5.8 5.8 0 0 0-3.36 5.27v11.79a2.1 2.1 0 0 0 2.1 2.1h41.05z"
      />
      <Path fill="#F1F8FC" d="M39.42 67.74H27.84a3.7 3.7 0 0 0-3.16 1.79l-6.1 10.31h20.84z" />
      <Path
        fill="#fff"
        d="M114.68 47.21H49.42a3.16 3.16 0 0 0-3.16 3.16v49.47h68.42a3.16 3.16 0 0 0 3.16-3.16V50.37a3.16 3.16 0 0 0-3.16-3.16"
      />
      <Path fill="#E89899" d="M117.84 90.37H46.26v9.47h68.42a3.16 3.16 0 0 0 3.16-3.16z" />
      <Path fill="none" d="M46.26 90.37H3.11v7.37a2.1 2.1 0 0 0 2.1 2.1h41.05z" />
      <Path fill="#E55251" d="M12.58 91.95H3.1v5.79a2.1 2.1 0 0 0 2.1 2.1h7.37z" opacity="1" />
      <G
        stroke="#2F345F"
        strokeLinecap="round"
        strokeLinejoin="round"
        strokeWidth="2.6"
        transform="matrix(-1.05263 0 0 1.05263 121 43)"
      >
        <Path d="M71 17h18.5a8 8 0 0 1 6.8 3.8l7.9 12.8 4.6 2.2a5.5 5.5 0 0 1 3.2 5V52a2 2 0 0 1-2 2H71z" />
        <Path strokeWidth="2" d="M77.5 23.5h11a3.5 3.5 0 0 1 3 1.7l5.8 9.8H77.5zM78 41.5h5" />
        <Path stroke="#2F345F" d="M6 4h62a3 3 0 0 1 3 3v47H6a3 3 0 0 1-3-3V7a3 3 0 0 1 3-3" />
        <Circle cx="23" cy="56.5" r="11" fill="#989EB5" />
        <Circle cx="88" cy="56.5" r="11" fill="#989EB5" />
        <Circle cx="23" cy="56.5" r="4.5" fill="#DEF4F7" strokeWidth="2" />
        <Circle cx="88" cy="56.5" r="4.5" fill="#DEF4F7" strokeWidth="2" />
      </G>
      <G fill="#1FB5C7">
        <Path d="M82 51.5a5.54 5.54 0 0 0-5.55 5.55c0 1.19.1 3.21 1.24 5.85.72 1.68 1.7 3.26 2.97 4.86a22 22 0 0 0-2.97 4.86 14 14 0 0 0-1.24 5.85 5.54 5.54 0 1 0 11.1 0c0-1.2-.1-3.22-1.24-5.85a22 22 0 0 0-2.97-4.87 22 22 0 0 0 2.97-4.85 14 14 0 0 0 1.24-5.85A5.54 5.54 0 0 0 82 51.5m2.45 3.1a3.5 3.5 0 0 1 1.02 2.45c0 3.1-1.18 6.04-3.47 9.05-2.29-3-3.47-5.95-3.47-9.05a3.47 3.47 0 0 1 5.92-2.46m-4.9 26.32a3.5 3.5 0 0 1-1.02-2.45c0-3.1 1.18-6.05 3.47-9.06 2.29 3.01 3.47 5.95 3.47 9.06a3.47 3.47 0 0 1-5.92 2.45" />
        <Path d="M98.5 67.75a5.55 5.55 0 0 0-5.55-5.55c-1.9 0-3.46.24-5.24.8-.54.17-.84.76-.68 1.3.18.55.77.86 1.32.68 1.55-.5 2.88-.7 4.6-.7a3.47 3.47 0 0 1 0 6.93c-1.72 0-3.05-.17-4.6-.67a1.04 1.04 0 0 0-1.32.68c-.16.54.14 1.12.68 1.3 1.78.55 3.34.78 5.24.78a5.54 5.54 0 0 0 5.55-5.55m-33 0a5.54 5.54 0 0 0 5.55 5.55c1.9 0 3.46-.23 5.24-.78.54-.18.84-.76.68-1.3a1.04 1.04 0 0 0-1.32-.68c-1.55.5-2.88.68-4.6.68a3.47 3.47 0 0 1 0-6.93c1.72 0 3.05.19 4.6.69.55.18 1.14-.13 1.32-.68a1.06 1.06 0 0 0-.68-1.3 17 17 0 0 0-5.24-.8 5.55 5.55 0 0 0-5.55 5.55" />
      </G>
    </Svg>
  );
}

export default function SvgDeliveryAttempted(props: SizedIllustrationProps) {
  return <Image Source={DeliveryAttemptedSvg} containerStyle={sizeDrivenBox(160, 153, props)} />;
}
