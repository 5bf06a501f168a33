// Made from svg/SvgBiometricKeyAndLock.svg by scripts/artwork: change the drawing there.
import {ClipPath, Defs, G, Path, Svg} from 'react-native-svg';
import {type IllustrationProps, Image, widthDrivenBox} from '../../components/Image';

function BiometricKeyAndLockSvg() {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 194 185" fill="none">
      <G clipPath="url(#SvgBiometricKeyAndLock_svg__a)">
        <Path
          stroke="#2F345F"
          strokeLinecap="round"
          strokeWidth="8.6"
          d="M12.6 133.9A70.4 88.1 0 0 1 96.5 8.7m13.4 7.5a70.4 88.1 0 0 1 35 84m-88.8 59.5A54.5 71.5 0 0 1 26.6 58.9m7.6-14.2a54.5 71.5 0 0 1 83.5 91.8M69.4 147a38.6 55 0 1 1 35.8-88.4m6.3 16.9a38.6 55 0 0 1-34.1 71.9m-20.5-31.2a22.7 38.5 0 1 1 29.2 9.6m-8.2 4.8a22.7 38.5 0 0 1-13.1-3.5M74.75 79v33M62.5 179.3A70.4 88.1 0 0 1 27.6 158m74.4-3.6a54.5 71.5 0 0 1-31.1 9.4"
        />
        <G fill="#FFC81A">
          <Path
            fillRule="evenodd"
            d="M86.97 72.49a19 19 0 1 1-20.14 32.22A19 19 0 1 1 86.97 72.5m-4.77 7.63a10 10 0 1 0-10.6 16.96 10 10 0 1 0 10.6-16.96"
          />
          <Path d="m71.96 105.56-43.98 70.39a4.8 4.8 0 0 1-8.14-5.09l.8-1.27-8.49-5.3a3 3 0 0 1-.95-4.13l1.85-2.97a3 3 0 0 1 4.14-.96l8.48 5.3 2.65-4.24-5.52-3.44a3 3 0 0 1-.95-4.14l1.85-2.96a3 3 0 0 1 4.14-.96l5.51 3.45L36 145l-8.48-5.3a3 3 0 0 1-.95-4.14l1.85-2.97a3 3 0 0 1 4.13-.95l8.48 5.3 21.73-34.77z" />
        </G>
        <Path stroke="#00ACE6" strokeWidth="11" d="M125.6 124v-21.5a27.2 21.8 0 0 1 54.4 0V124" />
        <Path
          fill="#FFC71A"
          fillRule="evenodd"
          d="M118 123.8h69.2a6.8 6.8 0 0 1 6.8 6.8v46a6.8 6.8 0 0 1-6.8 6.8H118a6.8 6.8 0 0 1-6.8-6.8v-46a6.8 6.8 0 0 1 6.8-6.8m34.6 15.7a8.3 8.3 0 0 0-4.3 15.4l-2.6 10.6a2 2 0 0 0 1.9 2.5h10a2 2 0 0 0 1.9-2.5l-2.6-10.6a8.3 8.3 0 0 0-4.3-15.4"
        />
      </G>
      <Defs>
        <ClipPath id="SvgBiometricKeyAndLock_svg__a">
          <Path fill="#fff" d="M0 0h194v185H0z" />
        </ClipPath>
      </Defs>
    </Svg>
  );
}

export default function SvgBiometricKeyAndLock(props: IllustrationProps) {
  return <Image Source={BiometricKeyAndLockSvg} containerStyle={widthDrivenBox(194, 185, props)} />;
}
