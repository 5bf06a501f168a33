import type {Customer, CustomerPromotion} from '@kelvo/model';
import type {LinkedAccount} from '../../api/linkedAccountsStore';
import type {AutoLogoutReason} from '../session/autoLogoutReason';
import type {CurrentCustomerStatus} from './customerStatus';
import {type LastUserLoginDetails, LoginMethod, type NhsLoginContext} from './lastLogin';

export const UserActionTypes = {
  Login: 'LOGIN',
  Logout: 'LOGOUT',
  UpdateStatus: 'UPDATE_STATUS',
  SetCustomer: 'SET_CUSTOMER',
  SetHasSeenNhsLoginDetailsUpdated: 'SET_HAS_SEEN_NHS_LOGIN_DETAILS_UPDATED',
  SetPromotions: 'SET_PROMOTIONS',
  SetLastLoginState: 'SET_LAST_LOGIN_STATE',
  SetLinkedAccounts: 'SET_LINKED_ACCOUNTS',
} as const;
export type UserActionTypes = (typeof UserActionTypes)[keyof typeof UserActionTypes];

export interface UserState extends Partial<CurrentCustomerStatus> {
  /** A patient is signed in. */
  authorized: boolean;
  autoLogoutReason?: AutoLogoutReason;
  /** The one thing that a sign-out leaves. */
  lastLoginDetails?: LastUserLoginDetails;
  nhsLoginContext?: NhsLoginContext;
  hasSeenNhsLoginDetailsUpdatedScreen?: boolean;
  /** Absent until loaded. */
  promotions?: CustomerPromotion[];
  /** Absent until loaded. A patient with any also orders for others. */
  linkedAccounts?: LinkedAccount[];
  /** Opened once the signed-in screens show. */
  magicLinkPath?: string;
}

export type UserAction =
  | {type: 'LOGIN'; payload: {user: Partial<UserState>; nhsLoginContext?: NhsLoginContext}}
  | {type: 'LOGOUT'; payload?: AutoLogoutReason}
  | {type: 'UPDATE_STATUS'; payload: Partial<UserState>}
  /** A function changes the record as it stands by then, which may be another than the one on screen at a press. */
  | {type: 'SET_CUSTOMER'; payload: Customer | ((customer: Customer) => Customer)}
  | {type: 'SET_HAS_SEEN_NHS_LOGIN_DETAILS_UPDATED'}
  | {type: 'SET_PROMOTIONS'; payload: CustomerPromotion[]}
  | {type: 'SET_LAST_LOGIN_STATE'; payload: LastUserLoginDetails}
  | {type: 'SET_LINKED_ACCOUNTS'; payload: LinkedAccount[]};

export function userReducer(state: UserState, action: UserAction): UserState {
  switch (action.type) {
    case UserActionTypes.Login: {
      const {user, nhsLoginContext} = action.payload;
      const signedIn = {...state, ...user, nhsLoginContext, authorized: true};
      return {...signedIn, lastLoginDetails: ownLastLogin(signedIn)};
    }
    case UserActionTypes.Logout:
      return {authorized: false, autoLogoutReason: action.payload, lastLoginDetails: state.lastLoginDetails};
    case UserActionTypes.UpdateStatus:
      return {...state, ...action.payload};
    case UserActionTypes.SetCustomer: {
      const {payload} = action;
      if (typeof payload !== 'function') return {...state, customer: payload};
      return state.customer ? {...state, customer: payload(state.customer)} : state;
    }
    case UserActionTypes.SetHasSeenNhsLoginDetailsUpdated:
      return {...state, hasSeenNhsLoginDetailsUpdatedScreen: true};
    case UserActionTypes.SetPromotions:
      return {...state, promotions: action.payload};
    case UserActionTypes.SetLastLoginState:
      return {...state, lastLoginDetails: action.payload};
    case UserActionTypes.SetLinkedAccounts:
      return {...state, linkedAccounts: action.payload};
    default:
      return state;
  }
}

/** On a shared phone the next finger must not open the account of whoever signed in before this patient. */
function ownLastLogin({customer, lastLoginDetails: last}: UserState): LastUserLoginDetails | undefined {
  if (!last || !customer || last.id === customer.id) return last;
  return {id: customer.id, username: customer.email ?? '', method: LoginMethod.email};
}
