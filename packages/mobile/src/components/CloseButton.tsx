import {Pressable, type PressableProps, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import {Icon} from './Icon';

type CloseButtonProps = Pick<PressableProps, 'hitSlop' | 'testID'> & {
  onPress: () => void;
  /** What a screen reader calls it. */
  label: 'close modal' | 'navigate back';
  size?: number;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  topRight: {alignSelf: 'flex-end'},
});

/** The cross that closes a sheet, or a screen without a header. */
export const CloseButton = ({onPress, label, size, hitSlop = 15, style, testID}: CloseButtonProps) => (
  <Pressable
    role="button"
    aria-label={label}
    hitSlop={hitSlop}
    onPress={() => onPress()}
    style={[styles.topRight, style]}
    testID={testID}
  >
    <Icon name="close" size={size} />
  </Pressable>
);
