import {getFriendlyCardScheme, type StoredCard} from '@kelvo/model';
import {type ReactNode, useId, useState} from 'react';
import {Pressable, StyleSheet, View} from 'react-native';
import {t} from '../../i18n/i18n';
import {savedCardHasExpired} from '../../state/dates/cardExpiry';
import {getCardScheme} from '../../state/payment/paymentCards';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';
import {mappedIcons} from '../AcceptedPaymentCards';
import {FieldError, wrongField} from '../FieldError';
import {Icon} from '../Icon';
import {KelvoText} from '../KelvoText';
import {Surface} from '../Surface';
import {TextInputWithIcon} from '../TextInputWithIcon';
import {securityCodeLength} from './securityCode';

interface SavedCardProps {
  card: StoredCard & {isSelected?: boolean};
  /** Without it the tile only shows the card. */
  handlePress?(card: StoredCard): void;
  handleDeleteCardPress?(): void;
  /** The code that the caller holds. */
  savedCardCvv?: string;
  handleCvvUpdate?(code: string): void;
  /** Why the last payment failed. */
  PaymentFailureInfo?: ReactNode;
  /** The card with which it failed. */
  failedSavedCardId?: string;
  cardTestId?: string;
}

/** A saved card with its number and expiry; on the chosen one its security code is typed. */
export function SavedCard({card, handlePress, handleDeleteCardPress, cardTestId, ...code}: SavedCardProps) {
  const last4 = card.last4 ?? '';
  const {id, scheme, expiryMonth, expiryYear, isSelected} = card;
  const mark = getCardScheme(scheme);
  const isActive = Boolean(isSelected && handlePress);
  const hasExpired = savedCardHasExpired(card);
  const expiry = `${String(expiryMonth).padStart(2, '0')}/${expiryYear}`;
  return (
    <View style={[styles.tile, isActive && styles.active]}>
      <Surface
        onPress={handlePress && (() => handlePress(card))}
        pressedOpacity={0.8}
        style={styles.card}
        testID={`${cardTestId ?? `saved-card-${id}`}${isSelected ? '-selected' : ''}`}
      >
        <View style={styles.row}>
          {mark !== undefined && mappedIcons[mark]}
          <KelvoText variation="title2">{getFriendlyCardScheme(scheme)}</KelvoText>
        </View>
        <KelvoText variation="body2" aria-label={`•••• ${last4}`}>{`•••• •••• •••• ${last4}`}</KelvoText>
        {hasExpired ? (
          <View style={styles.row} testID="saved-card-expired-message">
            <Icon name="alert-circle-outline" size={16} color={Colours.ERROR_800} />
            <KelvoText variation="body2" color={Colours.ERROR_800}>
              {`${t('order:checkout.paymentDetails.savedCards.expiredCard')} ${expiry}`}
            </KelvoText>
          </View>
        ) : (
          <KelvoText variation="body2">{`${t('order:checkout.paymentDetails.savedCards.expiry')} ${expiry}`}</KelvoText>
        )}
      </Surface>
      {isActive && (
        <Pressable
          role="button"
          hitSlop={Sizing.SM}
          onPress={handleDeleteCardPress}
          style={styles.delete}
          testID={`saved-card-${id}-delete`}
        >
          <KelvoText variation="title2" color={Colours.ERROR_800}>
            {t('order:checkout.paymentDetails.savedCards.deleteCard')}
          </KelvoText>
        </Pressable>
      )}
      {isActive &&
        (hasExpired ? (
          <KelvoText variation="body2">{t('order:checkout.paymentDetails.savedCards.expired')}</KelvoText>
        ) : (
          <SecurityCode card={card} {...code} />
        ))}
    </View>
  );
}

type SecurityCodeProps = Pick<
  SavedCardProps,
  'card' | 'savedCardCvv' | 'handleCvvUpdate' | 'PaymentFailureInfo' | 'failedSavedCardId'
>;

function SecurityCode({
  card,
  savedCardCvv = '',
  handleCvvUpdate,
  PaymentFailureInfo,
  failedSavedCardId,
}: SecurityCodeProps) {
  const [isWrong, setIsWrong] = useState(false);
  const length = securityCodeLength(card);
  const title = t('order:checkout.paymentDetails.savedCards.enterCvv');
  const errorId = useId();
  const error = isWrong ? t('order:checkout.paymentDetails.form.cvvErrorDigits', {number: length}) : undefined;
  return (
    <>
      <KelvoText variation="title2">{title}</KelvoText>
      <TextInputWithIcon
        aria-label={title}
        {...wrongField(errorId, error)}
        Icon={isWrong ? WrongCodeIcon : CodeIcon}
        value={savedCardCvv}
        onChangeText={handleCvvUpdate}
        onBlur={() => setIsWrong(savedCardCvv.length > 0 && savedCardCvv.length < length)}
        keyboardType="number-pad"
        autoComplete="cc-csc"
        maxLength={length}
        containerStyle={isWrong && styles.wrong}
        testID="cvv-input"
      />
      {error && (
        <FieldError id={errorId} label={title} error={error}>
          <KelvoText variation="body2" color={Colours.ERROR_800}>
            {error}
          </KelvoText>
        </FieldError>
      )}
      {failedSavedCardId === card.id && PaymentFailureInfo}
    </>
  );
}

const CodeIcon = () => <Icon name="credit-card-check" />;
const WrongCodeIcon = () => <Icon name="credit-card-check" color={Colours.ERROR_800} />;

const styles = StyleSheet.create({
  tile: {
    padding: Sizing.MD,
    gap: Sizing.SM,
    borderWidth: 1,
    borderColor: Colours.NAVY_100,
    borderRadius: Sizing.XS,
    backgroundColor: Colours.WHITE,
  },
  active: {backgroundColor: Colours.TEAL_25, borderColor: Colours.TEAL_800},
  card: {gap: Sizing.XS},
  row: {flexDirection: 'row', alignItems: 'center', gap: Sizing.XS},
  delete: {position: 'absolute', top: Sizing.MD, right: Sizing.MD},
  wrong: {borderColor: Colours.ERROR_800},
});
