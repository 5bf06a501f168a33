import {Animated, StyleSheet, View} from 'react-native';
import {Colours} from '../../theme/colours';

export type ProgressWidth = Animated.AnimatedInterpolation<string> | `${number}%`;

export const RegisterProgressBar = ({progressWidth}: {progressWidth: ProgressWidth}) => (
  <View testID="registration-progress" style={styles.track}>
    <Animated.View style={[styles.fill, {width: progressWidth}]} />
  </View>
);

const styles = StyleSheet.create({
  track: {width: '100%', height: 7, backgroundColor: Colours.BLUE_THREE},
  fill: {height: '100%', backgroundColor: Colours.TEAL_DARK},
});
