export const PrescriptionEventType = {
  Accepted: 'ACCEPTED',
  Paid: 'PAID',
  Dispatched: 'DISPATCHED',
  Delivered: 'DELIVERED',
  Cancelled: 'CANCELLED',
  Rejected: 'REJECTED',
  Dispensed: 'DISPENSED',
  Packed: 'PACKED',
  Checked: 'CHECKED',
  Signed: 'SIGNED',
  PhysicalPrescriptionReceived: 'PHYSICAL_PRESCRIPTION_RECEIVED',
  TrackingUrlAdded: 'TRACKINGURLADDED',
  PrescriptionNoMoreDispensesAllowed: 'PRESCRIPTION_NO_MORE_DISPENSES_ALLOWED',
} as const;
export type PrescriptionEventType = (typeof PrescriptionEventType)[keyof typeof PrescriptionEventType];

/** Events that leave the prescription's status as it was. */
export const nonStatusPrescriptionEventTypes: readonly PrescriptionEventType[] = [
  PrescriptionEventType.PhysicalPrescriptionReceived,
  PrescriptionEventType.TrackingUrlAdded,
  PrescriptionEventType.PrescriptionNoMoreDispensesAllowed,
];

/** The same for the partner who sent the prescription: whether it is paid for doesn't concern them. */
export const nonPartnerStatusPrescriptionEventTypes: readonly PrescriptionEventType[] = [
  PrescriptionEventType.PhysicalPrescriptionReceived,
  PrescriptionEventType.TrackingUrlAdded,
  PrescriptionEventType.Paid,
  PrescriptionEventType.PrescriptionNoMoreDispensesAllowed,
];
