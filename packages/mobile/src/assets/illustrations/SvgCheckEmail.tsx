// Made from svg/SvgCheckEmail.svg by scripts/artwork: change the drawing there.
import {Circle, G, Path, Svg} from 'react-native-svg';
import {type IllustrationProps, Image, widthDrivenBox} from '../../components/Image';

function CheckEmailSvg() {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 156 156" fill="none">
      <Circle cx="77.3" cy="78.7" r="72.8" fill="#DEF4F7" />
      <Circle cx="77.3" cy="78.7" r="54.7" fill="#7BD3DE" opacity=".3" />
      <G transform="translate(4.5 5.9) scale(.818)">
        <Path fill="#F7CA49" d="M38.9 62.6h100.3v56.7a10.2 10.2 0 0 1-10.2 10.2H49.1a10.2 10.2 0 0 1-10.2-10.2Z" />
        <Path stroke="#1D1D1B" strokeWidth="1.5" d="m42.1 126.6 37.2-32.2" />
        <Path
          fill="#F7CA49"
          stroke="#1D1D1B"
          strokeLinecap="round"
          strokeLinejoin="round"
          strokeWidth="1.5"
          d="m38.9 62.6 44.7-35.5c3.2-2.5 7.7-2.5 10.9 0l44.7 35.5Z"
        />
        <Path stroke="#1D1D1B" strokeWidth="1.5" d="M136 126.6 98.8 94.4" />
        <Path
          fill="#F38E02"
          stroke="#1D1D1B"
          strokeLinejoin="round"
          strokeWidth="1.5"
          d="M38.9 62.6h100.3L94.9 98.2a9.2 9.2 0 0 1-11.7 0Z"
        />
        <Path
          fill="#fff"
          stroke="#1D1D1B"
          strokeLinejoin="round"
          strokeWidth="1.5"
          d="M59.6 42.5h58.9A3.5 3.5 0 0 1 122 46v30.4L94.9 98.2a9.2 9.2 0 0 1-11.7 0L56.1 76.4V46a3.5 3.5 0 0 1 3.5-3.5Z"
        />
        <Circle cx="89" cy="69.2" r="14.45" fill="#0A6A74" />
        <Path
          stroke="#fff"
          strokeLinecap="round"
          strokeLinejoin="round"
          strokeWidth="5"
          d="m82.3 69.9 4.7 4.7 9-10.2"
        />
        <Path
          stroke="#1D1D1B"
          strokeLinecap="round"
          strokeLinejoin="round"
          strokeWidth="1.5"
          d="M42.1 126.6a10.2 10.2 0 0 1-3.2-7.3V62.6"
        />
      </G>
    </Svg>
  );
}

export default function SvgCheckEmail(props: IllustrationProps) {
  return <Image Source={CheckEmailSvg} containerStyle={widthDrivenBox(156, 156, props)} />;
}
