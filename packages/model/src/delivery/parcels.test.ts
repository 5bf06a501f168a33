import {DeliveryProvider, validDeliveryProvider} from './deliveryProvider';
import {getCutoffTimesForDeliveryProviderManifest, isDeliveryManifestEnabledForDeliveryProvider} from './manifest';
import {formatPackageSize, validateDeletePackageSizeQuery} from './packageSize';
import {validateRedeliverOrder, validateRenewLabelQuery} from './parcelRequests';
import {generatePostalTrackingUrl} from './postalTracking';

const options = {parse: true};

test.each([
  ['Tuesday', '2024-03-05T18:00Z', '2024-03-05T16:00Z', '2024-03-04T16:00Z'],
  ['Monday', '2024-03-04T09:00Z', '2024-03-04T16:00Z', '2024-03-01T16:00Z'],
  ['Saturday', '2024-03-09T09:00Z', '2024-03-09T16:00Z', '2024-03-08T16:00Z'],
  ['Sunday when the clocks go forward', '2024-03-31T12:00Z', '2024-03-31T15:00Z', '2024-03-29T16:00Z'],
])('on a %s the manifest is cut off at four', (_day, now, today, previous) => {
  jest.useFakeTimers({now: new Date(now)});
  expect(getCutoffTimesForDeliveryProviderManifest(DeliveryProvider.RoyalMail)).toEqual({
    todayCutoffTime: new Date(today),
    previousCutoffTime: new Date(previous),
  });
  jest.useRealTimers();
});

test('only Royal Mail takes a manifest', () => {
  const isCutOff = (provider: DeliveryProvider) => {
    try {
      return Boolean(getCutoffTimesForDeliveryProviderManifest(provider));
    } catch {
      return false;
    }
  };
  for (const provider of validDeliveryProvider) {
    expect(isDeliveryManifestEnabledForDeliveryProvider[provider]).toBe(isCutOff(provider));
  }
  expect(() => getCutoffTimesForDeliveryProviderManifest('DPD')).toThrow(
    'Cannot get manifest cutoff times for Delivery Provider: DPD',
  );
});

test('a redelivery may leave its further lines empty, not out', () => {
  const value = {
    id: 'order',
    deliveryLine1: '1 The Mall',
    deliveryLine2: '',
    deliveryLine3: '',
    deliveryPostTown: 'london',
    deliveryPostcode: 'sw1a 1aa',
    deliveryOptionId: 'option',
  };
  expect(validateRedeliverOrder({value, options})).toEqual({
    value: {...value, deliveryPostTown: 'LONDON', deliveryPostcode: 'SW1A 1AA'},
    errors: [],
  });
  const {deliveryLine2: _, ...withoutLine2} = value;
  expect(validateRedeliverOrder({value: withoutLine2, options}).errors).toHaveLength(1);
});

test('queries of the staff pages', () => {
  const renewal = {pdfKey: 'key', pharmacyBranchId: 'London', renewLabel: 'true'};
  expect(validateRenewLabelQuery({value: renewal, options})).toEqual({value: renewal, errors: []});
  expect(validateDeletePackageSizeQuery({value: {ids: 'a, b'}, options}).value).toEqual({ids: ['a', 'b']});
  const small = {name: 'Small', sizeXCm: 20, sizeYCm: 15, sizeZCm: 10, weightKg: 0.5};
  expect(formatPackageSize(small)).toBe('Small (20cm x 15cm x 10cm - 0.5kg)');
});

describe('a parcel’s tracking page', () => {
  const address = {deliveryLine1: '1 The Mall', deliveryPostTown: 'London', deliveryPostcode: 'SW1A 1AA'};

  test.each([
    ['Royal Mail', '/portal/rm/track?trackNumber=A%261%20%23'],
    ['UPS', '/WebTracking?loc=en_GB&tracknum=A%261%20%23'],
    ['DPD', '/apps/tracking/?reference=A%261%20%23'],
    ['DX', '/?tn=A%261%20%23&tpc=SW1A+1AA'],
  ] as const)('of %s', (deliveryProvider, page) => {
    const url = generatePostalTrackingUrl({...address, deliveryProvider}, 'A&1 #');
    expect(url?.replace(/^https:\/\/[a-z.]+/, '')).toBe(page);
  });

  test('needs a carrier with one, and an address', () => {
    expect(generatePostalTrackingUrl({...address, deliveryProvider: 'Packfleet'}, 'A1')).toBeUndefined();
    const withoutTown = {...address, deliveryPostTown: '', deliveryProvider: 'Royal Mail'} as const;
    expect(generatePostalTrackingUrl(withoutTown, 'A1')).toBeUndefined();
  });
});
