import {
  type CustomerAddressType,
  type CustomerDeliveryAddress,
  addressToCustomerDeliveryAddress as toSaved,
} from '@kelvo/model';
import {listSavedAddresses, orderAddressBook} from './savedAddresses';

const at = (addressType: CustomerAddressType, street: string): CustomerDeliveryAddress => ({
  ...toSaved({line1: street, postTown: 'London', postcode: 'N1 1AA'}),
  addressType,
});

type Listed = ReturnType<typeof listSavedAddresses>;
const words = (addresses: Listed) =>
  addresses.map(({addressType, selected}) => (selected ? `[${addressType}]` : addressType)).join(' ');

test.each([
  [
    'the default address stands for the order’s own with the same text',
    [at('checkout', 'A'), at('default', 'A'), at('additional', 'B')],
    {list: '[default]', book: '[default] additional'},
  ],
  [
    'another address of the order’s own is selected, and first in the book',
    [at('additional', 'C'), at('last_used', 'D'), at('default', 'A'), at('checkout', 'B')],
    {list: 'default [checkout] last_used', book: '[checkout] default last_used additional'},
  ],
  [
    'the book leaves the home address out where there are others, though it is selected',
    [at('home', 'A'), at('additional', 'B'), at('additional', 'b'), at('additional', 'A')],
    {list: '[home]', book: 'additional additional'},
  ],
  ['only a home address shows in both', [at('home', 'A')], {list: '[home]', book: '[home]'}],
  ['who has only additional ones has to choose', [at('additional', 'A')], {list: '', book: 'additional'}],
])('%s', (_, saved, expected) => {
  expect(words(listSavedAddresses(saved, false))).toBe(expected.list);
  expect(words(orderAddressBook(listSavedAddresses(saved, true)))).toBe(expected.book);
});
