import type {GeneralPractice} from '@kelvo/model';
import {useEffect, useEffectEvent, useRef, useState} from 'react';
import {logFailure} from '../../../api/logFailure';
import {useStores} from '../../../api/StoresContext';

const SHORTEST_QUERY = 3;
const QUIET_MS = 500;

/** Finds GP practices: at first those near the postcode, then by what the patient types. The last search counts. */
export function usePracticeSearch(postcode = '') {
  const {gp} = useStores();
  const [query, setQuery] = useState(postcode);
  const [practices, setPractices] = useState<GeneralPractice[]>([]);
  const [listKey, setListKey] = useState(0);
  const [isSearching, setIsSearching] = useState(false);
  const isFirst = useRef(true);
  const lastSearch = useRef(0);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);

  function search(text: string) {
    const search = ++lastSearch.current;
    clearTimeout(pause.current);
    setIsSearching(text.length >= SHORTEST_QUERY);
    if (text.length < SHORTEST_QUERY) {
      setPractices([]);
      return;
    }

    async function find(ask: () => ReturnType<typeof gp.autocomplete>) {
      try {
        const {elements} = await ask();
        if (search === lastSearch.current) {
          setPractices(elements);
          setListKey(search);
        }
      } catch (error) {
        logFailure('Could not search for GP practices', error);
      }
      if (search === lastSearch.current) setIsSearching(false);
    }

    if (isFirst.current) find(() => gp.getNearestToPostcode({postcode: text}));
    else pause.current = setTimeout(find, QUIET_MS, () => gp.autocomplete({query: text}));
    isFirst.current = false;
  }

  const onOpen = useEffectEvent(() => search(query));
  useEffect(() => {
    onOpen();
    return () => clearTimeout(pause.current);
  }, []);

  return {
    query,
    practices,
    /** Each search's list begins at its top. */
    listKey,
    isSearching,
    handleQueryChange(text: string) {
      setQuery(text);
      search(text);
    },
  };
}
