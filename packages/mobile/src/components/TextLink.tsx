import {Pressable, type PressableProps, StyleSheet} from 'react-native';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {KelvoText} from './KelvoText';

const styles = StyleSheet.create({
  // Its margins to what stands around it, which can be pressed too.
  link: {alignSelf: 'center', paddingVertical: Sizing.MD},
  pressed: {opacity: 0.8},
});

/** A line of text on its own that leads somewhere. */
export const TextLink = ({title, ...rest}: PressableProps & {title: string}) => (
  <Pressable role="link" style={({pressed}) => [styles.link, pressed && styles.pressed]} {...rest}>
    <KelvoText center variation="title2" color={Colours.TEAL_900}>
      {title}
    </KelvoText>
  </Pressable>
);
