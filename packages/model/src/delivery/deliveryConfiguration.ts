import {bool, enumValue, integer, model, modelValidator, optional, timeOfDay, type Validated} from '@kelvo/validation';

export const DaysOfTheWeek = {
  Monday: 'Monday',
  Tuesday: 'Tuesday',
  Wednesday: 'Wednesday',
  Thursday: 'Thursday',
  Friday: 'Friday',
  Saturday: 'Saturday',
  Sunday: 'Sunday',
} as const;
export type DaysOfTheWeek = (typeof DaysOfTheWeek)[keyof typeof DaysOfTheWeek];
export const validDaysOfTheWeek = Object.values(DaysOfTheWeek);
export const validateDaysOfTheWeek = enumValue(DaysOfTheWeek);

/** How a courier's timeslots are laid out on one weekday. */
const realtimeDeliveryConfigurationModel = model({
  /** From the start of one slot to the start of the next. */
  slotGranularityInMins: integer(),
  slotLengthInMins: integer(),
  firstSlotStartTime: timeOfDay(),
  lastSlotStartTime: timeOfDay(),
  minsBeforeSlotItStopsBeingAvailableForSelection: integer(),
  minsBeforeSlotItStopsBeingAvailableForBooking: integer(),
  providerLastEarliestPickupTimeOfDay: timeOfDay(),
  /** For the slots that end after it. */
  providerLastPickupDeadlineOfDay: timeOfDay(),
  isSameDayDeliveryDisabled: optional(bool()),
});
export type RealtimeDeliveryConfiguration = Validated<typeof realtimeDeliveryConfigurationModel>;

const deliveryConfigurationModel = model({
  isDeliveryAvailable: bool(),
  /** Ordered before it, a parcel still leaves the same day. */
  lastBookingTimeForSameDayDispatch: optional(timeOfDay()),
  timeAvailableForSelectionFrom: optional(timeOfDay()),
  /** "00:00" is the end of the day. */
  timeAvailableForSelectionTo: optional(timeOfDay()),
  /** Without one no courier delivers on that weekday. */
  realtimeDeliveryConfiguration: optional(modelValidator(realtimeDeliveryConfigurationModel)),
});
export type DeliveryConfiguration = Validated<typeof deliveryConfigurationModel>;
export const validateDeliveryConfiguration = modelValidator(deliveryConfigurationModel);

const deliveryConfigurationPerDayModel = model({
  monday: validateDeliveryConfiguration,
  tuesday: validateDeliveryConfiguration,
  wednesday: validateDeliveryConfiguration,
  thursday: validateDeliveryConfiguration,
  friday: validateDeliveryConfiguration,
  saturday: validateDeliveryConfiguration,
  sunday: validateDeliveryConfiguration,
});
export type DeliveryConfigurationPerDay = Validated<typeof deliveryConfigurationPerDayModel>;
export const validateDeliveryConfigurationPerDay = modelValidator(deliveryConfigurationPerDayModel);

/** The day by its English name, in capitals or not. */
export function getDeliveryConfigurationForDay(
  {deliveryConfiguration}: {deliveryConfiguration: DeliveryConfigurationPerDay},
  dayName: string,
): DeliveryConfiguration | undefined {
  const weekday = dayName.toLowerCase();
  return Object.entries(deliveryConfiguration).find(([day]) => day === weekday)?.[1];
}
