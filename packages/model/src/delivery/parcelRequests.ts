import {model, modelValidator, opaqueText, optional, partialProps, real, text, type Validated} from '@kelvo/validation';
import {capitalise} from '../validation/validators';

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

export const redeliverOrderModel = model({
  id: opaqueText(),
  deliveryLine1: text(),
  deliveryLine2: text(undefined, 0),
  deliveryLine3: text(undefined, 0),
  deliveryPostTown: capitalise(text()),
  deliveryPostcode: capitalise(text()),
  deliveryLatitude: optional(real()),
  deliveryLongitude: optional(real()),
  deliveryOrganisationName: optional(text()),
  deliveryBuildingName: optional(text()),
  deliverySubBuildingName: optional(text()),
  deliveryStreetNumber: optional(text()),
  deliveryStreetName: optional(text()),
  attemptId: optional(opaqueText()),
  deliveryOptionId: opaqueText(),
  timeslotId: optional(opaqueText()),
  deliveryInstructions: optional(text()),
  distance: optional(real()),
});
export type RedeliverOrder = Validated<typeof redeliverOrderModel>;
export const validateRedeliverOrder = modelValidator(redeliverOrderModel);
