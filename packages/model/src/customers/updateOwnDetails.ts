import {
  bool,
  isoDateTime,
  legalName,
  model,
  modelValidator,
  nhsNumber,
  optional,
  type Validated,
} from '@kelvo/validation';

/** The patient's names, and what they have been shown. */
export const validateUpdateCustomerPatientRequest = modelValidator({
  givenNames: optional(legalName()),
  familyNames: optional(legalName()),
  welcomeMessageSeen: optional(bool()),
  crowdfundModalSeen: optional(bool()),
  christmasHoursModalSeen: optional(bool()),
  notificationModalSeen: optional(bool()),
  gpUpdatedMessagingSeen: optional(bool()),
  /** When: the question comes back. */
  exemptionUpdateModalSeen: optional(isoDateTime()),
});

export const customerNhsNumberUpdateModel = model({nhsNumber: nhsNumber()});
export type CustomerNhsNumberUpdate = Validated<typeof customerNhsNumberUpdateModel>;
export const validateNhsNumberUpdate = modelValidator(customerNhsNumberUpdateModel);

/** Switches express checkout on or off. */
export const customerAutoOrderingStatusUpdateModel = model({hasAutoOrderingStatus: bool()});
export type CustomerAutoOrderingStatusUpdate = Validated<typeof customerAutoOrderingStatusUpdateModel>;
export const validateAutoOrderingStatusUpdate = modelValidator(customerAutoOrderingStatusUpdateModel);
