// Made from svg/SvgKelvoLogoShape.svg by scripts/artwork: change the drawing there.
import {Path, Svg} from 'react-native-svg';
import {type IllustrationProps, Image, widthDrivenBox} from '../../components/Image';

/**
 * Draws one thick, very faint curved stroke and shows it through Image in a container styled by
 * widthDrivenBox.
 */
function KelvoLogoShapeSvg() {
  // The line starts at x 46 because its round cap adds half of 92, so the ink begins at 0.
  return (
    <Svg width="100%" height="100%" viewBox="0 0 475 450" fill="none">
      <Path
        stroke="#07073D"
        strokeLinecap="round"
        strokeWidth="92"
        d="M46 92c66-32 130-44 204-44a177 177 0 0 1 0 354c-74 0-138-12-204-44"
        opacity=".03"
      />
    </Svg>
  );
}

export default function SvgKelvoLogoShape(props: IllustrationProps) {
  return <Image Source={KelvoLogoShapeSvg} containerStyle={widthDrivenBox(475, 450, props)} />;
}
