import type {GeneralPractice} from '@kelvo/model';
import {useEffect, useEffectEvent, useReducer, useRef, useState} from 'react';
import {logFailure} from '../../../api/logFailure';
import {useStores} from '../../../api/StoresContext';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {nhsDetailsReducer, noGpChosen} from '../../../state/onboarding/nhsDetailsReducer';
import {useOnboarding} from '../../../state/onboarding/OnboardingContext';
import {NhsDetailsActionTypes} from '../../../state/onboarding/onboardingTypes';
import {useUsers} from '../../../state/user/UserContext';
import {useRegistrationStep} from '../useRegistrationStep';

const SHORTEST_QUERY = 3;
const QUIET_MS = 500;

/** Offers the nearest practices, and a search for any other; the one that the patient confirms is kept. */
export function useGpDetails() {
  const {gp} = useStores();
  const {customer} = useUsers().userState;
  const {onboardingState, postcodeChecker, setNhsLoginGpDetailsManuallyEntered} = useOnboarding();
  const {isPrivate, save, isSaving} = useRegistrationStep('GPDetails');
  const {isFocused} = useAppNavigation();
  const [nhsDetailsState, dispatch] = useReducer(nhsDetailsReducer, noGpChosen);
  const {gpQuery, gpResults, selectedGp, nearGps, showFindGp} = nhsDetailsState;
  const isSearchMode = nearGps.length === 0 || showFindGp;
  const [lastPage, setLastPage] = useState<{query: string; pageNo: number; totalCount: number}>();
  const [shownSearch, setShownSearch] = useState(0);
  const [needsHelp, setNeedsHelp] = useState(false);
  const lastSearch = useRef(0);
  const askAgainFrom = useRef(Infinity);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);

  const select = (selectedGp: GeneralPractice) =>
    dispatch({type: NhsDetailsActionTypes.SetSelectedGp, payload: {selectedGp}});

  async function loadNearest() {
    let nearGps: GeneralPractice[] = [];
    try {
      nearGps = await gp.getNearest();
    } catch (error) {
      // The patient searches instead.
      logFailure('Could not load the nearest GP practices', error);
    }
    dispatch({type: NhsDetailsActionTypes.SetNearGps, payload: {nearGps}});
  }

  // An iPhone shows one sheet at a time: the help stays.
  const isUndecided = useEffectEvent(() => !selectedGp && !needsHelp && isFocused());
  async function selectChecked(id: number) {
    try {
      const practice = await gp.get(id);
      if (practice.isEpsEnabled && isUndecided()) select(practice);
    } catch (error) {
      logFailure('Could not load the GP practice that the patient had chosen before', error);
    }
  }

  const onOpen = useEffectEvent(() => {
    setNhsLoginGpDetailsManuallyEntered(true);
    if (postcodeChecker.gpNumber) selectChecked(postcodeChecker.gpNumber);
    loadNearest();
  });
  useEffect(() => {
    onOpen();
    return () => clearTimeout(pause.current);
  }, []);

  async function search(query: string, page: number, before: GeneralPractice[]) {
    const search = ++lastSearch.current;
    askAgainFrom.current = Infinity;
    let found: GeneralPractice[] = [];
    try {
      const {elements, meta} = await gp.autocomplete({query, page});
      if (search !== lastSearch.current) return;
      setLastPage({...meta.paging, query});
      found = elements;
    } catch (error) {
      logFailure('Could not search for GP practices', error);
      if (search !== lastSearch.current) return;
      askAgainFrom.current = Date.now() + QUIET_MS;
    }
    if (page === 1) setShownSearch(search);
    dispatch({type: NhsDetailsActionTypes.SetGpResults, payload: {gpResults: [...before, ...found]}});
  }

  function loadMoreGpResults() {
    // What the patient has typed since is searched for instead.
    if (lastPage?.query !== gpQuery || gpResults.length >= lastPage.totalCount) return;
    search(lastPage.query, lastPage.pageNo + 1, gpResults);
  }

  return {
    nhsDetailsState,
    isSearchMode,
    /** Each search's list begins at its top, and loads its own pages. */
    listKey: isSearchMode ? shownSearch : 0,
    totalCount: lastPage?.totalCount,
    /** Around which the nearest practices lie. */
    searchResultAddress: (isPrivate ? customer : onboardingState)?.addressPostcode ?? '',
    isSaving,
    handleGpQueryChange(gpQuery: string) {
      dispatch({type: NhsDetailsActionTypes.SetGpQuery, payload: {gpQuery}});
      clearTimeout(pause.current);
      if (gpQuery.length >= SHORTEST_QUERY) pause.current = setTimeout(search, QUIET_MS, gpQuery, 1, []);
    },
    loadMoreGpResults,
    /** When the patient scrolls on: the list tells of its end only once. */
    loadMissedGpResults() {
      if (Date.now() >= askAgainFrom.current) loadMoreGpResults();
    },
    handleGpSelect: select,
    async handleConfirm() {
      if (!selectedGp) return;
      dispatch({type: NhsDetailsActionTypes.CloseConfirmModal});
      const {id: gp, odsCode: gpOdsCode} = selectedGp;
      // Of the registration the code is a part of its own: that of the practice before would contradict this one.
      await save(isPrivate ? {gp} : {gp, gpOdsCode});
    },
    closeConfirmModal: () => dispatch({type: NhsDetailsActionTypes.CloseConfirmModal}),
    handleFindGpPress() {
      dispatch({type: NhsDetailsActionTypes.ToggleFindGp});
      setNeedsHelp(true);
    },
    needsHelp,
    closeHelp: () => setNeedsHelp(false),
  };
}
