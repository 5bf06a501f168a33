import {omit} from '@kelvo/utilities';
import {model, modelValidator, opaqueText, partialProps, type Validated} from '@kelvo/validation';
import {payForOrderModel} from '../checkout/payForOrder';

// What the pharmacy's staff ask for a parcel.

export const renewLabelModel = model({
  pdfKey: opaqueText(),
  pharmacyBranchId: opaqueText(),
});
export type RenewLabel = Validated<typeof renewLabelModel>;
export const validateRenewLabelQuery = partialProps(renewLabelModel);

export const postalNotificationModel = model({
  orderId: opaqueText(),
});
export type PostalNotification = Validated<typeof postalNotificationModel>;
export const validatePostalNotification = modelValidator(postalNotificationModel);

/** Where and how an order goes out again; its items and their payment stay as they are. */
export const redeliverOrderModel = omit(payForOrderModel, 'orderItemIds', 'orderState', 'payment');
export type RedeliverOrder = Validated<typeof redeliverOrderModel>;
export const validateRedeliverOrder = modelValidator(redeliverOrderModel);
