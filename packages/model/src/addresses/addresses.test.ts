import type {Address} from './address';
import {getAddressTextFromAddress} from './addressText';
import {
  addressToCustomerDeliveryAddress,
  addressToDeliveryAddress,
  customerDeliveryAddressToAddress,
} from './convertAddress';
import {
  getCustomerDeliveryAddress,
  showAutoCheckoutBannerAtCheckout,
  showAutoCheckoutBannerInProfile,
} from './customerAddresses';
import {
  type CustomerDeliveryAddress,
  validateAddCustomerAdditionalDeliveryAddressModel,
  validateUpdateCustomerDeliveryAddressModel,
} from './customerDeliveryAddress';

const address: Address = {
  udprn: 1,
  umprn: 2,
  buildingNumber: '3',
  buildingName: 'Rose House',
  subBuildingName: 'Flat 4',
  streetNumber: '5',
  streetName: 'High Street',
  postTown: 'LONDON',
  county: 'Greater London',
  postcode: 'SW1A 1AA',
  country: 'England',
  latitude: 51.5,
  longitude: -0.1,
  line1: 'Flat 4, Rose House',
  line2: '5 High Street',
  line3: null,
};

test('an address keeps every part on its way to a saved address and back', () => {
  const saved = addressToDeliveryAddress({...address, organisationName: 'Ltd', distance: 6}, 'default');
  expect(saved).toMatchObject({addressType: 'default', addressSubBuildingName: 'Flat 4', addressStreetNumber: '5'});
  expect(customerDeliveryAddressToAddress(saved)).toEqual(address);
});

test('empty parts of an address become absent, its lines stay as they are', () => {
  const saved = addressToCustomerDeliveryAddress({...address, udprn: 0, county: '', latitude: 0, line2: ''});
  expect(saved).toMatchObject({id: '', customerId: '', addressLine2: '', addressLine3: null});
  const absent = [saved.addressUdprn, saved.addressCounty, saved.addressLatitude, saved.addressType];
  expect(absent).toEqual([undefined, undefined, undefined, undefined]);
});

test('a form for a saved address gives it in capitals, and an added one needs no type', () => {
  const value = {addressLine1: ' 1 The Mall ', addressPostTown: 'london', addressPostcode: 'sw1a 1aa'};
  const options = {parse: true};
  expect(validateAddCustomerAdditionalDeliveryAddressModel({value, options})).toEqual({
    value: {addressLine1: '1 The Mall', addressPostTown: 'LONDON', addressPostcode: 'SW1A 1AA'},
    errors: [],
  });
  const missing = validateUpdateCustomerDeliveryAddressModel({value, options}).errors;
  const unknown = validateAddCustomerAdditionalDeliveryAddressModel({value: {...value, addressType: 'work'}, options});
  for (const errors of [missing, unknown.errors]) {
    expect(errors).toEqual([
      {
        id: 'EXPECTED_VALUE',
        field: 'addressType',
        text: 'Expected one of default,home,last_used,checkout,additional',
      },
    ]);
  }
});

test('an address on one line leaves out what is empty', () => {
  const lines = {
    addressLine1: '1 The Mall',
    addressLine2: '',
    addressLine3: null,
    addressPostTown: 'london',
    addressPostCode: 'sw1a 1aa',
  };
  expect(getAddressTextFromAddress(lines)).toBe('1 The Mall, LONDON, SW1A 1AA');
  const located = {...lines, addressLatitude: 51.5, addressLongitude: -0.1};
  expect(getAddressTextFromAddress(located)).toBe('1 The Mall, LONDON, SW1A 1AA, 51.5, -0.1');
  expect(getAddressTextFromAddress({...located, displayOnly: true})).toBe('1 The Mall, LONDON, SW1A 1AA');
});

test('a customer’s address of a kind is the first of that kind', () => {
  const saved = (id: string, addressType: 'home' | 'default'): CustomerDeliveryAddress => ({
    ...addressToCustomerDeliveryAddress(address),
    id,
    addressType,
  });
  const deliveryAddresses = [saved('a', 'home'), saved('b', 'default'), saved('c', 'default')];
  expect(getCustomerDeliveryAddress({deliveryAddresses}, 'default')?.id).toBe('b');
  expect(getCustomerDeliveryAddress({deliveryAddresses: null}, 'default')).toBeUndefined();
});

describe('express checkout is offered', () => {
  const exempt = {exemptionCode: 'F', healthcareProviders: [{id: 'NHS'}]} as const;
  const customer = {...exempt, healthcareProviders: [...exempt.healthcareProviders]};

  test.each([
    [{realtimeInfo: {isSameDayZone: false}, customer}, true],
    [{realtimeInfo: {isSameDayZone: true}, customer}, false],
    [{realtimeInfo: {}, customer}, false],
    [{realtimeInfo: undefined, customer}, false],
    [{realtimeInfo: {isSameDayZone: false}, customer: {...customer, exemptionCode: 'W' as const}}, false],
    [{realtimeInfo: {isSameDayZone: false}, customer: {...customer, healthcareProviders: []}}, false],
  ])('in the profile for %j: %s', (situation, isOffered) => {
    expect(showAutoCheckoutBannerInProfile(situation)).toBe(isOffered);
  });

  const postal = {category: 'Postal'};
  test.each([
    [{}, true],
    [{selectedDeliveryOption: {...postal, isExpress: true}}, false],
    [{selectedDeliveryOption: {category: 'Realtime'}}, false],
    [{selectedDeliveryOption: undefined}, false],
    [{realtimeDeliveryAvailable: true}, false],
    [{deliveryAddressIsDefault: false}, false],
    [{isExpressCheckoutEligible: false}, false],
    [{isAutoCheckoutTogglesEnabled: false}, false],
  ])('at checkout with %j: %s', (difference, isOffered) => {
    const situation = {
      isAutoCheckoutTogglesEnabled: true,
      isExpressCheckoutEligible: true,
      realtimeDeliveryAvailable: false,
      selectedDeliveryOption: postal,
      deliveryAddressIsDefault: true,
      ...difference,
    };
    expect(showAutoCheckoutBannerAtCheckout(situation)).toBe(isOffered);
  });
});
