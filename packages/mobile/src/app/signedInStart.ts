import type {Customer} from '@kelvo/model';
import {useEffect, useRef} from 'react';
import {useFeatureFlags} from '../api/FeatureFlagContext';
import {logFailure} from '../api/logFailure';
import {useStores} from '../api/StoresContext';
import {withinSeconds} from '../state/async/withinSeconds';
import type {MedicationState} from '../state/medication/medicationReducer';
import type {OrdersState} from '../state/orders/ordersReducer';
import type {ProfileState} from '../state/profile/profileReducer';
import {useSession, useSessionState} from '../state/session/session';
import {asyncStorageGetData} from '../state/storage/asyncStorage';
import {useUsers} from '../state/user/UserContext';
import type {UserState} from '../state/user/userReducer';
import {later} from './laterScreen';

/** What the signed-in screens start from. */
export interface SignedInStart {
  /** The patient to whom all of it belongs. */
  customerId: string;
  orders?: OrdersState;
  profile?: ProfileState;
  medication?: MedicationState;
  initialGeneralStackRoute?: 'PromptBiometricsUse' | 'PromptNotificationModalSeenUse';
}

/** Loads the start of whoever has signed in; nothing until it is there. */
export function useSignedInStart(onLoaded: () => void): SignedInStart | undefined {
  const stores = useStores();
  const {identifyPatient} = useFeatureFlags();
  const {userState} = useUsers();
  const latestUser = useRef(userState);
  latestUser.current = userState;
  const session = useSession();
  const [start, setStart] = useSessionState<SignedInStart | undefined>(undefined);
  const customerId = userState.authorized ? userState.customer?.id : undefined;

  // biome-ignore lint/correctness/useExhaustiveDependencies: loads once for each patient who signs in
  useEffect(() => {
    const {customer} = latestUser.current;
    if (!customerId || !customer) return;
    let isReplaced = false;
    const isOver = () => isReplaced || session.isOver;

    async function load(customer: Customer) {
      try {
        const {loadSignedInData} = await later('loadSignedInData');
        // A pharmacy that doesn't answer keeps nobody waiting for ever.
        const loaded = await withinSeconds(15, loadSignedInData(customer, stores));
        const wasPrompted = (await asyncStorageGetData('promptedToUseBiometrics')) === customer.id;
        if (isOver()) return;
        onLoaded();
        // The place that a link or notification leads to may have arrived since.
        const initialGeneralStackRoute = firstPrompt(latestUser.current, wasPrompted);
        await identifyPatient(customer);
        if (!isOver()) setStart({customerId: customer.id, ...loaded, initialGeneralStackRoute});
      } catch (error) {
        if (isOver()) return;
        logFailure('Could not load what the signed-in screens start from', error);
        // They load for themselves.
        setStart({customerId: customer.id});
      }
    }

    load(customer);
    return () => {
      isReplaced = true;
    };
  }, [customerId, session]);

  return start?.customerId === customerId ? start : undefined;
}

function firstPrompt({isGuest, customer, magicLinkPath}: UserState, wasOfferedBiometrics: boolean) {
  if (magicLinkPath) return undefined;
  if (!isGuest && !wasOfferedBiometrics) return 'PromptBiometricsUse';
  return customer?.notificationModalSeen ? undefined : 'PromptNotificationModalSeenUse';
}
