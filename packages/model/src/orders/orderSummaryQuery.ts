import {
  array,
  bool,
  enumValue,
  model,
  modelValidator,
  opaqueText,
  optional,
  text,
  type Validated,
} from '@kelvo/validation';
import {validateQueryOptions} from '../rest/queryOptions';
import {OnHoldReason} from './onHoldReason';
import {DeliveryCategoryFilter, OrderStateFilter} from './orderFilters';

export const orderSummaryFilterModel = model({
  customerId: optional(array(opaqueText())),
  state: optional(enumValue(OrderStateFilter)),
  deliveryCategory: optional(enumValue(DeliveryCategoryFilter)),
  searchQuery: optional(text()),
  healthcareProviderIds: optional(array(text())),
  deliveryProvider: optional(text()),
  pharmacyBranchId: optional(text()),
  manifestDeliveryProvider: optional(text()),
  estimatedDeliveryDates: optional(text()),
  secureDeliveryCode: optional(text()),
  onHoldReasons: optional(array(enumValue(OnHoldReason))),
  healthcareProviderSuppressAllCommsToCustomer: optional(bool()),
});
export type OrderSummaryFilter = Validated<typeof orderSummaryFilterModel>;
export const validateOrderSummaryQuery = validateQueryOptions(
  modelValidator(orderSummaryFilterModel),
  'created',
  'ordered',
  // The patient's app names the same date so.
  'created_at',
);
