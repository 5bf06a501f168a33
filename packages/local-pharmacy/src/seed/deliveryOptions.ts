import {
  DeliveryCategory,
  type DeliveryConfiguration,
  DeliveryCostModel,
  type DeliveryOptionRecord,
  DeliveryProvider,
  isBirminghamPostcode,
  isLondonPostcode,
  KnownHealthcareProviderId,
  KnownPharmacyBranchIds,
} from '@kelvo/model';

/** Where the couriers of each branch go; the post goes everywhere. */
export const courierAreas = [
  {pharmacyBranchId: KnownPharmacyBranchIds.London, isServed: isLondonPostcode},
  {pharmacyBranchId: KnownPharmacyBranchIds.Birmingham, isServed: isBirminghamPostcode},
];

/** Of England and Wales. */
export const bankHolidays = [
  ...['2026-01-01', '2026-04-03', '2026-04-06', '2026-05-04', '2026-05-25', '2026-08-31', '2026-12-25', '2026-12-28'],
  ...['2027-01-01', '2027-03-26', '2027-03-29', '2027-05-03', '2027-05-31', '2027-08-30', '2027-12-27', '2027-12-28'],
  ...['2028-01-03', '2028-04-14', '2028-04-17', '2028-05-01', '2028-05-29', '2028-08-28', '2028-12-25', '2028-12-26'],
];

/** Slots of four hours that start every hour between the two times. */
const courierDay = (
  lastBookingTimeForSameDayDispatch: string,
  firstSlotStartTime: string,
  lastSlotStartTime: string,
  isSameDayDeliveryDisabled = false,
): DeliveryConfiguration => ({
  isDeliveryAvailable: true,
  lastBookingTimeForSameDayDispatch,
  realtimeDeliveryConfiguration: {
    slotLengthInMins: 240,
    slotGranularityInMins: 60,
    firstSlotStartTime,
    lastSlotStartTime,
    minsBeforeSlotItStopsBeingAvailableForSelection: 60,
    minsBeforeSlotItStopsBeingAvailableForBooking: 30,
    providerLastEarliestPickupTimeOfDay: lastSlotStartTime,
    providerLastPickupDeadlineOfDay: lastSlotStartTime,
    isSameDayDeliveryDisabled,
  },
});

/** Offered all day; what is ordered by then leaves the same day. */
const postDay = (lastBookingTimeForSameDayDispatch?: string): DeliveryConfiguration => ({
  isDeliveryAvailable: true,
  lastBookingTimeForSameDayDispatch,
  timeAvailableForSelectionFrom: '00:00',
  timeAvailableForSelectionTo: '00:00',
});

const everyWeek = (weekday: DeliveryConfiguration, weekend: DeliveryConfiguration) => ({
  monday: weekday,
  tuesday: weekday,
  wednesday: weekday,
  thursday: weekday,
  friday: weekday,
  saturday: weekend,
  sunday: weekend,
});

/** Pence: for most orders, and for those that need a fridge or a locked cabinet. */
const costs = (usual: number, special: number) => ({
  standardCost: usual,
  nonSafeCustodyControlledCost: usual,
  refrigeratedCost: special,
  scheduleTwoControlledCost: special,
  scheduleThreeControlledCost: special,
  safeCustodyControlledCost: special,
});

const carriesSpecialOrders = (isAble: boolean) => ({
  isRefrigeratedAvailable: isAble,
  isScheduleTwoControlledAvailable: isAble,
  isScheduleThreeControlledAvailable: isAble,
  isSafeCustodyControlledAvailable: isAble,
});

const courier = {
  category: DeliveryCategory.Realtime,
  ...carriesSpecialOrders(true),
  ...costs(695, 695),
  name: '4 Hour Timeslot',
  maxExpectedDeliveryTimeFrameInHours: 4,
};

const nextDayPost = {
  category: DeliveryCategory.Postal,
  ...carriesSpecialOrders(true),
  // What can't wait two days is upgraded for free.
  ...costs(595, 0),
  maxExpectedDeliveryTimeFrameInHours: 24,
  deliveryConfiguration: everyWeek(postDay('16:00'), postDay()),
};

const options = [
  {
    ...courier,
    id: 'gophr',
    provider: DeliveryProvider.Gophr,
    deliveryConfiguration: everyWeek(courierDay('17:00', '10:00', '18:00'), courierDay('12:00', '10:00', '14:00')),
  },
  {
    ...courier,
    id: 'packfleet',
    provider: DeliveryProvider.Packfleet,
    deliveryConfiguration: everyWeek(
      courierDay('17:30', '09:00', '18:00', true),
      courierDay('17:30', '09:00', '14:00', true),
    ),
  },
  {
    id: 'tracked-48',
    name: 'Tracked 48',
    provider: DeliveryProvider.RoyalMail,
    category: DeliveryCategory.Postal,
    ...carriesSpecialOrders(false),
    ...costs(0, 0),
    maxExpectedDeliveryTimeFrameInHours: 48,
    deliveryConfiguration: everyWeek(postDay('17:00'), postDay()),
  },
  {...nextDayPost, id: 'next-day', name: 'Next Day', provider: DeliveryProvider.DPD, precedence: 1},
  {...nextDayPost, id: 'tracked-24', name: 'Tracked 24', provider: DeliveryProvider.RoyalMail, precedence: 2},
];

/** Providers without options of their own deliver with those of their parent. */
export const seedDeliveryOptions = (): DeliveryOptionRecord[] =>
  [KnownHealthcareProviderId.NHS, KnownHealthcareProviderId.KelvoClinic].flatMap(healthcareProviderId =>
    courierAreas.flatMap(({pharmacyBranchId}) =>
      options.map(option => ({
        ...option,
        id: `${healthcareProviderId}-${pharmacyBranchId}-${option.id}`.toLowerCase(),
        healthcareProviderId,
        pharmacyBranchId,
        isStandardAvailable: true,
        isNonSafeCustodyControlledAvailable: true,
        isAvailableInRealtimeDeliveryArea: true,
        costModel: DeliveryCostModel.Fixed,
        lastBookingDateForChristmas: new Date('2020-12-23'),
      })),
    ),
  );
