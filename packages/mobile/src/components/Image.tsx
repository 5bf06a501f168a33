import type {ComponentType} from 'react';
import {type StyleProp, View, type ViewProps, type ViewStyle} from 'react-native';

export type ImageProps = ViewProps & {
  Source: ComponentType;
  containerStyle?: StyleProp<ViewStyle>;
};

/** The frame of every drawn picture. A `style` takes the place of `containerStyle`. */
export function Image({Source, containerStyle, ...frame}: ImageProps) {
  return (
    <View accessibilityRole="image" style={containerStyle} {...frame}>
      <Source />
    </View>
  );
}

export type StyledIllustrationProps = {
  style?: StyleProp<ViewStyle>;
};

export type IllustrationProps = StyledIllustrationProps & {
  windowWidth?: number;
};

export type SizedIllustrationProps = StyledIllustrationProps & {
  height?: number | null;
  width?: number | null;
  size?: number | null;
};

/*
 * The box of a picture whose drawing is W by H. The caller's style comes last and wins.
 */

export const styleOnlyBox = (W: number, H: number, {style}: StyledIllustrationProps): StyleProp<ViewStyle> => [
  {aspectRatio: W / H},
  style,
];

export const widthDrivenBox = (W: number, H: number, props: IllustrationProps): StyleProp<ViewStyle> => [
  {aspectRatio: W / H, width: props.windowWidth},
  props.style,
];

export const sizeDrivenBox = (
  W: number,
  H: number,
  {height = H, width = W, size, style}: SizedIllustrationProps,
): StyleProp<ViewStyle> => [{aspectRatio: W / H, height: size ?? height, width: size ?? width}, style];
