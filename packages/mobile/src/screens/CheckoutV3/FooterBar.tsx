/*
 * Draws the bar at the foot of a checkout step: before the Pay step the item cost, which opens the
 * order summary, and at the Pay step the terms if the order needs them. Whether its button works
 * is derived afresh on each render from the checkout state, the two order queries and the payment
 * status. One helper judges the earlier steps, another the placing of the order. The bar
 * dispatches nothing itself and hands presses to its parent.
 */
import {type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {Button} from '../../components/Button';
import {Icon} from '../../components/Icon';
import {KelvoText} from '../../components/KelvoText';
import {Surface} from '../../components/Surface';
import {t} from '../../i18n/i18n';
import {useCheckoutCtx} from '../../state/checkoutV3/CheckoutV3Context';
import {type CheckoutV3State, CheckoutV3Step} from '../../state/checkoutV3/checkoutV3Reducer';
import {savedCardHasExpired} from '../../state/dates/cardExpiry';
import {usePayment} from '../../state/payment/PaymentContext';
import {useOrderCheckoutMetaData, useOrderSummary} from '../../state/queries/checkoutQueries';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';
import {costText} from './costText';
import {TermsConditions} from './Pay/TermsConditions';

interface FooterBarProps {
  onContinue(): Promise<void> | void;
  onOrderSummaryPress(): void;
  style?: StyleProp<ViewStyle>;
}

/** The running cost and the way on. */
export function FooterBar({onContinue, onOrderSummaryPress, style}: FooterBarProps) {
  const {checkoutState} = useCheckoutCtx();
  const {activeStep, isOrderSummaryOverlayVisible} = checkoutState;
  const summary = useOrderSummary();
  const meta = useOrderCheckoutMetaData();
  const {isPaying} = usePayment();
  const isPayStep = activeStep === CheckoutV3Step.Pay;
  // False while the metadata loads, which hides the terms but doesn't open the way to pay, since
  // isSeen needs the metadata as well.
  const needsTerms = meta.data?.isTermsAndConditionsAgreementRequired ?? false;

  // Nobody pays what they haven't seen.
  const isSeen = Boolean(summary.data && meta.data && !summary.isError && !meta.isError);
  // Only the Pay step depends on isSeen, which also turns false when a refetch fails while older
  // data is still cached. The earlier steps go by the checkout state alone, so a cost that is
  // still loading doesn't hold them up.
  const mayContinue = isPayStep
    ? isSeen && mayPlaceOrder(checkoutState, {needsTerms, totalCost: summary.data?.totalCost})
    : mayLeaveStep(checkoutState);

  // The button is disabled during a payment so that a second press can't start another, but it
  // isn't dimmed then, as it shows progress instead.
  return (
    <View style={styles.footer} testID="footer-continue-button">
      {isPayStep && needsTerms && <TermsConditions />}
      <View style={[styles.row, style]}>
        {!isPayStep && (
          <Surface onPress={onOrderSummaryPress} pressedOpacity={0.8} style={styles.summary} testID="cko-summary">
            <KelvoText variation="T1">{costText(summary.data?.itemCost)}</KelvoText>
            <View style={styles.items}>
              <KelvoText variation="ostrel-label">{summary.data?.items}</KelvoText>
              <Icon name={isOrderSummaryOverlayVisible ? 'chevron-down' : 'chevron-up'} size={16} />
            </View>
          </Surface>
        )}
        <Button.Primary
          title={t(`checkout:navigation.footer.${isPayStep ? 'continuePay' : 'continue'}`)}
          testID="cko-continue-btn"
          handlePress={onContinue}
          disabled={!mayContinue || isPaying}
          disabledStyle={!isPaying && styles.disabled}
          inProgress={isPaying}
          containerStyle={isPayStep ? styles.wide : styles.narrow}
        />
      </View>
    </View>
  );
}

/**
 * ReviewOrder can be left at once. Delivery needs an address, and an option only where options are
 * displayed: an address without an option passes when shouldDisplayDeliveryOptions is false and
 * fails when it is true. Any other step gives false.
 */
const mayLeaveStep = (checkout: CheckoutV3State) =>
  checkout.activeStep === CheckoutV3Step.ReviewOrder ||
  (checkout.activeStep === CheckoutV3Step.Delivery &&
    Boolean(checkout.selectedAddress) &&
    (!checkout.shouldDisplayDeliveryOptions || Boolean(checkout.selectedDeliveryOption)));

/**
 * The order of the checks matters: the terms come before the cost, so a free order waits for them
 * too. With needsTerms true and a total of 0, an unticked box gives false and a ticked one true,
 * with no card looked at.
 */
function mayPlaceOrder(
  {isTermsConditionsSelected, selectedPaymentCard}: CheckoutV3State,
  {needsTerms, totalCost}: {needsTerms: boolean; totalCost?: number},
) {
  if (needsTerms && !isTermsConditionsSelected) return false;
  // Compared strictly, so an undefined total isn't taken for a free order and goes on to the card
  // check.
  if (totalCost === 0) return true;
  const {savedCard, newCard} = selectedPaymentCard ?? {};
  // A saved card wins over a new one, and a new one counts only while it is selected. Whichever is
  // found must also not have expired.
  const card = savedCard ?? (newCard?.isSelected ? newCard : undefined);
  return card !== undefined && !savedCardHasExpired(card);
}

const styles = StyleSheet.create({
  footer: {padding: Sizing.MD, gap: Sizing.MD, borderTopWidth: 1, borderTopColor: Colours.NAVY_50},
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: Sizing.MD},
  summary: {flex: 1},
  items: {flexDirection: 'row', alignItems: 'center', gap: Sizing.XS},
  narrow: {width: 160},
  wide: {flex: 1},
  disabled: {opacity: 0.25},
});
