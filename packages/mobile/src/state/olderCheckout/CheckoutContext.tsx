import {FeatureFlags} from '@kelvo/feature-flags';
import {countRemainingUses, findFreeDeliveries} from '@kelvo/model';
import {useIsFocused} from '@react-navigation/native';
import {createContext, type PropsWithChildren, useEffect, useEffectEvent, useMemo, useRef} from 'react';
import {useFeatureFlags} from '../../api/FeatureFlagContext';
import {useProvided} from '../../api/useProvided';
import {useAppNavigation} from '../navigation/navigation';
import {useSessionReducer} from '../session/session';
import {useUsers} from '../user/UserContext';
import {CheckoutActionTypes, type CheckoutState, checkoutReducer, emptyCheckout} from './checkoutReducer';
import {stepToMend} from './stepToMend';
import {type CheckoutRecord, useCheckoutRecord} from './useCheckoutRecord';
import {useOrderThatIsOver} from './useOrderOutcome';

interface CheckoutValue extends CheckoutRecord {
  checkoutState: CheckoutState;
  /** Prices before a discount show beside those after it. */
  discountedRtdDeliveryEnabled: boolean;
}

export const CheckoutContext = createContext<CheckoutValue>({
  checkoutState: emptyCheckout,
  discountedRtdDeliveryEnabled: false,
  isSaving: false,
  dispatchCheckout() {},
  openCheckout: async () => undefined,
  async fetchCheckoutDetails() {},
  saveCheckout: (_orderId, send) => send(),
});

export function CheckoutProvider({children, initialValue}: PropsWithChildren<{initialValue?: CheckoutState}>) {
  const {activeFlags} = useFeatureFlags();
  const [checkoutState, change] = useSessionReducer(checkoutReducer, emptyCheckout, initialValue);
  const record = useCheckoutRecord(change);
  useErrorRouting(checkoutState);
  useOrderThatIsOver(checkoutState.checkoutDetails);
  useFreeDelivery(record.dispatchCheckout);

  const discountedRtdDeliveryEnabled = activeFlags[FeatureFlags.CheckoutPricingStylingV2] === true;
  const value = useMemo(
    () => ({checkoutState, discountedRtdDeliveryEnabled, ...record}),
    [checkoutState, discountedRtdDeliveryEnabled, record],
  );
  return <CheckoutContext value={value}>{children}</CheckoutContext>;
}

export const useCheckout = () => useProvided(CheckoutContext, 'Checkout');

/** Brings the patient back to the step that the pharmacy didn't accept. */
function useErrorRouting({checkoutDetails, paymentDetails}: CheckoutState) {
  const {navigate} = useAppNavigation();
  // Whoever reads the help meanwhile isn't moved before their return.
  const isShown = useIsFocused();
  const errors = checkoutDetails?.errors;
  const followed = useRef<typeof errors>(undefined);

  const route = useEffectEvent(() => {
    // Each answer counts once: a card entered or deleted since then must not lead back to the payment that it mends.
    if (followed.current === errors) return;
    followed.current = errors;
    const screen = stepToMend(errors);
    if (screen === 'EnterPayment') {
      const hasSavedCards = Boolean(checkoutDetails?.data.savedCards?.cards?.length);
      const addDifferentCard = hasSavedCards && paymentDetails !== undefined;
      navigate('Checkout', {screen, params: {addDifferentCard}});
    } else if (screen) {
      navigate('Checkout', {screen});
    } else if (errors?.some(({id}) => id === 'ORDER_AMENDED_ERROR')) {
      console.error('order amended error');
    }
  });

  // biome-ignore lint/correctness/useExhaustiveDependencies: the pharmacy's errors are what triggers
  useEffect(() => {
    if (isShown) route();
  }, [isShown, errors]);
}

function useFreeDelivery(dispatchCheckout: CheckoutValue['dispatchCheckout']) {
  const {userState, getCustomerPromotions} = useUsers();
  const {promotions} = userState;

  useEffect(() => {
    if (!promotions) {
      // Without them no free delivery shows.
      getCustomerPromotions().catch(() => {});
      return;
    }
    const promotion = findFreeDeliveries(promotions);
    if (!promotion) return;
    const freeDeliveriesRemaining = countRemainingUses(promotion);
    dispatchCheckout({
      type: CheckoutActionTypes.SetFreeDeliveryPromotion,
      payload: {freeDeliveryPromotion: promotion, freeDeliveriesRemaining},
    });
  }, [promotions, getCustomerPromotions, dispatchCheckout]);
}
