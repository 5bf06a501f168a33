import type {OrderCheckoutState} from '@kelvo/model';
import {useMemo, useRef, useState} from 'react';
import {logFailure} from '../../api/logFailure';
import {useStores} from '../../api/StoresContext';
import {NewestAnswer} from '../async/newestAnswer';
import {readAgain} from '../async/readAgain';
import {type CheckoutAction, CheckoutActionTypes} from './checkoutReducer';

export interface CheckoutRecord {
  dispatchCheckout(action: CheckoutAction): void;
  /** Loads the order with which the checkout begins. */
  openCheckout(orderId: string): Promise<OrderCheckoutState | undefined>;
  /** Never fails: the record then stays as it was. */
  fetchCheckoutDetails(orderId: string): Promise<void>;
  /**
   * Sends what the patient has chosen and holds the record that the pharmacy answers. A save that fails may have been made
   * all the same: the record is read again, ten seconds at most, before this fails too.
   */
  saveCheckout(orderId: string, send: () => Promise<OrderCheckoutState>): Promise<OrderCheckoutState>;
  /** By whichever step: the next save needs the record that this one leaves. */
  isSaving: boolean;
}

/** The one road between the order's record as the checkout holds it and as the pharmacy does. */
export function useCheckoutRecord(change: (action: CheckoutAction) => void): CheckoutRecord {
  const {orders} = useStores();
  const [newest] = useState(() => new NewestAnswer<OrderCheckoutState>());
  const [isSaving, setIsSaving] = useState(false);
  /** The order whose first record is on its way. */
  const opening = useRef<string>(undefined);

  const operations = useMemo(() => {
    /** A link has opened another order meanwhile: this one would lead the patient away from it. */
    const isLeft = (orderId: string) => opening.current !== undefined && opening.current !== orderId;

    async function load(orderId: string) {
      if (isLeft(orderId)) return undefined;
      const payload = await newest.load(() => orders.getCheckoutState(orderId));
      if (!payload || isLeft(orderId)) return payload;
      const opensOrder = opening.current === orderId;
      opening.current = undefined;
      change({type: CheckoutActionTypes.SetCheckoutDetails, payload, opensOrder});
      return payload;
    }

    function dispatchCheckout(action: CheckoutAction) {
      const {SetCheckoutDetails, DeleteSavedCard} = CheckoutActionTypes;
      if (action.type === SetCheckoutDetails && isLeft(action.payload.data.id)) return;
      if (action.type === SetCheckoutDetails || action.type === DeleteSavedCard) newest.noteChange();
      change(action);
    }

    async function fetchCheckoutDetails(orderId: string) {
      try {
        await load(orderId);
      } catch (error) {
        logFailure('Failed to fetch checkout state', error);
      }
    }

    return {
      dispatchCheckout,
      openCheckout(orderId: string) {
        opening.current = orderId;
        return load(orderId);
      },
      fetchCheckoutDetails,
      async saveCheckout(orderId: string, send: () => Promise<OrderCheckoutState>) {
        setIsSaving(true);
        try {
          const payload = await send();
          dispatchCheckout({type: CheckoutActionTypes.SetCheckoutDetails, payload});
          return payload;
        } catch (error) {
          newest.noteChange();
          await readAgain(fetchCheckoutDetails(orderId));
          throw error;
        } finally {
          setIsSaving(false);
        }
      },
    };
  }, [orders, newest, change]);

  return useMemo(() => ({...operations, isSaving}), [operations, isSaving]);
}
