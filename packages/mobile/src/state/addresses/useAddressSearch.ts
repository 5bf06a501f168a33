import type {Address, AddressSuggestion} from '@kelvo/model';
import {useCallback, useEffect, useRef, useState} from 'react';
import {logFailure} from '../../api/logFailure';
import {useStores} from '../../api/StoresContext';

const QUIET_MS = 500;

/**
 * Turns what the patient types into suggestions, and the one they pick into its address. A text with fewer letters than
 * `shortest` isn't searched for.
 */
export function useAddressSearch(shortest = 0) {
  const {addresses} = useStores();
  const [address, setAddress] = useState<Address>();
  const [addressSuggestions, setAddressSuggestions] = useState<AddressSuggestion[]>();
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  const lastSearch = useRef(0);
  const lastPick = useRef(0);

  useEffect(() => () => clearTimeout(pause.current), []);

  const fetchAddressSuggestions = useCallback(
    (query: string) => {
      clearTimeout(pause.current);
      if (query.length < shortest) return;
      pause.current = setTimeout(async () => {
        const search = ++lastSearch.current;
        try {
          const suggestions = await addresses.autoComplete(query);
          if (search === lastSearch.current) setAddressSuggestions(suggestions);
        } catch (error) {
          logFailure('Could not search for addresses', error);
        }
      }, QUIET_MS);
    },
    [addresses, shortest],
  );

  /** Nothing when it failed, or when another address has been picked since. */
  const fetchAddressDetails = useCallback(
    async (udprn: number, umprn?: number): Promise<Address | undefined> => {
      const pick = ++lastPick.current;
      try {
        const details = await addresses.getAddressDetails(udprn, umprn);
        if (!details || pick !== lastPick.current) return undefined;
        setAddress(details);
        return details;
      } catch (error) {
        logFailure('Could not load the address', error);
        return undefined;
      }
    },
    [addresses],
  );

  return {address, addressSuggestions, fetchAddressSuggestions, fetchAddressDetails};
}
