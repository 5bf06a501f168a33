/*
 * Builds sample delivery options for three healthcare providers out of small shared pieces. Two
 * helpers spread daily configurations over the week and one price over several cost fields, and
 * each later option is a spread of an earlier one with its differences written after it. An edit
 * to an early fixture therefore reaches those derived from it, apart from the fields they replace.
 * Spreads are shallow, so a new deliveryConfiguration replaces the old one whole.
 */
import {KnownHealthcareProviderId} from '../healthcareProviders/knownHealthcareProviderId';
import {KnownPharmacyBranchIds} from '../healthcareProviders/pharmacyBranch';
import {DeliveryCategory} from './deliveryCategory';
import type {DeliveryConfiguration, DeliveryConfigurationPerDay} from './deliveryConfiguration';
import {DeliveryCostModel, type DeliveryOptionRecord, DeliveryRadius} from './deliveryOption';
import {DeliveryProvider} from './deliveryProvider';

/**
 * Saturday falls back to the weekday and Sunday to Saturday: one argument fills the week, two set
 * the weekend apart, three give Sunday its own hours. Days filled by the same argument share one
 * object, so changing one in place changes the others.
 */
const everyWeek = (
  weekday: DeliveryConfiguration,
  saturday = weekday,
  sunday = saturday,
): DeliveryConfigurationPerDay => ({
  monday: weekday,
  tuesday: weekday,
  wednesday: weekday,
  thursday: weekday,
  friday: weekday,
  saturday,
  sunday,
});

/**
 * acuteCost and the preferred-day costs are not among these and stay absent.
 */
const classCosts = (cost: number) => ({
  standardCost: cost,
  refrigeratedCost: cost,
  scheduleTwoControlledCost: cost,
  scheduleThreeControlledCost: cost,
  safeCustodyControlledCost: cost,
  nonSafeCustodyControlledCost: cost,
});

const withoutCourier: DeliveryConfiguration = {
  isDeliveryAvailable: true,
  timeAvailableForSelectionFrom: '00:00',
  timeAvailableForSelectionTo: '23:59',
};

/** Four hours long, every quarter of an hour. */
const slots = {
  slotLengthInMins: 240,
  slotGranularityInMins: 15,
  minsBeforeSlotItStopsBeingAvailableForSelection: 30,
  minsBeforeSlotItStopsBeingAvailableForBooking: 25,
};

/**
 * Weekday slots start from 10:00 to 17:00 every 15 minutes, which makes 29 starts, and the last
 * one runs until 21:00. The weekend has no courier.
 */
export const mockNhsDeliveryOption: DeliveryOptionRecord = {
  id: '62c4b69e-c0cc-427f-bf3a-13b95d3c9aaf',
  name: '4 Hour Timeslot',
  provider: DeliveryProvider.Gophr,
  category: DeliveryCategory.Realtime,
  healthcareProviderId: KnownHealthcareProviderId.NHS,
  deliveryRadius: DeliveryRadius.Standard,
  isStandardAvailable: true,
  isRefrigeratedAvailable: true,
  isScheduleTwoControlledAvailable: true,
  isScheduleThreeControlledAvailable: true,
  isSafeCustodyControlledAvailable: true,
  isNonSafeCustodyControlledAvailable: true,
  ...classCosts(0),
  costModel: DeliveryCostModel.Fixed,
  isAvailableInRealtimeDeliveryArea: true,
  lastBookingDateForChristmas: new Date('2020-12-23'),
  maxExpectedDeliveryTimeFrameInHours: 4,
  maxDeliveryAttempts: 2,
  pharmacyBranchId: KnownPharmacyBranchIds.London,
  deliveryConfiguration: everyWeek(
    {
      ...withoutCourier,
      lastBookingTimeForSameDayDispatch: '15:00',
      realtimeDeliveryConfiguration: {
        ...slots,
        firstSlotStartTime: '10:00',
        lastSlotStartTime: '17:00',
        providerLastEarliestPickupTimeOfDay: '17:00',
        providerLastPickupDeadlineOfDay: '17:30',
        isSameDayDeliveryDisabled: true,
      },
    },
    withoutCourier,
  ),
};

/**
 * Takes the key out altogether, where overriding it with undefined would leave the key in the
 * record.
 */
const {deliveryRadius: _, ...nhsOption} = mockNhsDeliveryOption;

