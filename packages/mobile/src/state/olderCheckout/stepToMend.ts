import type {OrderCheckoutState} from '@kelvo/model';

/** The step that the patient must do again after the pharmacy's errors, if it is one of theirs. */
export function stepToMend(errors: OrderCheckoutState['errors']): 'EnterPayment' | 'DeliveryMethod' | undefined {
  const ids = new Set(errors?.map(({id}) => id));
  if (ids.has('PAYMENT_ERROR')) return 'EnterPayment';
  return ids.has('TIMESLOT_ERROR') || ids.has('DELIVERY_OPTION_ERROR') ? 'DeliveryMethod' : undefined;
}
