import type {Address, AddressSuggestion, RealtimeInfo} from '@kelvo/model';
import {type ApiClient, path} from './apiClient';

export class AddressStore {
  constructor(readonly api: ApiClient) {}

  autoComplete(q: string): Promise<AddressSuggestion[]> {
    return this.api.getMultiple({url: '/addresses/autocomplete', query: {q}});
  }

  getAddressDetails(udprn: number, umprn?: number): Promise<Address> {
    return umprn ? this.getMultipleResidenceAddress(umprn) : this.getAddress(udprn);
  }

  getAddress(udprn: number): Promise<Address> {
    return this.api.get({url: path`/addresses/udprn/${udprn}`});
  }

  getMultipleResidenceAddress(umprn: number): Promise<Address> {
    return this.api.get({url: path`/addresses/umprn/${umprn}`});
  }

  /** Nothing for a postcode that the pharmacy doesn't know. */
  isAddressInSameDayZone(postcode: string): Promise<RealtimeInfo | null> {
    return this.api.get({url: '/addresses/is-address-in-same-day-zone', query: {postcode}});
  }

  joinWaitingList({email, postcode}: {email: string; postcode: string}): Promise<unknown> {
    return this.api.create({url: '/addresses/waiting-list', attributes: {postcode, email}});
  }
}
