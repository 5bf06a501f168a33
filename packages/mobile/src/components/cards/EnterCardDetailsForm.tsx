import {useState} from 'react';
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {t} from '../../i18n/i18n';
import {useCheckoutCtx} from '../../state/checkoutV3/CheckoutV3Context';
import {CheckoutV3ReducerActionType} from '../../state/checkoutV3/checkoutV3Reducer';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';
import {AcceptedPaymentCards} from '../AcceptedPaymentCards';
import {Button} from '../Button';
import {ConfirmSlider} from '../ConfirmSlider';
import {Icon} from '../Icon';
import {KelvoText} from '../KelvoText';
import {CardFields, type TokenisedCard} from './CardFields';

export interface TokenisedCardDetails extends TokenisedCard {
  setAsDefault: boolean;
}

interface EnterCardDetailsFormProps {
  /** The card processor's public key. */
  checkoutDotComKey: string;
  handleSetPaymentDetails(card: TokenisedCardDetails): Promise<void> | void;
  handleCancelPress?(): void;
  /** Offers to cancel. */
  saveCardOnly?: boolean;
  /** The first card of an account is its default one. */
  hasNoSavedCards?: boolean;
  /** The card is for one order, and kept only if the patient wants that. */
  isUsedForCheckoutV3?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** A new card, for an order or for the account. */
export function EnterCardDetailsForm({
  checkoutDotComKey,
  handleSetPaymentDetails,
  handleCancelPress,
  saveCardOnly = false,
  hasNoSavedCards = false,
  isUsedForCheckoutV3 = false,
  style,
}: EnterCardDetailsFormProps) {
  const [isDefault, setIsDefault] = useState(hasNoSavedCards);
  return (
    <View style={[styles.form, style]}>
      <View style={[styles.accepted, !isUsedForCheckoutV3 && styles.ruled]}>
        {!isUsedForCheckoutV3 && (
          <KelvoText variation="body2">{t('order:checkout.paymentDetails.acceptedCards')}</KelvoText>
        )}
        <AcceptedPaymentCards />
      </View>
      <CardFields
        checkoutDotComKey={checkoutDotComKey}
        hasIcons={isUsedForCheckoutV3}
        submitTitle={t(`order:checkout.paymentDetails.${isUsedForCheckoutV3 ? 'usedThisCard' : 'saveButtonTitle'}`)}
        onCard={card => handleSetPaymentDetails({...card, setAsDefault: !isUsedForCheckoutV3 && isDefault})}
      >
        {isUsedForCheckoutV3 && <KeepCard />}
        {!isUsedForCheckoutV3 && !hasNoSavedCards && (
          <ConfirmSlider
            Title={DefaultTitle}
            label={t('order:checkout.paymentDetails.setAsDefaultPayment')}
            value={isDefault}
            onValueChange={setIsDefault}
            style={styles.slider}
            testID="save-card-slider"
          />
        )}
        <View style={styles.space} />
      </CardFields>
      {saveCardOnly && handleCancelPress && (
        <Button.Secondary
          title={t('order:checkout.paymentDetails.cancelButtonTitle')}
          handlePress={handleCancelPress}
          testID="cancel-button"
        />
      )}
    </View>
  );
}

const DefaultTitle = () => (
  <KelvoText variation="body2">{t('order:checkout.paymentDetails.setAsDefaultPayment')}</KelvoText>
);

function KeepCard() {
  const {checkoutState, dispatchCheckout} = useCheckoutCtx();
  const isKept = checkoutState.isNewCardToBeSavedToAccount ?? false;
  const title = t('order:checkout.paymentDetails.saveCard');
  return (
    <View style={styles.keep}>
      <Pressable
        role="checkbox"
        aria-checked={isKept}
        aria-label={title}
        hitSlop={Sizing.SM}
        onPress={() =>
          dispatchCheckout({
            type: CheckoutV3ReducerActionType.setNewPaymentCardToBeSaveToAccount,
            payload: {isNewCardToBeSavedToAccount: !isKept},
          })
        }
        testID="save-card-checkbox"
      >
        <Icon name={isKept ? 'checkbox-marked' : 'checkbox-blank-outline'} color={Colours.TEAL_800} />
      </Pressable>
      <KelvoText aria-hidden variation="body2" style={styles.keepTitle}>
        {title}
      </KelvoText>
    </View>
  );
}

const styles = StyleSheet.create({
  form: {flexGrow: 1, gap: Sizing.MD},
  accepted: {flexDirection: 'row', alignItems: 'center', gap: Sizing.XS},
  ruled: {paddingBottom: Sizing.MD, borderBottomWidth: 1, borderBottomColor: Colours.NAVY_50},
  slider: {backgroundColor: Colours.WHITE, borderColor: Colours.NAVY_100},
  keep: {flexDirection: 'row', alignItems: 'center', gap: Sizing.SM},
  keepTitle: {flex: 1},
  // The buttons stand at the bottom of a high screen.
  space: {flexGrow: 1},
});
