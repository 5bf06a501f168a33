import type {SavedCardsResponse} from '@kelvo/model';
import {useMutation, useQueryClient} from '@tanstack/react-query';
import {useMemo, useRef} from 'react';
import {logFailure} from '../../api/logFailure';
import {useStores} from '../../api/StoresContext';
import {showToast} from '../../platform/toast';
import {NewestAnswer} from '../async/newestAnswer';
import {readAgain} from '../async/readAgain';
import {useProfile} from '../profile/ProfileContext';
import {ProfileReducerActionType} from '../profile/profileReducer';
import {inOrderOf, withoutSavedCard} from '../profile/savedCards';
import {useUsers} from '../user/UserContext';
import {entry, ServerStateQueryKeys, useServerState} from './serverState';
import {useCustomerEntry} from './useCustomer';

export function useLinkedAccounts() {
  const {linkedAccounts} = useStores();
  return useServerState(entry([ServerStateQueryKeys.LinkedAccounts], () => linkedAccounts.getLinkedAccounts()));
}

export function usePromotions() {
  const {customers} = useStores();
  const customer = useCustomerEntry().data;
  return useServerState(entry([ServerStateQueryKeys.Promotions, customer?.id], () => customers.getAppliedPromotions()));
}

const savedCardsKey = [ServerStateQueryKeys.SavedCards];

/** Of the account's list. Answers to an earlier patient never arrive. */
const newestCards = new NewestAnswer<SavedCardsResponse | undefined>();
/** So many changes of cards have been answered or have failed. */
let settled = 0;

/** The saved cards are held twice: by the account in the profile state, by the newer checkout in the query cache. */
export function useCardLists() {
  const {cardStore} = useStores();
  const {userState, readCustomer} = useUsers();
  const {dispatchProfile} = useProfile();
  const queries = useQueryClient();
  const email = useRef<string>(undefined);
  email.current = userState.customer?.email;

  return useMemo(() => {
    async function fetchCards() {
      const asked = email.current;
      if (!asked) return undefined;
      try {
        return await cardStore.getCards(asked);
      } catch (error) {
        // The pharmacy refuses an old address: the patient may have confirmed another one elsewhere.
        const confirmed = (await readCustomer())?.email;
        if (!confirmed || confirmed === asked) throw error;
        return cardStore.getCards(confirmed);
      }
    }

    async function loadCards() {
      const payload = await newestCards.load(fetchCards);
      if (payload) dispatchProfile({type: ProfileReducerActionType.setSavedCards, payload});
    }

    /**
     * Sends a change of a card and tells both lists of it; each keeps its order. One that fails may have been made all the
     * same: the cards are loaded again before this fails too.
     */
    async function changeCards<Answer>(
      send: () => Promise<Answer>,
      change: (held: SavedCardsResponse, answer: Answer) => SavedCardsResponse,
    ) {
      const settledBefore = settled;
      try {
        const answer = await send().finally(() => settled++);
        const hasCrossed = settled !== settledBefore + 1;
        newestCards.noteChange();
        dispatchProfile({type: ProfileReducerActionType.setSavedCards, payload: held => change(held, answer)});
        await queries.cancelQueries({queryKey: savedCardsKey});
        queries.setQueryData<SavedCardsResponse | null>(
          savedCardsKey,
          held => held && inOrderOf(held, change(held, answer)),
        );
        // Only the pharmacy knows then which change it has made last.
        if (hasCrossed) await readAgain(loadCards());
      } catch (error) {
        newestCards.noteChange();
        await readAgain(loadCards());
        throw error;
      } finally {
        void queries.invalidateQueries({queryKey: savedCardsKey});
      }
    }

    return {fetchCards, loadCards, changeCards};
  }, [cardStore, readCustomer, dispatchProfile, queries]);
}

export function useSavedCards() {
  const {cardStore} = useStores();
  const {fetchCards, changeCards} = useCardLists();
  const cards = useServerState(entry(savedCardsKey, fetchCards));

  const {mutate, isPending} = useMutation({
    mutationFn: (id: string) =>
      changeCards(
        () => cardStore.deleteCard(id),
        held => withoutSavedCard(held, id),
      ),
    onError(error) {
      logFailure('Failed to delete saved card', error);
      showToast({type: 'warning', text1: 'Failed to delete card. Please try again.'});
    },
  });
  return {...cards, deleteCard: (id: string) => mutate(id), isDeletePaymentCardLoading: isPending};
}
