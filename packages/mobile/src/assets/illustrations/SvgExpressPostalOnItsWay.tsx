// Made from svg/SvgExpressPostalOnItsWay.svg by scripts/artwork: change the drawing there.
import {Circle, G, Path, Svg} from 'react-native-svg';
import {Image, type SizedIllustrationProps, sizeDrivenBox} from '../../components/Image';

/**
 * Draws a delivery van with a pale winged shape at its rear, over two tinted circles and short
 * dashes, and wraps the drawing in the shared Image component. The exported component passes the
 * drawing function itself as Source and hands its props to sizeDrivenBox, whose result becomes the
 * container style. The drawing takes no props, so its size comes from that container: width and
 * height are 100%, and the viewBox scales the 167 by 153 artwork to fit.
 */
function ExpressPostalOnItsWaySvg() {
  // Children paint in document order, so the flat van fills come first and the outline group
  // follows on the same spot. Its transform puts outline x 71 at 46 + 71 * 1.05263 = 120.74 and y
  // 54 at 43 + 54 * 1.05263 = 99.84, the right edge and floor of the white body; moving one
  // without the other pulls colour and line apart. The winged shape comes last because its tip at
  // x 52.4 crosses the body's left edge at 49.16. The inherited fill="none" keeps stroke-only
  // paths from being filled black.
  return (
    <Svg width="100%" height="100%" viewBox="0 0 167 153" fill="none">
      <G fill="#64C3CD" transform="translate(11.7)">
        <Circle cx="76.5" cy="76.5" r="76.5" opacity=".1" />
        <Circle cx="76.5" cy="76.5" r="56" opacity=".2" />
      </G>
      <Path
        stroke="#46C1D1"
        strokeLinecap="round"
        strokeWidth="3.6"
        d="M22 102h9m-1 16h14m16-89h11m63 13.5h9M42 18h9"
        opacity=".45"
      />
      <Path stroke="#DE2963" strokeLinecap="round" strokeWidth="3.6" d="M37 110h6m35-89h7m37 12h12" opacity=".45" />
      <Path
        fill="#fff"
        d="M120.74 60.9h19.47a8.4 8.4 0 0 1 7.16 4l8.31 13.47 4.85 2.31a5.8 5.8 0 0 1 3.36 5.27v11.79a2.1 2.1 0 0 1-2.1 2.1h-41.05z"
      />
      <Path fill="#F1F8FC" d="M127.58 67.74h11.58a3.7 3.7 0 0 1 3.16 1.79l6.1 10.31h-20.84z" />
      <Path
        fill="#fff"
        d="M52.32 47.21h65.26a3.16 3.16 0 0 1 3.16 3.16v49.47H52.32a3.16 3.16 0 0 1-3.16-3.16V50.37a3.16 3.16 0 0 1 3.16-3.16"
      />
      <Path fill="#FFD7E9" d="M49.16 90.37h71.58v9.47H52.32a3.16 3.16 0 0 1-3.16-3.16z" />
      <Path fill="none" d="M120.74 90.37h43.15v7.37a2.1 2.1 0 0 1-2.1 2.1h-41.05z" />
      <Path fill="#DE2963" d="M154.42 91.95h9.47v5.79a2.1 2.1 0 0 1-2.1 2.1h-7.37z" opacity=".45" />
      <G
        stroke="#2F345F"
        strokeLinecap="round"
        strokeLinejoin="round"
        strokeWidth="2.6"
        transform="translate(46 43) scale(1.05263)"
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
        <Path d="M85 51.5a5.54 5.54 0 0 1 5.55 5.55c0 1.19-.1 3.21-1.24 5.85a22 22 0 0 1-2.97 4.86 22 22 0 0 1 2.97 4.86 14 14 0 0 1 1.24 5.85 5.54 5.54 0 1 1-11.1 0c0-1.2.1-3.22 1.24-5.85.72-1.68 1.7-3.26 2.97-4.87a22 22 0 0 1-2.97-4.85 14 14 0 0 1-1.24-5.85A5.54 5.54 0 0 1 85 51.5m-2.45 3.1a3.5 3.5 0 0 0-1.02 2.45c0 3.1 1.18 6.04 3.47 9.05 2.29-3 3.47-5.95 3.47-9.05a3.47 3.47 0 0 0-5.92-2.46m4.9 26.32a3.5 3.5 0 0 0 1.02-2.45c0-3.1-1.18-6.05-3.47-9.06-2.29 3.01-3.47 5.95-3.47 9.06a3.47 3.47 0 0 0 5.92 2.45" />
        <Path d="M68.5 67.75a5.55 5.55 0 0 1 5.55-5.55c1.9 0 3.46.24 5.24.8.54.17.84.76.68 1.3-.18.55-.77.86-1.32.68-1.55-.5-2.88-.7-4.6-.7a3.47 3.47 0 0 0 0 6.93c1.72 0 3.05-.17 4.6-.67.55-.18 1.14.12 1.32.68.16.54-.14 1.12-.68 1.3-1.78.55-3.34.78-5.24.78a5.54 5.54 0 0 1-5.55-5.55m33 0a5.54 5.54 0 0 1-5.55 5.55c-1.9 0-3.46-.23-5.24-.78a1.06 1.06 0 0 1-.68-1.3c.18-.56.77-.86 1.32-.68 1.55.5 2.88.68 4.6.68a3.47 3.47 0 0 0 0-6.93c-1.72 0-3.05.19-4.6.69a1.04 1.04 0 0 1-1.32-.68c-.16-.54.14-1.13.68-1.3 1.78-.56 3.34-.8 5.24-.8 3.07 0 5.55 2.5 5.55 5.55" />
      </G>
      <G stroke="#2F345F">
        <Path
          fill="#F1F8FC"
          strokeLinejoin="round"
          strokeWidth="2.939118"
          d="M52.4 58.83a30 30 0 0 0-5.31-10.74c-3.06-3.85-6.9-6.22-11.3-8.48-4.87-2.49-9.39-3.17-14.7-4.52-5.66-1.36-11.2-2.15-15.83-2.83.34 2.6.68 5.88 2.26 8.48 1.47 2.49 4.07 4.18 6.22 5.65H8.65c.68 2.38 1.47 5.31 3.4 7.35 1.92 2.03 4.85 2.94 7.34 3.73l-3.96.8c1.14 2.14 2.5 4.85 4.53 6.77 2.82 2.6 6.33 3.62 10.17 4.53 3.84.9 7.35 1.13 11.3.56 4.07-.56 7.7-1.47 9.73-4.18a8 8 0 0 0 1.24-7.12Z"
        />
        <Path
          strokeLinecap="round"
          strokeWidth="2.486946"
          d="M13.74 46.4c2.71 1.12 6.1 2.6 9.6 3.38 3.63.8 7.24 1.02 10.18 1.13M19.4 57.47c2.15.68 4.64 1.47 7.35 1.7 2.83.22 5.65-.23 7.91-.57"
        />
      </G>
    </Svg>
  );
}

export default function SvgExpressPostalOnItsWay(props: SizedIllustrationProps) {
  // 167 and 153 repeat the viewBox size, so a change to one must be made in the other. In a
  // container of another ratio the drawing would still show whole, centred with empty bands,
  // because Svg keeps its proportions by default.
  return <Image Source={ExpressPostalOnItsWaySvg} containerStyle={sizeDrivenBox(167, 153, props)} />;
}
