import type {OrderCheckoutSettableData, OrderCheckoutState} from '@kelvo/model';
import {useState} from 'react';
import {logFailure} from '../../api/logFailure';
import {useStores} from '../../api/StoresContext';
import {t} from '../../i18n/i18n';
import {showToast} from '../../platform/toast';
import {useCheckout} from './CheckoutContext';
import {CheckoutActionTypes} from './checkoutReducer';
import {stepToMend} from './stepToMend';

type Choices = Omit<OrderCheckoutSettableData, 'hash'>;

/** What every step of the checkout says when something fails. */
export const tellCheckoutFailure = () =>
  showToast({type: 'warning', text1: t('order:checkout.orderSummary.somethingWentWrong')});

/** How each step of the checkout saves what the patient has chosen. */
export function useStepSave() {
  const {orders} = useStores();
  const {checkoutState, dispatchCheckout, fetchCheckoutDetails} = useCheckout();
  const {id, hash} = checkoutState.checkoutDetails?.data ?? {};
  const [isSaving, setIsSaving] = useState(false);

  /**
   * Gives the new record once the pharmacy has accepted the choices, for the step to lead on. Else it gives nothing:
   * the patient has been told, or is being led to the step that the errors are about. It never fails.
   *
   * `withoutDelivery` is sent instead if the delivery chosen earlier is no longer offered: the pharmacy then refuses a
   * new address with it.
   */
  async function saveStep(choices: Choices, withoutDelivery?: Choices): Promise<OrderCheckoutState | undefined> {
    if (!id || !hash) return undefined;
    setIsSaving(true);
    try {
      let payload = await orders.saveCheckoutProgress(id, {...choices, hash});
      if (withoutDelivery && stepToMend(payload.errors) === 'DeliveryMethod')
        payload = await orders.saveCheckoutProgress(id, {...withoutDelivery, hash: payload.data.hash});
      dispatchCheckout({type: CheckoutActionTypes.SetCheckoutDetails, payload});
      if (!payload.errors?.length) return payload;
      if (!stepToMend(payload.errors)) tellCheckoutFailure();
    } catch (error) {
      logFailure('Failed to save the checkout', error);
      tellCheckoutFailure();
      // It may have been saved, though the answer was lost: the next try then needs the new hash.
      void fetchCheckoutDetails(id);
    } finally {
      setIsSaving(false);
    }
    return undefined;
  }

  return {saveStep, isSaving};
}
