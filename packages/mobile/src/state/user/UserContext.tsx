import type {Customer} from '@kelvo/model';
import {createContext, type PropsWithChildren, useMemo, useRef, useState} from 'react';
import {useStores} from '../../api/StoresContext';
import {useProvided} from '../../api/useProvided';
import {ServerStateQueryKeys} from '../queries/serverState';
import {currentSession, endSession} from '../session/session';
import {type CustomerRecord, customerRecord} from './customerRecord';
import {getCurrentCustomerStatus} from './customerStatus';
import {storeLastLogin} from './lastLoginRecord';
import {type UserAction, UserActionTypes, type UserState, userReducer} from './userReducer';

interface UserOperations extends CustomerRecord {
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
  readCustomer: async () => undefined,
  changeCustomer: send => send(),
});

export function UserProvider({children, initialValue = signedOut}: PropsWithChildren<{initialValue?: UserState}>) {
  const {customers, linkedAccounts} = useStores();
  const [userState, setUserState] = useState(initialValue);
  const latest = useRef(userState);

  const operations = useMemo<UserOperations>(() => {
    function change(action: UserAction) {
      const {customer} = latest.current;
      latest.current = userReducer(latest.current, action);
      setUserState(latest.current);
      const changed = latest.current.customer;
      if (!changed || changed === customer) return;
      // Screens read the customer from here or from the query cache: a change reaches both.
      const queryKey = [ServerStateQueryKeys.Customer];
      currentSession().queries.setQueryData<Customer | null>(queryKey, cached => cached && changed);
    }

    function dispatchUsers(action: UserAction) {
      const session = currentSession();
      const {customer, lastLoginDetails: lastLogin} = latest.current;
      change(action);
      if (latest.current.customer !== customer) record.noteChange();
      if (action.type === UserActionTypes.Login) {
        session.isSignedIn = true;
        const {lastLoginDetails} = latest.current;
        if (lastLoginDetails && lastLoginDetails.id !== lastLogin?.id) storeLastLogin(lastLoginDetails);
      }
      if (action.type !== UserActionTypes.Logout) return;
      if (session.isSignedIn) endSession();
      else session.forgetAnswers();
    }

    const record = customerRecord(customers, {
      customer: () => latest.current.customer,
      replace: customer => change({type: UserActionTypes.UpdateStatus, payload: getCurrentCustomerStatus(customer)}),
      change: payload => dispatchUsers({type: UserActionTypes.SetCustomer, payload}),
    });

    return {
      dispatchUsers,
      readCustomer: record.readCustomer,
      changeCustomer: record.changeCustomer,
      async getCurrentStatus() {
        await record.readCustomer();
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

export const useUsers = () => useProvided(UserContext, 'Users');
