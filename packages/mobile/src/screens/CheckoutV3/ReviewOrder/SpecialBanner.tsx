import {Pressable, type StyleProp, StyleSheet, type ViewStyle} from 'react-native';
import SvgShield from '../../../assets/illustrations/SvgShield';
import SvgSnowflake from '../../../assets/illustrations/SvgSnowflake';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';

/** Why an order can't go by ordinary post. */
export const SpecialBannerVariations = {
  CD_ITEMS: 'cd_items',
  FRIDGERED_ITEMS: 'fridgered_items',
  SPECIAL_DELIVERY: 'special_delivery',
} as const;
export type SpecialBannerVariations = (typeof SpecialBannerVariations)[keyof typeof SpecialBannerVariations];

const texts = {
  cd_items: {key: 'controlled', testID: 'controlled-banner'},
  fridgered_items: {key: 'refrigerated', testID: 'refrigerated-banner'},
  special_delivery: {key: 'specialDelivery', testID: 'special-delivery-banner'},
} as const;

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizing.SM,
    padding: 12,
    borderRadius: 4,
    backgroundColor: Colours.INFO_50,
  },
  pressed: {opacity: 0.8},
  icon: {width: 20, height: 20},
  text: {flex: 1},
});

export const SpecialBannerIcon = (variation: SpecialBannerVariations, style: StyleProp<ViewStyle>) =>
  variation === SpecialBannerVariations.FRIDGERED_ITEMS ? <SvgSnowflake style={style} /> : <SvgShield style={style} />;

interface SpecialBannerProps {
  variation: SpecialBannerVariations;
  onPress: () => void;
}

export function SpecialBanner({variation, onPress}: SpecialBannerProps) {
  const {key, testID} = texts[variation];
  return (
    <Pressable role="button" onPress={onPress} style={({pressed}) => [styles.banner, pressed && styles.pressed]}>
      {SpecialBannerIcon(variation, styles.icon)}
      <KelvoText variation="T3" color={Colours.INFO_800} style={styles.text} testID={testID}>
        {t(`checkout:reviewOrder.specialItems.${key}`)}
      </KelvoText>
      <Icon name="information-outline" size={20} color={Colours.INFO_700} label="information icon" />
    </Pressable>
  );
}
