import type {Address, AddressSuggestion} from '@kelvo/model';
import {useState} from 'react';
import {useAppNavigation} from '../navigation/navigation';
import {useAddressSearch} from './useAddressSearch';

/**
 * What a patient types to find an address, and what is found. `onLookedUp` gets the address of the suggestion that they
 * press, or nothing when it can't be looked up.
 */
export function useAddressFinder(onLookedUp: (address?: Address) => void) {
  const {isFocused} = useAppNavigation();
  const {addressSuggestions = [], fetchAddressSuggestions, fetchAddressDetails} = useAddressSearch();
  const [searchText, setSearchText] = useState<string>();
  const [isLookingUp, setIsLookingUp] = useState(false);

  return {
    searchText,
    addressSuggestions,
    isLookingUp,
    handleSearch(text: string) {
      setSearchText(text);
      if (text) fetchAddressSuggestions(text);
    },
    async handleSuggestionPress({udprn, umprn}: AddressSuggestion) {
      setIsLookingUp(true);
      const found = await fetchAddressDetails(udprn, umprn);
      setIsLookingUp(false);
      if (isFocused()) onLookedUp(found);
    },
  };
}
