/*
 * Defines the discounts on an order and what each makes free. A discount either brings a cost down
 * to 0 or leaves it alone; none takes off a part. Items and delivery are decided by separate
 * functions, so a discount on the whole order has to be named in both. The rest are the lists of
 * discounts for NHS and private orders, the labels, and the model of a discount with its reason.
 */
import {enumValue, is, model, modelValidator, text, type Validated} from '@kelvo/validation';
import {DeliveryCategory} from '../delivery/deliveryCategory';

export const orderDiscountTypeValues = [
  'full_order_postal_delivery',
  'postal_delivery',
  'full_order',
  'all_delivery',
  'realtime_delivery',
  'free_medication',
  'invoice_paid',
] as const;
export type OrderDiscountType = (typeof orderDiscountTypeValues)[number];

/**
 * These touch the delivery only: for each of them the items keep their cost.
 */
export const nhsOrderDiscountTypes: readonly OrderDiscountType[] = [
  'postal_delivery',
  'all_delivery',
  'realtime_delivery',
];

/**
 * Lacks only 'realtime_delivery' of all the types.
 */
export const privateOrderDiscountTypes: readonly OrderDiscountType[] = [
  'full_order_postal_delivery',
  'postal_delivery',
  'full_order',
  'all_delivery',
  'free_medication',
  'invoice_paid',
];

/**
 * The Record demands a label for each type, so a new discount doesn't compile until it has one.
 */
export const orderDiscountTypeLabels: Readonly<Record<OrderDiscountType, string>> = {
  full_order_postal_delivery: 'FREE order (items & all postal delivery options)',
  postal_delivery: 'FREE delivery (all postal delivery options)',
  full_order: 'FREE order (items & all delivery options)',
  all_delivery: 'FREE delivery (all delivery options)',
  realtime_delivery: 'FREE delivery (realtime delivery options)',
  free_medication: 'FREE medication (all delivery options)',
  invoice_paid: 'HCP INVOICED order (items & all delivery options)',
};

/** An absent cost stays absent, unless the discount makes the delivery free. */
export function getDeliveryCostWithDiscount<Cost extends number | undefined>(
  cost: Cost,
  category: DeliveryCategory,
  discountType?: OrderDiscountType,
): Cost | 0 {
  // Three groups: free whatever the category, free for one category, and no effect on delivery.
  switch (discountType) {
    case 'full_order':
    case 'all_delivery':
    case 'invoice_paid':
      return 0;
    case 'postal_delivery':
    case 'full_order_postal_delivery':
      return category === DeliveryCategory.Postal ? 0 : cost;
    case 'realtime_delivery':
      return category === DeliveryCategory.Realtime ? 0 : cost;
    // Reached without a discount and with 'free_medication', which concerns the items alone. A new
    // type that isn't named above also ends here and leaves the delivery at full cost.
    default:
      return cost;
  }
}

/**
 * The delivery chosen plays no part: with 'full_order_postal_delivery' the items are free even if
 * the order goes by realtime courier. Discounts on delivery alone fall to the default.
 */
export function getItemCostWithDiscount(cost: number, discountType?: OrderDiscountType) {
  switch (discountType) {
    case 'full_order':
    case 'full_order_postal_delivery':
    case 'free_medication':
    case 'invoice_paid':
      return 0;
    default:
      return cost;
  }
}

export const OrderDiscountReason = {
  FailedDelivery: 'failed_delivery',
  ComplimentaryDeliveryClinicStaff: 'complimentary_delivery_clinic_staff',
  ComplimentaryDeliveryPatientComplaint: 'complimentary_delivery_patient_complaint',
  PaymentFreeCheckout: 'payment_free_checkout',
  Other: 'other',
} as const;
export type OrderDiscountReason = (typeof OrderDiscountReason)[keyof typeof OrderDiscountReason];
export const validOrderDiscountReasons = Object.values(OrderDiscountReason);

/**
 * Keyed by the values of the reasons, not by their names in the constant.
 */
export const orderDiscountReasonLabels: Readonly<Record<OrderDiscountReason, string>> = {
  failed_delivery: 'Failed delivery - resending medication',
  complimentary_delivery_clinic_staff: 'Complimentary delivery - clinic staff',
  complimentary_delivery_patient_complaint: 'Complimentary delivery - patient complaint',
  payment_free_checkout: 'Payment-free patient checkout',
  other: 'Other',
};

/**
 * The reason and the note are required along with the type, so a discount can't be recorded
 * without them.
 */
export const orderDiscountDetailsModel = model({
  discountType: is(...orderDiscountTypeValues),
  discountReason: enumValue(OrderDiscountReason),
  discountNote: text(),
});
export type OrderDiscountDetails = Validated<typeof orderDiscountDetailsModel>;
export const validateOrderDiscountDetails = modelValidator(orderDiscountDetailsModel);
