import type {OrderCheckoutState} from '@kelvo/model';

/** Who has nothing to pay isn't asked how. */
export const stepAfterDelivery = (record?: OrderCheckoutState) =>
  record?.data.totalCost?.amount === 0 ? 'ConfirmOrder' : 'EnterPayment';
