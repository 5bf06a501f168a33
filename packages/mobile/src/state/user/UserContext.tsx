import type {Customer} from '@kelvo/model';
import type {QueryClient} from '@tanstack/react-query';
import {createContext, type PropsWithChildren, useMemo, useRef, useState} from 'react';
import {useStores} from '../../api/StoresContext';
import {useProvided} from '../../api/useProvided';
import {ServerStateQueryKeys} from '../queries/serverState';
import {currentSession, endSession} from '../session/session';
import {getCurrentCustomerStatus} from './customerStatus';
import {storeLastLogin} from './lastLoginRecord';
import {type UserAction, UserActionTypes, type UserState, userReducer} from './userReducer';

interface UserOperations {
  dispatchUsers(action: UserAction): void;
  getCurrentStatus(): Promise<void>;
  getCustomerPromotions(): Promise<void>;
  getLinkedAccounts(): Promise<void>;
}

const signedOut: UserState = {authorized: false};

export const UserContext = createContext<UserOperations & {userState: UserState}>({
  userState: signedOut,
  dispatchUsers() {},
  async getCurrentStatus() {},
  async getCustomerPromotions() {},
  async getLinkedAccounts() {},
});

export function UserProvider({children, initialValue = signedOut}: PropsWithChildren<{initialValue?: UserState}>) {
  const {customers, linkedAccounts} = useStores();
  const [userState, setUserState] = useState(initialValue);
  const latest = useRef(userState);

  const operations = useMemo<UserOperations>(() => {
    function dispatchUsers(action: UserAction) {
      const session = currentSession();
      const {customer, lastLoginDetails: lastLogin} = latest.current;
      latest.current = userReducer(latest.current, action);
      setUserState(latest.current);
      const changed = latest.current.customer;
      if (changed && changed !== customer) layOverCachedCustomer(session.queries, changed);
      if (action.type === UserActionTypes.Login) {
        session.isSignedIn = true;
        const {lastLoginDetails} = latest.current;
        if (lastLoginDetails && lastLoginDetails.id !== lastLogin?.id) storeLastLogin(lastLoginDetails);
      }
      if (action.type !== UserActionTypes.Logout) return;
      if (session.isSignedIn) endSession();
      else session.forgetAnswers();
    }
    return {
      dispatchUsers,
      async getCurrentStatus() {
        const {customer: held} = latest.current;
        const customer = await customers.getCustomerWithLatestConsent();
        // It may lack what the patient has changed since it was asked for.
        if (!customer || latest.current.customer !== held) return;
        dispatchUsers({type: UserActionTypes.UpdateStatus, payload: getCurrentCustomerStatus(customer)});
      },
      async getCustomerPromotions() {
        dispatchUsers({type: UserActionTypes.SetPromotions, payload: await customers.getAppliedPromotions()});
      },
      async getLinkedAccounts() {
        dispatchUsers({type: UserActionTypes.SetLinkedAccounts, payload: await linkedAccounts.getLinkedAccounts()});
      },
    };
  }, [customers, linkedAccounts]);

  const value = useMemo(() => ({userState, ...operations}), [userState, operations]);
  return <UserContext value={value}>{children}</UserContext>;
}

/** Screens read the customer from here or from the query cache: a change reaches both. */
function layOverCachedCustomer(queries: QueryClient, customer: Customer) {
  const queryKey = [ServerStateQueryKeys.Customer];
  queries.setQueryData<Customer | null>(queryKey, cached => cached && {...cached, ...customer});
  // What is on its way was asked for before the change.
  if (queries.isFetching({queryKey})) queries.invalidateQueries({queryKey});
}

export const useUsers = () => useProvided(UserContext, 'Users');
