import type {OrderCheckoutSettableData, OrderCheckoutState} from '@kelvo/model';
import {logFailure} from '../../api/logFailure';
import {useStores} from '../../api/StoresContext';
import {t} from '../../i18n/i18n';
import {showToast} from '../../platform/toast';
import {isWaitingForPatient} from '../orders/orderRules';
import {useCheckout} from './CheckoutContext';
import {stepToMend} from './stepToMend';

type Choices = Omit<OrderCheckoutSettableData, 'hash'>;

/** What every step of the checkout says when something fails. */
export const tellCheckoutFailure = () =>
  showToast({type: 'warning', text1: t('order:checkout.orderSummary.somethingWentWrong')});

/** How each step of the checkout saves what the patient has chosen. */
export function useStepSave() {
  const {orders} = useStores();
  const {checkoutState, saveCheckout, isSaving} = useCheckout();
  const {id, hash} = checkoutState.checkoutDetails?.data ?? {};

  /**
   * Gives the new record once the pharmacy has accepted the choices, for the step to lead on. Else it gives nothing:
   * the patient has been told, or is being led to where the record belongs. It never fails.
   *
   * `withoutDelivery` is sent instead if the delivery chosen earlier is no longer offered: the pharmacy then refuses a
   * new address with it.
   */
  async function saveStep(choices: Choices, withoutDelivery?: Choices): Promise<OrderCheckoutState | undefined> {
    if (!id || !hash) return undefined;
    try {
      const record = await saveCheckout(id, async () => {
        const answer = await orders.saveCheckoutProgress(id, {...choices, hash});
        if (!withoutDelivery || stepToMend(answer.errors) !== 'DeliveryMethod') return answer;
        return orders.saveCheckoutProgress(id, {...withoutDelivery, hash: answer.data.hash});
      });
      // One that is over shows by its details.
      if (!isWaitingForPatient(record.data.state)) return undefined;
      if (!record.errors?.length) return record;
      if (!stepToMend(record.errors)) tellCheckoutFailure();
    } catch (error) {
      logFailure('Failed to save the checkout', error);
      tellCheckoutFailure();
    }
    return undefined;
  }

  return {saveStep, isSaving};
}
