import {
  any,
  bool,
  enumValue,
  integer,
  isoDate,
  isoDateTime,
  model,
  modelValidator,
  opaqueText,
  optional,
  text,
  type Validated,
} from '@kelvo/validation';
import {DeliveryCategory} from './deliveryCategory';
import {validateDeliveryConfigurationPerDay} from './deliveryConfiguration';
import {DeliveryProvider} from './deliveryProvider';

/** How far from the pharmacy a courier goes. */
export const DeliveryRadius = {
  Standard: 'Standard',
  Extended: 'Extended',
} as const;
export type DeliveryRadius = (typeof DeliveryRadius)[keyof typeof DeliveryRadius];
export const validDeliveryRadius = Object.values(DeliveryRadius);

export const DeliveryCostModel = {
  Fixed: 'fixed',
  Dynamic: 'dynamic',
  DynamicBasedOnDistance: 'dynamic_based_on_distance',
} as const;
export type DeliveryCostModel = (typeof DeliveryCostModel)[keyof typeof DeliveryCostModel];
export const validDeliveryCostModel = Object.values(DeliveryCostModel);

/**
 * One way in which the orders of a healthcare provider leave a pharmacy branch. Costs are in pence: 0 is free, an
 * absent one means that the option has no price for such orders.
 */
export const deliveryOptionValidationModel = model({
  id: opaqueText(),
  name: opaqueText(),
  provider: enumValue(DeliveryProvider),
  category: enumValue(DeliveryCategory),
  healthcareProviderId: opaqueText(),
  deliveryRadius: optional(enumValue(DeliveryRadius)),
  isStandardAvailable: bool(),
  standardCost: optional(integer()),
  isRefrigeratedAvailable: bool(),
  refrigeratedCost: optional(integer()),
  isScheduleTwoControlledAvailable: bool(),
  scheduleTwoControlledCost: optional(integer()),
  isScheduleThreeControlledAvailable: bool(),
  scheduleThreeControlledCost: optional(integer()),
  isSafeCustodyControlledAvailable: bool(),
  safeCustodyControlledCost: optional(integer()),
  isNonSafeCustodyControlledAvailable: bool(),
  nonSafeCustodyControlledCost: optional(integer()),
  isAvailableInRealtimeDeliveryArea: bool(),
  lastBookingDateForChristmas: isoDate(),
  maxExpectedDeliveryTimeFrameInHours: integer(),
  maxDeliveryAttempts: optional(integer()),
  /** Couriers with another model than `fixed` quote a price for each order. */
  costModel: enumValue(DeliveryCostModel),
  dynamicCostRoundupIncrement: optional(integer()),
  dynamicCostRoundupValue: optional(integer()),
  dynamicCostBaseCost: optional(integer()),
  obsoletedAt: optional(isoDate()),
  disabled: optional(bool()),
  courierOptions: any(),
  /** Among postal options the lowest comes first; 0 counts as none. */
  precedence: optional(integer()),
  isFridayFridgeDispatchAvailable: optional(bool()),
  pharmacyBranchId: opaqueText(),
  deliveryConfiguration: validateDeliveryConfigurationPerDay,
  /** For acute NHS patients, whatever the courier carries. */
  acuteCost: optional(integer()),
  preferredDayWeekdayCost: optional(integer()),
  preferredDayWeekendCost: optional(integer()),
});
export type DeliveryOptionRecord = Validated<typeof deliveryOptionValidationModel>;
export const validateDeliveryOption = modelValidator(deliveryOptionValidationModel);

export const deliveryOptionDescription = ({name}: Pick<DeliveryOptionRecord, 'name'>) => name;

export const estimatedDeliveryDatesModel = model({
  earliest: isoDateTime(),
  latest: isoDateTime(),
});
export type EstimatedDeliveryDates = Validated<typeof estimatedDeliveryDatesModel>;
export const validateEstimatedDeliveryDates = modelValidator(estimatedDeliveryDatesModel);

const confirmDeliveryOptionModel = model({
  deliveryOptionId: opaqueText(),
  /** For a courier. */
  timeslotId: optional(opaqueText()),
  deliveryInstructions: optional(text()),
});
export type ConfirmDeliveryOptionRequest = Validated<typeof confirmDeliveryOptionModel>;
export const validateConfirmDeliveryOption = modelValidator(confirmDeliveryOptionModel);
