import type {OrderCheckoutAddress, OrderCheckoutState} from '@kelvo/model';

/** Where the order goes so far, where the last one went, and where the patient lives. */
export type AddressSource = 'orderSelectedAddress' | 'lastUsedAddress' | 'homeAddress';

export interface ExistingAddress {
  source: AddressSource;
  address: OrderCheckoutAddress;
  selected: boolean;
}

/** What the record suggests, each address once. Without a choice the first is selected. */
export function listExistingAddresses({data, meta}: OrderCheckoutState, chosen?: AddressSource): ExistingAddress[] {
  const {lastUsed, homeAddress} = meta.suggestedAddresses ?? {};
  const sources: [AddressSource, OrderCheckoutAddress | undefined][] = [
    ['orderSelectedAddress', data.selectedAddress],
    ['lastUsedAddress', lastUsed],
    ['homeAddress', homeAddress],
  ];
  const suggested = sources.flatMap(([source, address]) => (address ? {source, address} : []));
  const listed = suggested.filter(
    ({address}, index) => suggested.findIndex(other => other.address.hash === address.hash) === index,
  );
  const selected = listed.find(({source}) => source === chosen) ?? listed[0];
  return listed.map(entry => ({...entry, selected: entry === selected}));
}
