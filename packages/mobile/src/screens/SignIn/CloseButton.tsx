import {Pressable, StyleSheet} from 'react-native';
import {Icon} from '../../components/Icon';

const styles = StyleSheet.create({
  button: {alignSelf: 'flex-end'},
});

/** The way out at the top right of a screen without a header. */
export const CloseButton = ({onPress}: {onPress: () => void}) => (
  <Pressable
    role="button"
    aria-label="navigate back"
    hitSlop={15}
    onPress={onPress}
    style={styles.button}
    testID="close-button"
  >
    <Icon name="close" size={28} />
  </Pressable>
);
