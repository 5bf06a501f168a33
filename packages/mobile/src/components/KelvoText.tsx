import type {Ref} from 'react';
import {type ColorValue, type StyleProp, Text, type TextProps, type TextStyle} from 'react-native';
import {Colours} from '../theme/colours';
import {useDesignSystem} from '../theme/DesignSystem';
import type {TextVariation} from '../theme/designTextStyles';
import {useReadAloud} from './useReadAloud';

type KelvoTextProps = Omit<TextProps, 'style' | 'allowFontScaling'> & {
  ref?: Ref<Text>;
  variation?: TextVariation;
  style?: StyleProp<TextStyle>;
  /** Without it the text is navy; null leaves the colour to the platform. */
  color?: ColorValue | null;
  center?: boolean;
};

/** Without a level the browser takes a heading for a second one. */
const heading = {'aria-level': 1};

/** Some faces have a line as high as their letters, so that the lines of a wrapped text would touch. */
const apart = ({fontSize = 0, lineHeight = 0}: TextStyle) => ({lineHeight: Math.max(lineHeight, fontSize * 1.2)});

/** Else a browser lets a long word push what stands beside it off the screen. */
const shrinks = {minWidth: 0};

export function KelvoText({variation, style, color = Colours.NAVY_900, center, ...rest}: KelvoTextProps) {
  const {textStyles} = useDesignSystem();
  useReadAloud(rest.role, rest.children);
  const face = variation && textStyles[variation];
  return (
    <Text
      role={rest.onPress && 'link'}
      {...(rest.role === 'heading' && heading)}
      {...rest}
      allowFontScaling={false}
      style={[shrinks, face && [face, apart(face)], center && {textAlign: 'center'}, color != null && {color}, style]}
    />
  );
}
