import {getFriendlyCardScheme, type StoredCard} from '@kelvo/model';
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {t} from '../../i18n/i18n';
import type {NewPaymentCard} from '../../state/checkoutV3/checkoutV3Reducer';
import {formatSavedCardExpiry, savedCardHasExpired} from '../../state/dates/cardExpiry';
import {getCardScheme} from '../../state/payment/paymentCards';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';
import {mappedIcons} from '../AcceptedPaymentCards';
import {Icon} from '../Icon';
import {KelvoText} from '../KelvoText';

interface SavedPaymentCardProps<Card> {
  card: Card;
  onSavedCardPress?(card: Card): void;
  isSelected?: boolean;
  /** Only shows the card, larger: nothing in it can be pressed. */
  isDisplay?: boolean;
  /** Offered on the chosen card; a card that isn't saved has nothing to delete. */
  onDeleteCardPress?(card: Card): void;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

/** The tile of a card to pay with: a saved one, or the one just entered. */
export function SavedPaymentCard<Card extends StoredCard | NewPaymentCard>({
  card,
  onSavedCardPress,
  isSelected = false,
  isDisplay,
  onDeleteCardPress,
  style,
  contentStyle,
}: SavedPaymentCardProps<Card>) {
  const scheme = getCardScheme(card.scheme);
  const small = isDisplay ? 'B2' : 'ostrel-label';
  const friendlyScheme = getFriendlyCardScheme(card.scheme);
  const title = card.last4
    ? t('checkout:pay.cards.title', {scheme: friendlyScheme, last4: card.last4})
    : friendlyScheme;
  const content = (
    <View style={[styles.content, contentStyle]}>
      {scheme !== undefined && mappedIcons[scheme]}
      <View style={styles.texts}>
        <View style={styles.titleRow}>
          <KelvoText variation={isDisplay ? 'T2' : 'T3'} style={styles.title}>
            {title}
          </KelvoText>
          {isSelected && <Icon name="check-circle-outline" size={20} color={Colours.TEAL_800} />}
        </View>
        {savedCardHasExpired(card) ? (
          <KelvoText variation={small} color={Colours.ERROR_800}>
            {t('checkout:pay.cards.expiredCardSubtitle')}
          </KelvoText>
        ) : (
          <KelvoText variation={small} color={Colours.NAVY_400}>
            {t('checkout:pay.cards.subtitle', {
              name: card.name ?? '',
              expires: formatSavedCardExpiry(card),
            })}
          </KelvoText>
        )}
      </View>
    </View>
  );
  const testID = `saved-payment-card-${card.name}`;
  const look = [!isDisplay && styles.tile, isSelected && styles.selected, style];
  if (!onSavedCardPress) {
    return (
      <View style={look} testID={testID}>
        {content}
      </View>
    );
  }
  return (
    <View style={look}>
      <Pressable
        role="radio"
        aria-checked={isSelected}
        onPress={() => !isSelected && onSavedCardPress(card)}
        style={({pressed}) => [styles.press, pressed && styles.pressed]}
        testID={testID}
      >
        {content}
      </Pressable>
      {isSelected && onDeleteCardPress && 'id' in card && (
        <Pressable role="button" hitSlop={Sizing.MD} onPress={() => onDeleteCardPress(card)} testID="delete-saved-card">
          <KelvoText variation="ostrel-label" color={Colours.ERROR_800}>
            {t('checkout:pay.cards.delete')}
          </KelvoText>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    flexDirection: 'row',
    alignItems: 'center',
    padding: Sizing.MD,
    gap: Sizing.SM,
    borderWidth: 1,
    borderColor: Colours.NAVY_100,
    borderRadius: Sizing.XS,
  },
  selected: {borderColor: Colours.TEAL_800, borderWidth: 2, padding: Sizing.MD - 1},
  press: {flex: 1},
  pressed: {opacity: 0.75},
  content: {flexDirection: 'row', alignItems: 'center'},
  texts: {flexShrink: 1},
  titleRow: {flexDirection: 'row', alignItems: 'center', gap: Sizing.XS},
  title: {flexShrink: 1},
});
