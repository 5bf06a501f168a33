/*
 * Checks that delivery options are looked up at the provider first and then up its line of
 * parents, and that a broken line ends in an error. The lookup tests build fresh fake services
 * over in-memory providers and options, then look at the result, the recorded queries or both. A
 * last case covers the short form of estimated dates.
 */
import {mockZuredorezuDevoHealthcareProvider} from '../healthcareProviders/healthcareProviderFixtures';
import {mockZodozDeliveryOption} from './deliveryOptionFixtures';
import {
  formatEstimatedDeliveryDates,
  getDeliveryOption,
  getDeliveryOptions,
  type ProviderInTree,
} from './deliveryOptionLookup';

const clinic = mockZuredorezuDevoHealthcareProvider;
const family: ProviderInTree[] = [clinic, {id: 'Zodoz', parentId: 'Group'}, {id: 'Group'}];

/**
 * Only Zodoz has an option unless a test passes other ones; the async fakes answer an unknown
 * provider with undefined or an empty list.
 */
const host = (providers = family, options = [mockZodozDeliveryOption]) => ({
  getHealthcareProvider: jest.fn(async (id: string) => providers.find(provider => provider.id === id)),
  listDeliveryOptions: jest.fn(async ({healthcareProviderId}: {healthcareProviderId: string}) =>
    options.filter(option => option.healthcareProviderId === healthcareProviderId),
  ),
  getDeliveryOption: jest.fn(async ({healthcareProviderId}: {healthcareProviderId: string}) =>
    options.find(option => option.healthcareProviderId === healthcareProviderId),
  ),
});

test('a provider delivers with its own options or those of its nearest ancestor with any', async () => {
  const services = host();
  await expect(getDeliveryOptions({provider: clinic, ...services})).resolves.toEqual([mockZodozDeliveryOption]);
  expect(services.listDeliveryOptions.mock.calls.map(([query]) => query.healthcareProviderId)).toEqual([
    clinic.id,
    'Zodoz',
  ]);
  // The clinic itself is passed in and so not fetched, and the search stops at Zodoz without
  // asking for Group.
  expect(services.getHealthcareProvider.mock.calls).toEqual([['Zodoz']]);
  await expect(getDeliveryOption({provider: clinic, pharmacyBranchId: 'London', ...services})).resolves.toBe(
    mockZodozDeliveryOption,
  );

  // With no options anywhere the climb runs out at Group, which has no parent, and that is not an
  // error.
  const none = host(family, []);
  await expect(getDeliveryOptions({provider: clinic, ...none})).resolves.toEqual([]);
  await expect(getDeliveryOption({provider: clinic, pharmacyBranchId: 'London', ...none})).resolves.toBeUndefined();
});

test.each([
  [{}, {category: undefined, includeDisabledAndObsoleted: false}],
  [{isRealtimeDeliveryAvailable: false}, {category: 'Postal'}],
  [{isRealtimeDeliveryAvailable: false, deliveryCategory: 'Realtime' as const}, {category: 'Realtime'}],
  [{includeDisabledAndObsoletedDeliveryOptions: true}, {includeDisabledAndObsoleted: true}],
])('a request with %j asks for %j', async (request, query) => {
  const services = host();
  // family[1] is Zodoz, which has an option of its own, so no parent is needed.
  await getDeliveryOptions({provider: family[1], pharmacyBranchId: 'London', ...services, ...request});
  expect(services.listDeliveryOptions).toHaveBeenCalledWith(
    expect.objectContaining({pharmacyBranchId: 'London', ...query}),
  );
  expect(services.getHealthcareProvider).not.toHaveBeenCalled();
});

test.each([
  ['a missing parent', [], 'Failed to get healthcare provider Zodoz while getting config for zuredorezu_devo'],
  ['a circle of parents', [{id: 'Zodoz', parentId: clinic.id}], `Healthcare provider ${clinic.id} is its own ancestor`],
])('%s ends the search', async (_what, providers, message) => {
  // The empty options force the search to climb: in the second row from the clinic to Zodoz and
  // back to the clinic.
  const services = host(providers, []);
  await expect(getDeliveryOptions({provider: clinic, ...services})).rejects.toThrow(message);
  await expect(getDeliveryOption({provider: clinic, pharmacyBranchId: 'London', ...services})).rejects.toThrow(message);
});

test('estimated dates are short', () => {
  // dayjs prints local time; noon UTC keeps the same calendar date for offsets from -12:00 up to
  // +11:59.
  const dates = {earliest: new Date('2020-12-21T12:00Z'), latest: new Date('2021-01-05T12:00Z')};
  expect(formatEstimatedDeliveryDates(dates)).toEqual({earliestDelDate: 'Mon 21 Dec', latestDelDate: 'Tue 5 Jan'});
});
