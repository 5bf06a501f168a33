import {Pressable, StyleSheet} from 'react-native';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';

export const UseDifferentCard = ({onPress}: {onPress(): void}) => (
  <Pressable
    role="button"
    onPress={onPress}
    style={({pressed}) => [styles.row, pressed && styles.pressed]}
    testID="use-different-card"
  >
    <Icon name="credit-card-outline" />
    <KelvoText variation="B2" style={styles.title}>
      {t('checkout:pay.cards.useDifferentCard')}
    </KelvoText>
    <Icon name="chevron-right" />
  </Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizing.SM,
    padding: Sizing.MD,
    borderWidth: 1,
    borderColor: Colours.NAVY_100,
    borderRadius: Sizing.XS,
  },
  pressed: {opacity: 0.8},
  title: {flex: 1},
});
