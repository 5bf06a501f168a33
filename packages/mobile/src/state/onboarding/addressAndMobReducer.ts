import type {Address, AddressSuggestion} from '@kelvo/model';
import {AddressAndMobActionTypes} from './onboardingTypes';

export interface AddressAndMobState {
  addressSuggestions: AddressSuggestion[];
  address?: Address;
  isManualEntry: boolean;
}

export type AddressAndMobAction =
  | {type: 'SET_ADDRESS_SUGGESTIONS'; payload: {addressSuggestions: AddressSuggestion[]}}
  | {type: 'SET_ADDRESS_AUTOCOMPLETE_DETAILS'; payload: {address: Address}}
  | {type: 'ON_MANUAL_ENTRY'};

export function addressAndMobReducer(state: AddressAndMobState, action: AddressAndMobAction): AddressAndMobState {
  switch (action.type) {
    case AddressAndMobActionTypes.SetAddressSuggestions:
      return {...state, addressSuggestions: action.payload.addressSuggestions};
    case AddressAndMobActionTypes.SetAddressAutocompleteDetails:
      return {...state, address: action.payload.address, addressSuggestions: [], isManualEntry: false};
    case AddressAndMobActionTypes.OnManualEntry:
      return {...state, address: undefined, addressSuggestions: [], isManualEntry: true};
    default:
      return state;
  }
}
