// Made from svg/SvgExpiredClock.svg by scripts/artwork: change the drawing there.
import {Circle, Path, Svg} from 'react-native-svg';
import {Image, type SizedIllustrationProps, sizeDrivenBox} from '../../components/Image';

function ExpiredClockSvg() {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 145 145" fill="none">
      <Circle cx="72.5" cy="72.5" r="72.5" fill="#AEE5EB" opacity=".15" />
      <Circle cx="72.5" cy="72.5" r="56.9" fill="#7AD3DE" opacity=".25" />
      <Circle cx="72.5" cy="72.5" r="49.2" fill="#2F345F" />
      <Circle cx="72.5" cy="72.5" r="46.6" fill="#FFD7E9" />
      <Circle cx="72.5" cy="72.5" r="40.6" fill="#2F345F" />
      <Circle cx="72.5" cy="72.5" r="38.25" fill="#fff" />
      <Path
        stroke="#2F345F"
        strokeLinecap="round"
        strokeWidth="2.4"
        d="M72.5 41v-3.7m15.7 7.9 1.9-3.2m9.7 14.8 3.2-1.9m1 17.6h3.7m-7.9 15.7 3.2 1.9m-14.8 9.7 1.9 3.2m-17.6 1v3.7m-15.7-7.9-1.9 3.2m-9.7-14.7L42 90.1m-1-17.6h-3.7m7.9-15.7L42 54.9m14.7-9.7L54.9 42"
      />
      <Path
        fill="#7AD3DE"
        d="M72.5 53.7a6.4 6.4 0 0 1 6.39 6.39c0 1.37-.12 3.7-1.42 6.73a25 25 0 0 1-3.42 5.6 25 25 0 0 1 3.42 5.6 16 16 0 0 1 1.42 6.73 6.38 6.38 0 1 1-12.78 0c0-1.37.12-3.7 1.42-6.73a25 25 0 0 1 3.42-5.6 25 25 0 0 1-3.42-5.6 16 16 0 0 1-1.42-6.73 6.4 6.4 0 0 1 6.39-6.39m-2.83 3.56a4 4 0 0 0-1.16 2.83c0 3.57 1.36 6.96 3.99 10.42 2.63-3.46 4-6.85 4-10.42a4 4 0 0 0-6.83-2.83m5.66 30.32a4 4 0 0 0 1.16-2.83c0-3.57-1.36-6.96-3.99-10.42-2.63 3.46-4 6.85-4 10.42a4 4 0 0 0 6.83 2.83"
      />
      <Path
        fill="#1FB5C7"
        d="M53.5 72.41a6.4 6.4 0 0 1 6.39-6.38c2.18 0 3.99.27 6.03.9.62.21.98.88.78 1.5-.2.65-.87 1-1.51.79-1.8-.58-3.32-.8-5.3-.8a4 4 0 0 0 0 7.98c1.98 0 3.5-.2 5.3-.78.64-.2 1.3.15 1.51.78s-.16 1.3-.78 1.5c-2.04.64-3.85.9-6.03.9a6.4 6.4 0 0 1-6.39-6.39m38 0a6.4 6.4 0 0 1-6.39 6.39c-2.18 0-3.99-.26-6.03-.9a1.2 1.2 0 1 1 .73-2.28c1.8.58 3.32.78 5.3.78a4 4 0 0 0 0-7.98c-1.98 0-3.5.22-5.3.8a1.2 1.2 0 0 1-1.51-.78c-.2-.63.16-1.3.78-1.5 2.04-.64 3.85-.91 6.03-.91a6.4 6.4 0 0 1 6.39 6.38"
      />
      <Path stroke="#2F345F" strokeLinecap="round" strokeWidth="3.2" d="M72.5 72.5v-27m0 27-10-17.3" />
      <Circle cx="72.5" cy="72.5" r="4" fill="#2F345F" />
    </Svg>
  );
}

export default function SvgExpiredClock(props: SizedIllustrationProps) {
  return <Image Source={ExpiredClockSvg} containerStyle={sizeDrivenBox(145, 145, props)} />;
}
