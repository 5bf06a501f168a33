import type {StoredCard} from '@kelvo/model';
import {StyleSheet, View} from 'react-native';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {Surface} from '../../../components/Surface';
import {t} from '../../../i18n/i18n';
import {savedCardHasExpired} from '../../../state/dates/cardExpiry';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {iconToDisplay} from './iconToDisplay';

interface SavedWalletCardProps {
  card: StoredCard;
  isDefault: boolean;
  onPress(): void;
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', gap: Sizing.MD, paddingVertical: Sizing.MD},
  mark: {width: 28, paddingTop: Sizing.XXS},
  texts: {flex: 1, gap: Sizing.XS},
  title: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Sizing.SM},
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Sizing.XS,
    paddingVertical: Sizing.XXS,
    paddingHorizontal: Sizing.SM,
    borderRadius: Sizing.XS,
  },
  default: {backgroundColor: Colours.SUCCESS_50},
  expired: {backgroundColor: Colours.ERROR_50},
  bold: {fontWeight: 'bold'},
  chevron: {alignSelf: 'center'},
});

/** One of the patient's cards; it opens its details. */
export const SavedWalletCard = ({card, isDefault, onPress}: SavedWalletCardProps) => (
  <Surface onPress={onPress} pressedOpacity={0.75} style={styles.row} testID={`saved-card-${card.id}`}>
    <View style={styles.mark}>{iconToDisplay(card)}</View>
    <View style={styles.texts}>
      <View style={styles.title}>
        <KelvoText variation="title1" color={Colours.NAVY_1000}>
          {card.scheme}
        </KelvoText>
        {isDefault && (
          <View style={[styles.pill, styles.default]}>
            <KelvoText variation="label" color={Colours.SUCCESS_1000}>
              {t('profile:profile.paymentMethods.savedCard.default')}
            </KelvoText>
          </View>
        )}
        {savedCardHasExpired(card) && (
          <View style={[styles.pill, styles.expired]} testID="expired-card-label">
            <KelvoText variation="label" color={Colours.ERROR_900} style={styles.bold}>
              {t('profile:profile.paymentMethods.savedCard.expired')}
            </KelvoText>
            <Icon name="alert" size={16} color={Colours.ERROR_900} />
          </View>
        )}
      </View>
      <KelvoText variation="body2" color={Colours.NAVY_700}>
        {card.name}
      </KelvoText>
      <KelvoText variation="body2">{`${t('profile:profile.paymentMethods.savedCard.dots')}${card.last4 ?? ''}`}</KelvoText>
      {card.expiryMonth && card.expiryYear && (
        <KelvoText variation="body2">
          {t('profile:profile.paymentMethods.savedCard.expiry')}
          {card.expiryMonth}
          {t('profile:profile.paymentMethods.savedCard.slash')}
          {String(card.expiryYear).slice(-2)}
        </KelvoText>
      )}
    </View>
    <Icon name="chevron-right" size={26} color={Colours.NAVY_400} style={styles.chevron} />
  </Surface>
);
