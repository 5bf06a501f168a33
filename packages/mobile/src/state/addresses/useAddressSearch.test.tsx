import {act, waitFor} from '@testing-library/react-native';
import {openApp} from '../../../testing/AppState';
import {pharmacy} from '../../../testing/pharmacy';
import {useAddressSearch} from './useAddressSearch';

const SEARCH = 'GET /addresses/autocomplete';
const searches = () => pharmacy.received(SEARCH).map(({query}) => query.q);

test('a pause in typing searches once, and an older search changes nothing', async () => {
  const {now} = openApp(useAddressSearch);
  const answer = pharmacy.hold(SEARCH);
  for (const query of ['M', 'M1', 'M1 3']) now.read.fetchAddressSuggestions(query);
  await waitFor(() => expect(searches()).toEqual(['M1 3']));

  now.read.fetchAddressSuggestions('SE1 2QL');
  await waitFor(() => expect(now.read.addressSuggestions).toHaveLength(2));
  await act(async () => answer());
  // Whatever was asked after it has been answered.
  await act(() => now.stores.addresses.autoComplete('nowhere'));
  expect(now.read.addressSuggestions?.[0].suggestion).toContain('SE1 2QL');
});

test('of two picks the last counts; one that fails leaves the address as it was', async () => {
  jest.spyOn(console, 'error').mockImplementation();
  const {now} = openApp(useAddressSearch);
  const answer = pharmacy.hold('GET /addresses/udprn/:udprn');
  const first = now.read.fetchAddressDetails(1005);
  await act(async () => expect(await now.read.fetchAddressDetails(1004, 52)).toMatchObject({umprn: 52}));
  answer();
  expect(await first).toMatchObject({umprn: 52});

  pharmacy.next('GET /addresses/udprn/:udprn', {status: 500});
  expect(await now.read.fetchAddressDetails(1005)).toBeUndefined();
  expect(now.read.address).toMatchObject({line1: 'Flat 2, 20 Tooley Street'});
});
