// Made from svg/SvgClinicOnLaptop.svg by scripts/artwork: change the drawing there.
import {Circle, ClipPath, Defs, Ellipse, G, Path, Svg} from 'react-native-svg';
import {type IllustrationProps, Image, widthDrivenBox} from '../../components/Image';

function ClinicOnLaptopSvg() {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 300 200" fill="none">
      <G clipPath="url(#SvgClinicOnLaptop_svg__a)">
        <Path fill="#F1F8FC" d="M40 10h220v156H40z" />
        <Circle cx="112" cy="112" r="66" fill="#7AD3DE" opacity=".35" />
        <Path
          fill="#fff"
          stroke="#1D1D1B"
          strokeLinejoin="round"
          strokeWidth="1.5"
          d="M100 97c-2.8 1.5-6.3 3.4-10 5-4.5 1.9-9.2 1.7-13 4.5-3.1 2.3-5 5.2-7 8.5-3.7 6-4.1 12.1-6 19-2.1 7.8-3.9 14-5 22-.9 7.1-1 14.2-1 20h96c-.3-8.7-.7-19.3-2-30-1.3-10.1-.4-19.1-5-28-2-3.8-3.8-7.2-7-10-3.5-3.1-7.7-3.8-12-6-3.6-1.8-7.1-3.6-10-5Z"
        />
        <Path
          stroke="#1D1D1B"
          strokeLinecap="round"
          strokeWidth="1.3"
          d="M81 134c-1 4.6-2.2 10.2-3 16-1.2 9.3-1.1 18.5-1 26"
        />
        <Path fill="#E4C799" d="m99 98.5 3 11.5 8 8 8-8 2-11.5Z" />
        <Path
          fill="#1D1D1B"
          d="M108.56 41.72c2.7 2.16 7.02 2.7 10.26 1.08 5.4-2.16 8.1-8.1 5.94-13.5s-8.64-8.1-14.04-5.94-8.1 8.1-5.94 13.5Zm14.04 23.76c3.24 7.56.54 16.74-7.02 19.98l-4.86-15.66Z"
        />
        <G strokeLinecap="round" strokeLinejoin="round">
          <G stroke="#1D1D1B" strokeWidth="2.6">
            <Path
              fill="#E4C799"
              stroke="none"
              d="M117.2 73.04v19.44c0 4.32 1.62 8.1 5.4 10.8-2.7 5.4-7.56 8.64-12.96 8.64s-10.26-3.24-12.96-8.64c3.78-2.7 5.4-6.48 5.4-10.8v-9.72Z"
            />
            <Path
              strokeWidth="1.4040000000000001"
              d="M117.2 80.6v11.88q0 4.05 1.62 6.48m-16.74-11.34v4.86q0 4.05-1.62 6.48"
            />
            <Path
              fill="#E4C799"
              stroke="none"
              d="M120.44 54.68c-2.16-5.4-5.94-9.18-11.34-10.8s-10.8 0-14.58 4.32A16.5 16.5 0 0 0 90.74 59c.54 2.16.54 3.78.27 5.4-.27 2.16-1.08 3.78-1.35 5.94-.54 5.4 2.16 11.88 6.48 16.2s8.1 4.32 12.96 1.35c5.94-3.51 9.72-7.83 11.88-14.85Z"
            />
            <Path
              strokeWidth="1.4040000000000001"
              d="M90.74 57.92c.54 2.16.54 4.32.27 6.48s-1.08 3.78-1.35 5.94c-.54 5.4 2.16 11.88 6.48 16.2s8.1 4.32 12.96 1.35c5.94-3.51 9.72-7.83 11.61-14.85"
            />
          </G>
          <G stroke="#000" strokeWidth="2.4">
            <Path strokeWidth="1.62" d="M110.18 59.86a6.1 6.1 0 0 0-6.7-.43M96.9 59a3.4 3.4 0 0 0-4.1.43" />
            <Path strokeWidth="1.296" d="M100.14 65.91c-.22 3.13-1.84 4.75-2.49 6.37-.65 1.73.87 3.03 2.92 2.27" />
          </G>
        </G>
        <G transform="matrix(-.54 0 0 .54 133.4 37.4)">
          <Ellipse cx="49.5" cy="53" fill="#000" rx="2.7" ry="4" />
          <Ellipse cx="70.5" cy="53" fill="#000" rx="2.5" ry="3.9" />
          <Path
            stroke="#000"
            strokeLinecap="round"
            strokeWidth="2.4"
            d="M44 50.6c2.4-2.4 6-2.9 8.6-1.4M68 49c2.2-1 4.8-.6 6.8 1.2M45 73.8c.6 1.4.4 2.8-.6 4m.8-2.2C51 87 67 87.5 73.2 75"
          />
        </G>
        <Path
          fill="#1D1D1B"
          d="M90.2 61.7c.54-4.32 2.7-8.1 7.56-11.88 3.78 4.86 12.42 4.32 17.28 9.72 2.7 2.7 3.24 6.48 4.59 10.26l3.51-1.62a22.6 22.6 0 0 0-5.94-25.92c-8.1-7.02-21.06-7.56-27-.54-4.32 5.4-4.32 13.5 0 19.98"
        />
        <G stroke="#1D1D1B" strokeLinecap="round">
          <Path
            fill="#E4C799"
            strokeLinejoin="round"
            strokeWidth="1.4040000000000001"
            d="M119.63 66.02a3.8 3.8 0 0 1 4.05-2.43c2.16.43 3.24 2.43 2.97 4.59-.38 2.7-1.35 5.94-3.51 6.48a3.8 3.8 0 0 1-3.51-.54"
          />
          <Path strokeWidth=".9720000000000001" d="M122.33 67.42c1.57-.97 3.02.22 2.65 1.95-.22.97-.76 1.51-1.4 1.73" />
        </G>
        <Path
          fill="#63CAD1"
          stroke="#1D1D1B"
          strokeLinejoin="round"
          strokeWidth="1.5"
          d="m100 96-5.5 8c.1 4.4.3 9.8 1.5 15 2.3 9.8 8.5 18.1 13.5 25l.5-28c-1.9-2.2-4.3-4.9-6-8-2.2-3.9-3.2-8.4-4-12Z"
        />
        <Path
          fill="#63CAD1"
          stroke="#1D1D1B"
          strokeLinejoin="round"
          strokeWidth="1.5"
          d="m119 96 6.5 8c0 4.7-.1 10.5-1.5 16-2.5 9.5-9.1 17.5-14.5 24l.5-28c2-2.2 4.4-4.8 6-8 2-3.9 2.5-8.4 3-12Z"
        />
        <Path stroke="#1D1D1B" strokeWidth="1.3" d="M109.5 144v32" />
        <Path
          fill="#fff"
          stroke="#000"
          strokeLinejoin="round"
          strokeWidth="1.1"
          d="M121.5 130H135v10.5a3.5 3.5 0 0 1-3.5 3.5H125a3.5 3.5 0 0 1-3.5-3.5z"
        />
        <Path
          fill="#7CC0C9"
          d="M128.25 132c.88 0 1.6.71 1.6 1.6 0 .34-.03.92-.36 1.68q-.3.71-.85 1.4.54.69.85 1.4c.33.76.36 1.34.36 1.68a1.6 1.6 0 1 1-3.2 0c0-.34.03-.92.36-1.68q.3-.71.85-1.4a6 6 0 0 1-.85-1.4 4 4 0 0 1-.36-1.68c0-.89.72-1.6 1.6-1.6m-.7.89a1 1 0 0 0-.3.7q0 1.33 1 2.61c.66-.86 1-1.7 1-2.6a1 1 0 0 0-1.7-.71m1.4 7.58a1 1 0 0 0 .3-.7q0-1.33-1-2.61-1 1.28-1 2.6a1 1 0 0 0 1.7.71"
        />
        <Path
          fill="#7CBEC6"
          d="M123.5 136.68c0-.88.71-1.6 1.6-1.6.54 0 1 .07 1.5.23a.3.3 0 0 1 .2.37.3.3 0 0 1-.38.2c-.45-.14-.83-.2-1.32-.2a1 1 0 0 0 0 2c.5 0 .87-.06 1.32-.2a.3.3 0 0 1 .38.2.3.3 0 0 1-.2.37c-.5.16-.96.22-1.5.22a1.6 1.6 0 0 1-1.6-1.6m9.5 0c0 .88-.71 1.6-1.6 1.6-.54 0-1-.07-1.5-.23a.3.3 0 0 1-.2-.37.3.3 0 0 1 .38-.2c.45.14.83.2 1.32.2a1 1 0 0 0 0-2c-.5 0-.87.06-1.32.2a.3.3 0 0 1-.38-.2.3.3 0 0 1 .2-.37c.5-.16.96-.23 1.5-.23.89 0 1.6.72 1.6 1.6"
        />
      </G>
      <Path
        stroke="#2F345F"
        strokeLinejoin="round"
        strokeWidth="4"
        d="M52 10h196a12 12 0 0 1 12 12v144H40V22a12 12 0 0 1 12-12z"
      />
      <G transform="matrix(.4 0 0 .4 178 42)">
        <Circle cx="20" cy="20" r="20" fill="#008593" />
        <Path
          stroke="#fff"
          strokeLinecap="round"
          strokeLinejoin="round"
          strokeWidth="4.2"
          d="m11.5 20.8 6 6.2L29 14.5"
        />
      </G>
      <G transform="matrix(.4 0 0 .4 178 72)">
        <Circle cx="20" cy="20" r="20" fill="#008593" />
        <Path
          stroke="#fff"
          strokeLinecap="round"
          strokeLinejoin="round"
          strokeWidth="4.2"
          d="m11.5 20.8 6 6.2L29 14.5"
        />
      </G>
      <Circle cx="186" cy="110" r="7" stroke="#989EB5" strokeWidth="2.4" />
      <Path stroke="#989EB5" strokeLinecap="round" strokeWidth="5" d="M204 50h38m-38 30h30m-30 30h34" />
      <Path fill="#008593" d="M182 132h56a5 5 0 0 1 5 5v8a5 5 0 0 1-5 5h-56a5 5 0 0 1-5-5v-8a5 5 0 0 1 5-5" />
      <Path fill="#171836" d="M10 168h280v6a14 14 0 0 1-14 14H24a14 14 0 0 1-14-14z" />
      <Path fill="#575D84" d="M122 168h56a6 6 0 0 1-6 6h-44a6 6 0 0 1-6-6" />
      <Defs>
        <ClipPath id="SvgClinicOnLaptop_svg__a">
          <Path fill="#fff" d="M52 10h196a12 12 0 0 1 12 12v144H40V22a12 12 0 0 1 12-12" />
        </ClipPath>
      </Defs>
    </Svg>
  );
}

export default function SvgClinicOnLaptop(props: IllustrationProps) {
  return <Image Source={ClinicOnLaptopSvg} containerStyle={widthDrivenBox(300, 200, props)} />;
}
