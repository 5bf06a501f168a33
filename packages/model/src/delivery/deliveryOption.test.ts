/*
 * Checks the delivery option and confirmation validators and the lookup of a weekday's
 * configuration. The shared fixtures must pass unchanged, and a damaged copy of one of them must
 * report its faults under their full dotted paths. The weekday cases set the forgiving lookup
 * against the strict validator.
 */
import {getDeliveryConfigurationForDay, validateDaysOfTheWeek} from './deliveryConfiguration';
import {validateConfirmDeliveryOption, validateDeliveryOption} from './deliveryOption';
import {
  mockDidozerDeliveryOption,
  mockDidozerDeliveryOptionPackfleet,
  mockNhsDeliveryOption,
  mockNhsPostalDeliveryOption,
  mockZodozDeliveryOption,
} from './deliveryOptionFixtures';

test.each([
  mockNhsDeliveryOption,
  mockNhsPostalDeliveryOption,
  mockDidozerDeliveryOption,
  mockDidozerDeliveryOptionPackfleet,
  mockZodozDeliveryOption,
])('the $provider option of $healthcareProviderId is valid', value => {
  expect(validateDeliveryOption({value})).toEqual({value, errors: []});
});

test('faults are found where they are', () => {
  const {monday} = mockNhsDeliveryOption.deliveryConfiguration;
  // Spreading copies the levels that are changed, so the fixture shared with the other tests is
  // not altered.
  const value = {
    ...mockNhsDeliveryOption,
    standardCost: 4.5,
    refrigeratedCost: '500',
    costModel: 'free',
    lastBookingDateForChristmas: '1989-12-31',
    deliveryConfiguration: {
      ...mockNhsDeliveryOption.deliveryConfiguration,
      monday: {...monday, lastBookingTimeForSameDayDispatch: '24:00', timeAvailableForSelectionFrom: '9:5'},
      tuesday: {...monday, realtimeDeliveryConfiguration: {}},
      sunday: undefined,
    },
  };
  // With parse on, text such as '500' for a cost and '9:5' for a time raises no fault, whereas 4.5
  // and '24:00' do.
  const {errors} = validateDeliveryOption({value, options: {parse: true}});
  const faults = errors.map(({field, text}) => `${field}: ${text}`);
  // The expected order is that of the model's fields, not of the value above: the Christmas date
  // is reported before costModel. Tuesday's slot faults are set aside and sampled below.
  expect(faults.filter(fault => !fault.includes('realtime'))).toEqual([
    'standardCost: Expected number',
    'lastBookingDateForChristmas: Expected a suitable date',
    'costModel: Expected one of fixed,dynamic,dynamic_based_on_distance',
    'deliveryConfiguration.monday.lastBookingTimeForSameDayDispatch: Expected a valid time of day',
    'deliveryConfiguration.sunday: Expected record',
  ]);
  expect(faults).toContain(
    'deliveryConfiguration.tuesday.realtimeDeliveryConfiguration.slotLengthInMins: Expected number',
  );
});

test('a postal option is confirmed without a timeslot', () => {
  const confirm = (deliveryOptionId: string) => validateConfirmDeliveryOption({value: {deliveryOptionId}}).errors;
  expect(confirm('option')).toEqual([]);
  expect(confirm('')).toEqual([{id: 'STRING_TOO_SHORT', text: 'Required', field: 'deliveryOptionId'}]);
});

test('a weekday is found by its whole name', () => {
  const find = (day: string) => getDeliveryConfigurationForDay(mockNhsDeliveryOption, day);
  const {monday} = mockNhsDeliveryOption.deliveryConfiguration;
  // 'constructor' must find nothing: only the record's own entries are searched, not what it
  // inherits.
  expect(['Monday', 'monday', 'MONDAY', 'Mon', 'constructor'].map(find)).toEqual([
    monday,
    monday,
    monday,
    undefined,
    undefined,
  ]);
  const isValid = (value: string) => validateDaysOfTheWeek({value}).errors.length === 0;
  expect(['Monday', 'monday', 'Mon'].map(isValid)).toEqual([true, false, false]);
});
