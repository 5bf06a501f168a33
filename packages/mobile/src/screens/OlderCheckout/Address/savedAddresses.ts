import {CustomerAddressType, type CustomerDeliveryAddress} from '@kelvo/model';
import {getAddressString} from '../../../state/addresses/addressMappers';

export type SavedAddress = CustomerDeliveryAddress & {selected: boolean};

const {Default, Checkout, LastUsed, Home, Additional} = CustomerAddressType;

const isSame = (one: CustomerDeliveryAddress, other: CustomerDeliveryAddress) =>
  getAddressString(one) === getAddressString(other);

/** The patient's own addresses, each once. Without a choice the order's is selected, else the one that is used most. */
export function listSavedAddresses(
  saved: CustomerDeliveryAddress[],
  withAdditional: boolean,
  chosen?: CustomerDeliveryAddress,
): SavedAddress[] {
  const firstOf = (type: CustomerAddressType) => saved.find(({addressType}) => addressType === type) ?? [];
  const candidates = [
    ...[Default, Checkout, LastUsed, Home].flatMap(firstOf),
    ...saved.filter(({addressType}) => withAdditional && addressType === Additional),
  ];
  const listed = candidates.filter((one, index) => candidates.findIndex(other => isSame(one, other)) === index);
  const selected =
    (chosen && listed.find(address => isSame(address, chosen))) ??
    [Checkout, Default, LastUsed, Home].flatMap(type => listed.find(({addressType}) => addressType === type) ?? [])[0];
  return listed.map(address => ({...address, selected: address === selected}));
}

/** In the address book the home address shows only where there is no other, and the order's comes first. */
export function orderAddressBook(addresses: SavedAddress[]): SavedAddress[] {
  const others = addresses.filter(({addressType}) => addressType !== Home);
  if (others.length === 0) return addresses;
  const first = [Checkout, Default].flatMap(type => others.filter(({addressType}) => addressType === type));
  return [...first, ...others.filter(address => !first.includes(address))];
}
