import {model, modelValidator, opaqueText, optional, type Validated} from '@kelvo/validation';
import {DateTime} from 'luxon';
import {type Address, validateAddress} from '../addresses/address';
import {validateHealthcareProvider} from '../healthcareProviders/healthcareProvider';
import {KnownHealthcareProviderId} from '../healthcareProviders/knownHealthcareProviderId';
import {DeliveryCategory} from './deliveryCategory';
import type {DaysOfTheWeek, DeliveryConfiguration} from './deliveryConfiguration';
import {type DeliveryOptionRecord, DeliveryRadius} from './deliveryOption';
import type {DeliveryOptionsRequest, GetHealthcareProvider, ListDeliveryOptions} from './deliveryOptionLookup';
import {DeliveryProvider} from './deliveryProvider';
import {getWeekday, type Instant, toLondonTime, writeLocalTime} from './londonTime';
import type {DeliveryOptionWithAvailability} from './orderClassification';
import {
  formatTimeslot,
  formatTimeslotDay,
  getTimeslotDayId,
  parseTimeslot,
  type Timeslot,
  type TimeslotDay,
  type TimeslotId,
} from './timeslot';
import {
  deliveryConfigurationPerDayToDurations,
  deliveryConfigurationToDurations,
  type GeneratedTimeslots,
  generateTimeslots,
  getPickupDeadline,
  type IsAHoliday,
} from './timeslotGeneration';

export type TimeslotDaysPerProvider = Partial<Record<DeliveryProvider, TimeslotDay[]>>;

interface TimeslotContext {
  isAHoliday: IsAHoliday;
  /** The current time. */
  date: Instant;
  isSamedayDeliveriesAllowedAtWeekend: boolean;
}

/** The days of the couriers who can take the order. */
export async function getAvailableTimeslotsPerDayForDeliveryOptions({
  deliveryOptions = [],
  ...context
}: TimeslotContext & {deliveryOptions?: readonly DeliveryOptionWithAvailability[]}): Promise<TimeslotDaysPerProvider> {
  const couriers = deliveryOptions.filter(
    ({deliveryOption, availability}) =>
      availability.isAvailable && deliveryOption.category === DeliveryCategory.Realtime,
  );
  if (couriers.length === 0) return {};
  const shared =
    couriers.length === 2
      ? await getRealtimeTimeslotsForTwoProviders({availableDeliveryOptions: couriers, context})
      : undefined;
  const [{deliveryOption}] = couriers;
  return shared ?? {[deliveryOption.provider]: await getTimeslotDays(deliveryOption, context)};
}

/** Gophr takes the first days and Packfleet the ones after them. */
export async function getRealtimeTimeslotsForTwoProviders({
  availableDeliveryOptions,
  context,
}: {
  availableDeliveryOptions: readonly DeliveryOptionWithAvailability[];
  context: TimeslotContext;
}): Promise<TimeslotDaysPerProvider | undefined> {
  const optionOf = (provider: DeliveryProvider) =>
    availableDeliveryOptions.find(({deliveryOption}) => deliveryOption.provider === provider)?.deliveryOption;
  const gophr = optionOf(DeliveryProvider.Gophr);
  const packfleet = optionOf(DeliveryProvider.Packfleet);
  if (!packfleet) return undefined;

  const now = toLondonTime(context.date);
  const today = now.startOf('day');
  const window = deliveryConfigurationPerDayToDurations(packfleet.deliveryConfiguration).find(
    ({day}) => day === getWeekday(today),
  );
  const isPackfleetPastCutOff = now > (window ? today.plus(window.lastBookingTimeForSameDayDispatch) : today);

  const packfleetsFirst = await generateTimeslotsOfOption(packfleet, context, 1);
  const startsTomorrow = getTimeslotDayId(today.plus({days: 1})) in packfleetsFirst;
  const deliversToday = !gophr || getTimeslotDayId(today) in (await generateTimeslotsOfOption(gophr, context, 1));

  const days: TimeslotDaysPerProvider = {};
  if (gophr) {
    days[DeliveryProvider.Gophr] = await getTimeslotDays(gophr, context, deliversToday && !startsTomorrow ? 2 : 1);
  }
  days[DeliveryProvider.Packfleet] = await getTimeslotDays(
    packfleet,
    context,
    deliversToday && isPackfleetPastCutOff ? 3 : 4,
  );
  return days;
}

const generateTimeslotsOfOption = (
  {deliveryConfiguration, lastBookingDateForChristmas}: DeliveryOptionRecord,
  context: TimeslotContext,
  daysToGenerate?: number,
): Promise<GeneratedTimeslots> =>
  generateTimeslots({
    ...context,
    deliveryWindows: deliveryConfigurationPerDayToDurations(deliveryConfiguration),
    deliveryConfiguration,
    lastBookingDateForChristmas,
    daysToGenerate,
  });

