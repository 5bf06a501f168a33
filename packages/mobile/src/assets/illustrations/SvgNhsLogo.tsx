// Made from svg/SvgNhsLogo.svg by scripts/artwork: change the drawing there.
import {Path, Svg} from 'react-native-svg';
import {Image, type SizedIllustrationProps, sizeDrivenBox} from '../../components/Image';

/**
 * Draws a blue plate with three letters cut out of it, shown through Image in a container styled
 * by sizeDrivenBox.
 */
function NhsLogoSvg() {
  // Plate and letters are one path. With evenodd, a point inside a letter lies within two outlines
  // and stays unpainted, so the letters take the colour of whatever is behind the logo. Without
  // that rule they could fill in with blue.
  return (
    <Svg width="100%" height="100%" viewBox="0 0 34 14" fill="none">
      <Path
        fill="#005EB8"
        fillRule="evenodd"
        d="M0 0h34v14H0Zm2.1 11.7 1.88-9.4h3.8l2.08 5.6 1.12-5.6h2.8l-1.88 9.4H8.2L6.04 6 4.9 11.7Zm10.8 0 1.88-9.4h2.9l-.66 3.3h2.9l.66-3.3h2.9l-1.88 9.4h-2.9l.72-3.6h-2.9l-.72 3.6Zm14.12-.04q-1.34 0-2.32-.35t-1.43-1.08-.25-1.88h2.66q-.06.42.1.7t.52.44q.36.14.9.14.45 0 .77-.1t.51-.27.23-.4q.05-.2-.08-.36-.12-.15-.43-.28-.32-.13-.87-.23l-1-.2q-1.32-.26-2-.88-.66-.61-.46-1.68.16-.87.77-1.52t1.58-1.01 2.2-.37q1.25 0 2.14.37t1.3 1.04.25 1.56h-2.7q.06-.45-.24-.7-.29-.24-.97-.24-.43 0-.72.09-.3.09-.46.25-.16.15-.2.36t.07.37.4.28.76.21l.81.16q.83.17 1.39.43.57.26.89.6.32.36.43.8t0 .95q-.16.9-.74 1.53-.58.62-1.54.95t-2.27.32"
      />
    </Svg>
  );
}

export default function SvgNhsLogo(props: SizedIllustrationProps) {
  return <Image Source={NhsLogoSvg} containerStyle={sizeDrivenBox(34, 14, props)} />;
}
