/** Of an order in the prescribing portal, where it waits for a prescription. The pharmacy's orders have an `OrderState`. */
export const OrderStatus = {
  Pending: 'pending',
  Confirmed: 'confirmed',
  ConsultationInProgress: 'consultation_in_progress',
  Rejected: 'rejected',
  Approved: 'approved',
  RxSigned: 'rx_signed',
  Cancelled: 'cancelled',
  OnHold: 'on_hold',
  NoPrescriptionRequired: 'no_prescription_required',
  /** Passed on to the pharmacy's staff automatically. */
  AutoToWorkkelvo: 'auto_to_workkelvo',
} as const;
export type OrderStatus = (typeof OrderStatus)[keyof typeof OrderStatus];

export const resolvedOrderStatuses: readonly OrderStatus[] = [
  OrderStatus.RxSigned,
  OrderStatus.Rejected,
  OrderStatus.Cancelled,
  OrderStatus.NoPrescriptionRequired,
  OrderStatus.AutoToWorkkelvo,
];

export const prescriptionCreatedOrderStatuses: readonly OrderStatus[] = [
  OrderStatus.RxSigned,
  OrderStatus.Approved,
  OrderStatus.AutoToWorkkelvo,
];

/** Who a reason concerns. */
export const RejectionReasonType = {
  Patient: 'Patient',
  Prescriber: 'Prescriber',
} as const;
export type RejectionReasonType = (typeof RejectionReasonType)[keyof typeof RejectionReasonType];

export const CancellationReasonType = RejectionReasonType;
export type CancellationReasonType = RejectionReasonType;
