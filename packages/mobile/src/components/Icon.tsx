import {type ColorValue, type StyleProp, Text, type TextStyle} from 'react-native';
import {Colours} from '../theme/colours';
import {IconFamilies} from '../theme/fontFamilies';
import {glyphs} from '../theme/glyphs';

export type IconName = keyof typeof glyphs.community;

type IconProps = ({set?: 'community'; name: IconName} | {set: 'awesome'; name: keyof typeof glyphs.awesome}) & {
  size?: number;
  color?: ColorValue;
  /** What a screen reader says; an icon without one only decorates and is skipped. */
  label?: string;
  style?: StyleProp<TextStyle>;
  testID?: string;
};

export function Icon({set = 'community', name, size = 24, color = Colours.NAVY_900, label, style, testID}: IconProps) {
  const codePoints: Record<string, number> = glyphs[set];
  return (
    <Text
      {...(label ? {role: 'img', 'aria-label': label} : {'aria-hidden': true})}
      allowFontScaling={false}
      selectable={false}
      testID={testID}
      style={[{fontFamily: IconFamilies[set], fontSize: size, lineHeight: size, color}, style]}
    >
      {String.fromCodePoint(codePoints[name])}
    </Text>
  );
}
