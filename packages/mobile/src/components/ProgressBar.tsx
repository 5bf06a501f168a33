import {type ColorValue, type DimensionValue, StyleSheet, View} from 'react-native';
import {Colours} from '../theme/colours';

type ProgressBarProps = {
  progressWidth?: DimensionValue;
  progressBarColour?: ColorValue;
  barBackgroundColour?: ColorValue;
};

const styles = StyleSheet.create({
  bar: {height: 7},
});

export const ProgressBar = ({
  progressWidth,
  progressBarColour,
  barBackgroundColour = Colours.WHITE,
}: ProgressBarProps) =>
  progressWidth && progressBarColour ? (
    <View style={[styles.bar, {backgroundColor: barBackgroundColour}]}>
      <View style={[styles.bar, {width: progressWidth, backgroundColor: progressBarColour}]} />
    </View>
  ) : null;
