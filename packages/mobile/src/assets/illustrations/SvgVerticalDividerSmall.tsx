/*
 * Draws a thin vertical rule in a theme colour and gives it a fixed test id, exported so that
 * tests can find it.
 */
import {Line, Svg} from 'react-native-svg';
import {type IllustrationProps, Image, widthDrivenBox} from '../../components/Image';
import {Colours} from '../../theme/colours';

export const VerticalDividerSVGTestId = 'vertical-divider';

/**
 * With y1 left out it defaults to 0, so the line spans the full height.
 */
function VerticalDividerSmallSvg() {
  return (
    <Svg width="100%" height="100%" viewBox="0 0 17 24" fill="none">
      <Line x1="9" x2="9" y2="24" stroke={Colours.NAVY_50} strokeWidth="1" />
    </Svg>
  );
}

export default function SvgVerticalDividerSmall(props: IllustrationProps) {
  return (
    <Image
      Source={VerticalDividerSmallSvg}
      containerStyle={widthDrivenBox(17, 24, props)}
      testID={VerticalDividerSVGTestId}
    />
  );
}
