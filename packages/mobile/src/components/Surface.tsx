import type {ReactNode} from 'react';
import {type Insets, Pressable, type Role, type StyleProp, View, type ViewStyle} from 'react-native';

type SurfaceProps = {
  /** Without it the surface doesn't react to touch, and a screen reader calls it no button. */
  onPress?: () => void;
  /** How much it dims while a finger is down. */
  pressedOpacity: number;
  role?: Role;
  hitSlop?: Insets;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  testID?: string;
};

export const Surface = ({onPress, pressedOpacity, role = 'button', hitSlop, style, ...rest}: SurfaceProps) =>
  onPress ? (
    <Pressable
      role={role}
      hitSlop={hitSlop}
      onPress={() => onPress()}
      style={({pressed}) => [{opacity: pressed ? pressedOpacity : 1}, style]}
      {...rest}
    />
  ) : (
    <View style={style} {...rest} />
  );
