import {bool, isoDateTime, model, modelValidator, optional, text, type Validated} from '@kelvo/validation';

/** Where a customer's push messages go. */
export const saveCustomerFcmTokenModel = model({
  fcmKey: text(),
  platform: optional(text()),
  userId: text(),
  deviceId: text(),
  lastUpdated: optional(isoDateTime()),
});
export type SaveCustomerFcmToken = Validated<typeof saveCustomerFcmTokenModel>;
export const validateSaveCustomerFcmTokenRequest = modelValidator(saveCustomerFcmTokenModel);

/** The patient was asked to allow push messages. */
export const customerNotificationModalSeenUpdateModel = model({seen: bool()});
export type CustomerNotificationModalSeenUpdate = Validated<typeof customerNotificationModalSeenUpdateModel>;
export const validateNotificationModalSeenUpdate = modelValidator(customerNotificationModalSeenUpdateModel);
