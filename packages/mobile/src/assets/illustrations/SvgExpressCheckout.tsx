// Made from svg/SvgExpressCheckout.svg by scripts/artwork: change the drawing there.
import {Circle, G, Path, Rect, Svg} from 'react-native-svg';
import {Image, type SizedIllustrationProps, sizeDrivenBox} from '../../components/Image';

function ExpressCheckoutSvg() {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 80 80" fill="none">
      <Path
        fill="#AEE5EB"
        d="M66.1 2.5a.9.9 0 0 1 1.8 0v2.8a.9.9 0 0 1-1.8 0zm0 8.2a.9.9 0 0 1 1.8 0v2.8a.9.9 0 0 1-1.8 0zm-4.6-3.6h2.8a.9.9 0 0 1 0 1.8h-2.8a.9.9 0 0 1 0-1.8m8.2 0h2.8a.9.9 0 0 1 0 1.8h-2.8a.9.9 0 0 1 0-1.8"
      />
      <Path
        fill="#FFD7E9"
        d="M7.6 14a.9.9 0 0 1 1.8 0v2.8a.9.9 0 0 1-1.8 0zm0 8.2a.9.9 0 0 1 1.8 0V25a.9.9 0 0 1-1.8 0zM3 18.6h2.8a.9.9 0 0 1 0 1.8H3a.9.9 0 0 1 0-1.8m8.2 0H14a.9.9 0 0 1 0 1.8h-2.8a.9.9 0 0 1 0-1.8"
      />
      <Path
        fill="#DE2963"
        d="M71.24 58.35a.76.76 0 0 1 1.52 0v2.37a.76.76 0 0 1-1.52 0zm0 6.93a.76.76 0 0 1 1.52 0v2.37a.76.76 0 0 1-1.52 0zm-3.9-3.04h2.38a.76.76 0 0 1 0 1.52h-2.37a.76.76 0 0 1 0-1.52m6.94 0h2.37a.76.76 0 0 1 0 1.52h-2.37a.76.76 0 0 1 0-1.52"
        opacity=".4"
      />
      <Path
        fill="#DE2963"
        d="M23.88 1.7a.62.62 0 0 1 1.24 0v1.93a.62.62 0 0 1-1.24 0zm0 5.67a.62.62 0 0 1 1.24 0V9.3a.62.62 0 0 1-1.24 0zm-3.19-2.5h1.94a.62.62 0 0 1 0 1.25H20.7a.62.62 0 0 1 0-1.24m5.68 0h1.94a.62.62 0 0 1 0 1.25h-1.94a.62.62 0 0 1 0-1.24"
        opacity=".45"
      />
      <Circle cx="71" cy="25.5" r="2.6" stroke="#AEE5EB" strokeWidth="1.5" />
      <Circle cx="7" cy="41" r="2.6" stroke="#AEE5EB" strokeWidth="1.5" />
      <Circle cx="4" cy="6.5" r="2.2" fill="#FFD7E9" />
      <Circle cx="52" cy="73.5" r="2.2" fill="#DE2963" opacity=".45" />
      <G transform="translate(10.5 7) scale(.92188)">
        <Path fill="#fff" d="m32 3 21 9.5L32 22l-21-9.5z" />
        <Path fill="#F1F8FC" d="M11 12.5 32 22v24L11 36z" />
        <Path fill="#DEF4F7" d="M53 12.5 32 22v24l21-10z" />
        <G fill="#1FB5C7" opacity=".36">
          <Path d="m19.4 8.7 4.2-1.9 21 9.5-4.2 1.9zm21-1.9 4.2 1.9-21 9.5-4.2-1.9zM19.4 16.3l4.2 1.9v23.9l-4.2-2zM44.6 16.3l-4.2 1.9v23.9l4.2-2z" />
        </G>
        <Path
          stroke="#2F345F"
          strokeLinecap="round"
          strokeLinejoin="round"
          strokeWidth="1.5"
          d="m32 3 21 9.5V36L32 46 11 36V12.5zm-21 9.5L32 22l21-9.5M32 22v24"
        />
        <G fill="#C4A676" stroke="#2F345F" strokeLinejoin="round" strokeWidth="1.5">
          <Path d="M33 56c4.5-1.2 10-2.7 15-5.5 2.8-1.6 4.4-4.5 7.5-5 1.2-.2 2.7-.6 3.5 0s1.2 2 1.2 3c.1 2.1-2.5 3.4-4.2 5-2.7 2.6-5.3 4.1-8.5 6-3.3 2-5.9 3.8-9.5 4.8s-7.4.3-11-3.3Z" />
          <Path d="M6 58c1.6-1.9 3.5-4.2 4.5-7 .8-2.3 1.1-4.5 1-7-.1-2.7-1.9-4.9-1.5-7.5.2-1.5.5-3.6 1.5-4 .9-.4 2.5.3 3.5 1 1.2.9 1.2 2.6 2 4 .8 1.3 1.7 2.5 2.5 3.5 1.6.8 3.5 1.8 5.5 2.7 2.5 1.2 4.5 3.1 7 3.2 2.9.1 5.2-2.1 8-3.4 2.9-1.3 5.1-2.6 8-4 2.2-1.1 3.7-2.6 6-3 1.3-.2 2.9-.7 3.8 0 .8.6 1.2 2 1.2 3 .1 1.9-2.1 3.2-3.5 4.8-2.3 2.6-4.7 4-7.5 6-2.4 1.8-4.5 2.9-7 4.7-2.6 1.9-4.3 3.8-7 5.5-2.4 1.5-4.4 2.4-7 3.5-2.3 1-4.1 2.1-6.5 2.5-2.3.4-4.6.2-6.5 0Z" />
        </G>
        <Path
          fill="#fff"
          d="M10.7 35.8c-.1-.5.4-1.8.9-2 .6-.3 1.7.2 2.2.8s.7 2 .5 2.4c-.3.6-3.5-.3-3.6-1.2M55.4 37.9c.4-.3 1.5-.5 1.9-.2s.5 1.2.4 1.7c-.2.7-1.4 1.6-1.8 1.6-.6-.1-1.1-2.6-.5-3.1"
        />
        <Rect
          width="9"
          height="18"
          x="-2.5"
          y="-9"
          fill="#FFD7E9"
          stroke="#2F345F"
          strokeWidth="1.5"
          rx="2"
          transform="rotate(-51 72.25 21.98)"
        />
      </G>
    </Svg>
  );
}

export default function SvgExpressCheckout(props: SizedIllustrationProps) {
  return <Image Source={ExpressCheckoutSvg} containerStyle={sizeDrivenBox(80, 80, props)} />;
}
