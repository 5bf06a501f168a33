import type {ReactNode} from 'react';
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';

type ChoiceCardProps = {
  isChosen?: boolean;
  /** Without it the card only shows what was chosen. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
  testID: string;
  frameTestID?: string;
};

const styles = StyleSheet.create({
  pressed: {opacity: 0.8},
  card: {
    padding: 12,
    borderWidth: 1,
    borderColor: Colours.NAVY_100,
    borderRadius: Sizing.XS,
    backgroundColor: Colours.WHITE,
  },
  chosen: {borderColor: Colours.TEAL_800, backgroundColor: Colours.LIGHT_BLUE},
});

/** One of several things from which the patient chooses one. */
export function ChoiceCard({isChosen = false, onPress, style, children, testID, frameTestID}: ChoiceCardProps) {
  const frame = (
    <View style={[styles.card, isChosen && styles.chosen, style]} testID={frameTestID}>
      {children}
    </View>
  );
  if (!onPress) return <View testID={testID}>{frame}</View>;
  return (
    <Pressable
      role="radio"
      aria-checked={isChosen}
      onPress={onPress}
      style={({pressed}) => pressed && styles.pressed}
      testID={testID}
    >
      {frame}
    </Pressable>
  );
}