async function getTimeslotDays(
  deliveryOption: DeliveryOptionRecord,
  context: TimeslotContext,
  daysToGenerate?: number,
): Promise<TimeslotDay[]> {
  const days = await generateTimeslotsOfOption(deliveryOption, context, daysToGenerate);
  return Object.values(days).map(timeslots => ({
    name: formatTimeslotDay(timeslots[0].start, {relative: true}),
    timeslots: timeslots.map(slot => ({
      id: slot.id,
      name: formatTimeslot(slot, {relative: true}),
      earliestDate: slot.start.toISOString(),
      latestDate: slot.end.toISOString(),
    })),
    deliveryOptionId: deliveryOption.id,
  }));
}

export const timeslotAvailabilityLookupValidationModel = model({
  address: validateAddress,
  orderId: optional(opaqueText()),
  healthcareProviderId: optional(opaqueText()),
  healthcareProvider: optional(validateHealthcareProvider),
});
export type TimeslotAvailabilityLookup = Validated<typeof timeslotAvailabilityLookupValidationModel>;
export const validateTimeslotAvailabilityLookup = modelValidator(timeslotAvailabilityLookupValidationModel);

/** Whether the option's courier goes from the branch to the address. */
export type IsServiceable<Branch> = (
  address: Address,
  deliveryRadius: DeliveryRadius,
  pharmacyBranch: Branch,
) => Promise<{isServiceable: boolean}>;

/** The slots of the provider's Gophr option; nothing when none reaches the address. */
export async function getAvailableTimeslotsPerDay<Branch extends {id: string}>(
  {address, healthcareProviderId, healthcareProvider}: TimeslotAvailabilityLookup,
  getDeliveryOptions: (request: DeliveryOptionsRequest) => Promise<DeliveryOptionRecord[]>,
  isServiceable: IsServiceable<Branch>,
  pharmacyBranch: Branch,
  isAHoliday: IsAHoliday,
  getHealthcareProvider: GetHealthcareProvider,
  listDeliveryOptions: ListDeliveryOptions,
  date: Instant,
  isSamedayDeliveriesAllowedAtWeekend: boolean,
): Promise<GeneratedTimeslots | undefined> {
  const providerId = healthcareProviderId ?? KnownHealthcareProviderId.NHS;
  const provider = healthcareProvider ?? (await getHealthcareProvider(providerId));
  if (!provider) throw new Error(`Healthcare provider with ID ${providerId} does not exist.`);

  const options = await getDeliveryOptions({
    provider,
    getHealthcareProvider,
    listDeliveryOptions,
    pharmacyBranchId: pharmacyBranch.id,
  });
  if (options.length === 0) throw new Error(`Delivery options for Healthcare Provider '${provider.id}' do not exist.`);

  const answers = await Promise.all(
    options.map(({deliveryRadius}) =>
      isServiceable(address, deliveryRadius ?? DeliveryRadius.Standard, pharmacyBranch),
    ),
  );
  const gophr = options.find(
    (option, index) => answers[index].isServiceable && option.provider === DeliveryProvider.Gophr,
  );
  // Without the weekly configuration: same-day slots are offered here whatever its switch says.
  return (
    gophr &&
    generateTimeslots({
      deliveryWindows: deliveryConfigurationPerDayToDurations(gophr.deliveryConfiguration),
      lastBookingDateForChristmas: gophr.lastBookingDateForChristmas,
      date,
      isAHoliday,
      isSamedayDeliveriesAllowedAtWeekend,
    })
  );
}

/** The chosen slot with its collection times; nothing when it is too late to book it. */
export function validateTimeslot(
  id: TimeslotId,
  weekday: DaysOfTheWeek,
  configuration: DeliveryConfiguration,
): Timeslot | undefined {
  const window = deliveryConfigurationToDurations(weekday, configuration);
  if (!window) return undefined;

  const slot = parseTimeslot(id);
  const start = DateTime.fromISO(slot.startInLocalTimezone, {setZone: true});
  const day = start.startOf('day');
  const now = DateTime.now().setZone(start.zone);
  if (start < now.plus({minutes: window.minsBeforeSlotItStopsBeingAvailableForBooking})) return undefined;
  if (now.hasSame(day, 'day') && now > day.plus(window.lastBookingTimeForSameDayDispatch)) return undefined;

  return {
    ...slot,
    earliestPickupTime: writeLocalTime(DateTime.min(start, day.plus(window.providerLastEarliestPickupTimeOfDay))),
    pickupDeadlineInLocalTimezone: getPickupDeadline(slot, day, window),
  };
}