/**
 * Keeps the id of mockNhsDeliveryOption, so the two cannot be told apart by id.
 */
export const mockNhsPostalDeliveryOption: DeliveryOptionRecord = {
  ...nhsOption,
  name: 'Postal',
  provider: DeliveryProvider.RoyalMail,
  category: DeliveryCategory.Postal,
  maxExpectedDeliveryTimeFrameInHours: 48,
  deliveryConfiguration: everyWeek(withoutCourier),
};

/**
 * Here 00:00 closes the day at midnight, a minute later than the 23:59 it replaces.
 */
const allDay = {...withoutCourier, timeAvailableForSelectionTo: '00:00'};

/**
 * The prices and the weekly configuration come after the spread and so win over the NHS ones;
 * isSameDayDeliveryDisabled is not carried over. Within a day, the booking cut-off must likewise
 * follow ...slots to replace its 25 minutes.
 */
export const mockDidozerDeliveryOption: DeliveryOptionRecord = {
  ...mockNhsDeliveryOption,
  id: '5a172c9e-f508-4077-908d-b53684f6f358',
  healthcareProviderId: KnownHealthcareProviderId.Didozer,
  deliveryRadius: DeliveryRadius.Extended,
  ...classCosts(500),
  deliveryConfiguration: everyWeek(
    {
      ...allDay,
      lastBookingTimeForSameDayDispatch: '18:00',
      realtimeDeliveryConfiguration: {
        ...slots,
        firstSlotStartTime: '09:00',
        lastSlotStartTime: '18:30',
        providerLastEarliestPickupTimeOfDay: '18:30',
        providerLastPickupDeadlineOfDay: '19:00',
        minsBeforeSlotItStopsBeingAvailableForBooking: 20,
      },
    },
    {
      ...allDay,
      lastBookingTimeForSameDayDispatch: '14:45',
      realtimeDeliveryConfiguration: {
        ...slots,
        firstSlotStartTime: '09:30',
        lastSlotStartTime: '15:15',
        providerLastEarliestPickupTimeOfDay: '15:15',
        providerLastPickupDeadlineOfDay: '15:45',
        minsBeforeSlotItStopsBeingAvailableForBooking: 15,
      },
    },
    {
      ...allDay,
      lastBookingTimeForSameDayDispatch: '11:45',
      realtimeDeliveryConfiguration: {
        ...slots,
        firstSlotStartTime: '09:30',
        lastSlotStartTime: '12:15',
        providerLastEarliestPickupTimeOfDay: '12:15',
        providerLastPickupDeadlineOfDay: '12:45',
        minsBeforeSlotItStopsBeingAvailableForBooking: 20,
      },
    },
  ),
};

const untilEvening = {
  ...slots,
  firstSlotStartTime: '09:00',
  lastSlotStartTime: '18:00',
  providerLastEarliestPickupTimeOfDay: '17:00',
  providerLastPickupDeadlineOfDay: '17:30',
};

/**
 * Shares its id and its 500 pence prices with mockDidozerDeliveryOption. A single argument to
 * everyWeek gives the weekend the same courier slots as the weekdays.
 */
export const mockDidozerDeliveryOptionPackfleet: DeliveryOptionRecord = {
  ...mockDidozerDeliveryOption,
  provider: DeliveryProvider.Packfleet,
  costModel: DeliveryCostModel.Dynamic,
  deliveryConfiguration: everyWeek({
    ...withoutCourier,
    lastBookingTimeForSameDayDispatch: '17:30',
    realtimeDeliveryConfiguration: {...untilEvening, isSameDayDeliveryDisabled: true},
  }),
};

/**
 * Inherits the extended radius and the 500 pence prices; couriers run on weekdays only.
 */
export const mockZodozDeliveryOption: DeliveryOptionRecord = {
  ...mockDidozerDeliveryOption,
  id: '33391894-8cb7-43aa-b252-ff75e5eb39d8',
  healthcareProviderId: KnownHealthcareProviderId.Zodoz,
  costModel: DeliveryCostModel.Dynamic,
  dynamicCostRoundupIncrement: 500,
  deliveryConfiguration: everyWeek(
    {...withoutCourier, lastBookingTimeForSameDayDispatch: '16:00', realtimeDeliveryConfiguration: untilEvening},
    withoutCourier,
  ),
};
