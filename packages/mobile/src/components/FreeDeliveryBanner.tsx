import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {t} from '../i18n/i18n';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {Icon} from './Icon';
import {KelvoText} from './KelvoText';
import {Surface} from './Surface';

type FreeDeliveryBannerProps = {
  deliveriesRemaining: number;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizing.SM,
    padding: 12,
    borderWidth: 1,
    borderColor: Colours.NAVY_700,
    borderRadius: 5,
  },
  remaining: {flex: 1},
});

/** Counts the patient's free deliveries; pressing it explains the offer. */
export function FreeDeliveryBanner({deliveriesRemaining, onPress, style}: FreeDeliveryBannerProps) {
  return (
    <Surface onPress={onPress} pressedOpacity={0.75} testID="free-delivery-banner">
      <View style={[styles.box, style]}>
        <Icon name="gift-outline" size={20} color={Colours.NAVY_700} />
        <KelvoText variation="title1" style={styles.remaining}>
          {t('common:freeDeliveryBanner.remaining', {count: deliveriesRemaining})}
        </KelvoText>
        <Icon name="information-outline" size={18} label="information icon" />
      </View>
    </Surface>
  );
}
