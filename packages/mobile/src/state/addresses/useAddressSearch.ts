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
  const lastPick = useRef<Promise<Address | undefined>>(undefined);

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

  /** Nothing when it failed. A pick that another one has overtaken gives what the last one does. */
  const fetchAddressDetails = useCallback(
    (udprn: number, umprn?: number) => {
      const pick: Promise<Address | undefined> = addresses
        .getAddressDetails(udprn, umprn)
        .catch(error => {
          logFailure('Could not load the address', error);
          return undefined;
        })
        .then(details => {
          if (pick !== lastPick.current) return lastPick.current;
          if (details) setAddress(details);
          return details;
        });
      lastPick.current = pick;
      return pick;
    },
    [addresses],
  );

  return {address, addressSuggestions, fetchAddressSuggestions, fetchAddressDetails};
}
