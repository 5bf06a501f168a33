/**
 * Holds the fixed values that describe a refund request, namely its extent, its status, why it was
 * asked for and why it was rejected, with the English texts for three of these. Each set is a
 * constant object, and a type of the same name is derived from its values, so one import serves
 * both uses. The label records are keyed by the values, not by the property names, so a value can
 * be looked up directly.
 */
export const AuthorizationRefundType = {
  Full: 'FULL',
  Partial: 'PARTIAL',
} as const;
/**
 * Resolves to 'FULL' | 'PARTIAL'. A new entry in the constant widens the type by itself.
 */
export type AuthorizationRefundType = (typeof AuthorizationRefundType)[keyof typeof AuthorizationRefundType];

/**
 * The `Record` type makes the compiler demand a text for every value, so a new refund type without
 * a label doesn't build.
 */
export const refundTypeLabels: Readonly<Record<AuthorizationRefundType, string>> = {
  FULL: 'Full',
  PARTIAL: 'Partial',
};

/**
 * There are no labels for these. `Rejected` and `Declined` are distinct values and must not be
 * merged, and nothing here restricts which status may follow which.
 */
export const AuthorizationRefundStatus = {
  AwaitingApproval: 'AWAITING_APPROVAL',
  Rejected: 'REJECTED',
  Pending: 'PENDING',
  Refunded: 'REFUNDED',
  Declined: 'DECLINED',
} as const;
export type AuthorizationRefundStatus = (typeof AuthorizationRefundStatus)[keyof typeof AuthorizationRefundStatus];

/**
 * The order here carries no meaning for display; the label record below has its own. A reason
 * added here needs a label there too, placed where its text falls in the alphabet.
 */
export const AuthorizationRefundReason = {
  OutOfStock: 'OUT_OF_STOCK',
  CourierDelays: 'COURIER_DELAYS',
  SameDayDeliveryNotAvailable: 'SAME_DAY_DELIVERY_NOT_AVAILABLE',
  PatientComplainedPriceTooHigh: 'PATIENT_COMPLAINED_PRICE_TOO_HIGH',
  PatientNoLongerRequires: 'PATIENT_NO_LONGER_REQUIRES',
  OrderDeliveryTookTooLong: 'ORDER_DELIVERY_TOOK_TOO_LONG',
  MedicationDamaged: 'MEDICATION_DAMAGED',
  ExemptPatientCharged: 'EXEMPT_PATIENT_CHARGED',
  PatientChargedForIncorrectQuantity: 'PATIENT_CHARGED_FOR_INCORRECT_QUANTITY',
  ClinicalOrTechnicalError: 'CLINICAL_OR_TECHNICAL_ERROR',
  Miscellaneous: 'MISCELLANEOUS',
  CombinedOrders: 'COMBINED_ORDERS',
  MissedCutOffTimes: 'MISSED_CUT_OFF_TIMES',
  PatientComplaint: 'PATIENT_COMPLAINT',
} as const;
export type AuthorizationRefundReason = (typeof AuthorizationRefundReason)[keyof typeof AuthorizationRefundReason];

/** In the order in which staff choose from them: by their text. */
export const authorizationRefundReasonLabels: Readonly<Record<AuthorizationRefundReason, string>> = {
  CLINICAL_OR_TECHNICAL_ERROR: 'Clinical error or technical issue',
  COMBINED_ORDERS: 'Combined orders',
  COURIER_DELAYS: 'Courier delays',
  OUT_OF_STOCK: 'Medication is out of stock',
  MEDICATION_DAMAGED: 'Medication was damaged in transit',
  MISCELLANEOUS: 'Miscellaneous',
  MISSED_CUT_OFF_TIMES: 'Missed cut off times',
  ORDER_DELIVERY_TOOK_TOO_LONG: 'Order wasn’t delivered within a reasonable time frame',
  PATIENT_CHARGED_FOR_INCORRECT_QUANTITY: 'Patient charged for incorrect quantity',
  PATIENT_COMPLAINT: 'Patient complaint',
  PATIENT_NO_LONGER_REQUIRES: 'Patient no longer requires medication',
  PATIENT_COMPLAINED_PRICE_TOO_HIGH: 'Patient thinks price is too expensive',
  EXEMPT_PATIENT_CHARGED: 'Patient was charged despite having an exemption',
  SAME_DAY_DELIVERY_NOT_AVAILABLE: 'Same day delivery not available',
};

/**
 * Why a refund request was turned down, as opposed to why it was made. The property name and the
 * value can differ: `UnableToChangeFourHourTimeSlotAsDriverAllocated` stands for
 * 'UNABLE_TO_CHANGE_TIMESLOT', so look labels up by value.
 */
export const AuthorizationRefundRejectionReason = {
  OrderAlreadyDispatched: 'ORDER_ALREADY_DISPATCHED',
  PatientMissedDelivery: 'PATIENT_MISSED_DELIVERY',
  UnableToChangeFourHourTimeSlotAsDriverAllocated: 'UNABLE_TO_CHANGE_TIMESLOT',
  PatientError: 'PATIENT_ERROR',
  DetailsIncorrect: 'DETAILS_INCORRECT',
} as const;
export type AuthorizationRefundRejectionReason =
  (typeof AuthorizationRefundRejectionReason)[keyof typeof AuthorizationRefundRejectionReason];

/**
 * These follow the order of the constant above, not the alphabet. JavaScript keeps the order of
 * such text keys, so a list built from the entries shows them in this order.
 */
export const authorizationRefundRejectionReasonLabels: Readonly<Record<AuthorizationRefundRejectionReason, string>> = {
  ORDER_ALREADY_DISPATCHED: 'Order already dispatched',
  PATIENT_MISSED_DELIVERY: 'Patient missed delivery',
  UNABLE_TO_CHANGE_TIMESLOT: 'Unable to change 4-hour time slot as driver allocated',
  PATIENT_ERROR: 'Patient error',
  DETAILS_INCORRECT: 'Request details incorrect',
};
