import {Pressable, type PressableProps, StyleSheet} from 'react-native';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {Icon} from './Icon';
import {KelvoText} from './KelvoText';

type EditLinkProps = Pick<PressableProps, 'onPress' | 'disabled' | 'testID'> & {title: string};

const styles = StyleSheet.create({
  link: {flexDirection: 'row', alignItems: 'center', gap: Sizing.XS, paddingVertical: Sizing.XXS},
});

/** Opens a change of what it stands beside. */
export const EditLink = ({title, ...press}: EditLinkProps) => (
  <Pressable role="button" hitSlop={12} style={styles.link} {...press}>
    <Icon name="pencil-outline" size={22} color={Colours.TEAL_800} />
    <KelvoText variation="title2" color={Colours.TEAL_800}>
      {title}
    </KelvoText>
  </Pressable>
);
