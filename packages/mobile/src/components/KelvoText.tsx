import {type ColorValue, type StyleProp, Text, type TextProps, type TextStyle} from 'react-native';
import {Colours} from '../theme/colours';
import {useDesignSystem} from '../theme/DesignSystem';
import type {TextVariation} from '../theme/designTextStyles';

type KelvoTextProps = Omit<TextProps, 'style' | 'allowFontScaling'> & {
  variation?: TextVariation;
  style?: StyleProp<TextStyle>;
  /** Without it the text is navy; null leaves the colour to the platform. */
  color?: ColorValue | null;
  center?: boolean;
};

/** Without a level the browser takes a heading for a second one. */
const heading = {'aria-level': 1};

export function KelvoText({variation, style, color = Colours.NAVY_900, center, ...rest}: KelvoTextProps) {
  const {textStyles} = useDesignSystem();
  return (
    <Text
      role={rest.onPress && 'link'}
      {...(rest.role === 'heading' && heading)}
      {...rest}
      allowFontScaling={false}
      style={[variation && textStyles[variation], center && {textAlign: 'center'}, color != null && {color}, style]}
    />
  );
}
