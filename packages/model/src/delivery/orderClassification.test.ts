import {faults} from '../testing';
import {mockNhsDeliveryOption} from './deliveryOptionFixtures';
import {
  deliveryOptionAvailableForOrderClassification,
  formattedReasonDeliveryOptionNotAvailable,
  resolveOrderClassification,
  validateCheckDeliveryOptionAvailability,
  validateTestDeliveryOptionAvailability,
} from './orderClassification';

const cold = {isRefrigerated: true};

test.each([
  [[], 'Standard', 'Acute'],
  [[{isControlled: true, cdType: null}], 'Standard', 'Acute'],
  [[{cdType: '4-5'}], 'NonSafeCustodyControlled', 'NonSafeCustodyControlled'],
  [[{cdType: '4-5'}, cold], 'Refrigerated', 'Refrigerated'],
  [[cold, {cdType: '2-3'}], 'SafeCustodyControlled', 'SafeCustodyControlled'],
  [[{cdType: '2-3'}, {cdType: '3'}], 'ScheduleThree', 'ScheduleThree'],
  [[{cdType: '3'}, {cdType: '2'}], 'ScheduleTwo', 'ScheduleTwo'],
  [[{cdType: '2'}, {cdType: '1'}], 'ScheduleOne', 'ScheduleOne'],
] as const)('an order of %j is %s, for acute patients %s', (items, classification, acute) => {
  expect(resolveOrderClassification(items)).toBe(classification);
  expect(resolveOrderClassification(items, true)).toBe(acute);
});

const controlled = 'Order contains controlled medication';

test.each([
  [{}, 'isStandardAvailable', 'Order only requires standard delivery'],
  [cold, 'isRefrigeratedAvailable', 'Order requires refrigeration'],
  [{cdType: '2'}, 'isScheduleTwoControlledAvailable', controlled],
  [{cdType: '3'}, 'isScheduleThreeControlledAvailable', controlled],
  [{cdType: '2-3'}, 'isSafeCustodyControlledAvailable', controlled],
  [{cdType: '4-5'}, 'isNonSafeCustodyControlledAvailable', controlled],
] as const)('an item %j needs an option with %s', (item, flag, reason) => {
  const check = (option: typeof mockNhsDeliveryOption) =>
    deliveryOptionAvailableForOrderClassification([item], option, 500, 3);
  expect(check(mockNhsDeliveryOption)).toEqual({isAvailable: true, quotedCost: 500, distance: 3});

  const {reasonNotAvailable, ...refusal} = check({...mockNhsDeliveryOption, [flag]: false});
  expect(refusal).toEqual({isAvailable: false, quotedCost: 500, distance: 3});
  expect(formattedReasonDeliveryOptionNotAvailable(reasonNotAvailable)).toBe(reason);
});

test('nothing carries schedule 1', () => {
  expect(deliveryOptionAvailableForOrderClassification([{cdType: '1'}], mockNhsDeliveryOption)).toEqual({
    isAvailable: false,
    reasonNotAvailable: 'OrderContainsControlledDrugs',
  });
  expect(formattedReasonDeliveryOptionNotAvailable('TooFar')).toBeUndefined();
});

test('a basket may be empty when options are asked for', () => {
  const address = {line1: '1 The Mall', postTown: 'LONDON', postcode: 'SW1A 1AA'};
  const value = {address, healthcareProviderId: 'NHS'};
  expect(validateCheckDeliveryOptionAvailability({value})).toEqual({value: {...value, orderItems: []}, errors: []});

  const test = {deliveryAddress: {...address, postcode: 'SW1'}, currentTime: 'noon', healthcareProviderId: ''};
  expect(faults(validateTestDeliveryOptionAvailability, test, {parse: true})).toEqual([
    'currentTime EXPECTED_DATE_FORMAT',
    'deliveryAddress.postcode EXPECTED_POSTCODE',
    'healthcareProviderId STRING_TOO_SHORT',
    'pharmacyBranchId EXPECTED_STRING',
  ]);
});
