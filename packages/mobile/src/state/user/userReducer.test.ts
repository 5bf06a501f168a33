import {LoginMethod} from './lastLogin';
import {type UserState, userReducer} from './userReducer';

const lastLoginDetails = {id: 'patient', username: 'ann@example.com', method: LoginMethod.nhs};
const signedIn: UserState = {
  authorized: true,
  customer: {id: 'patient'},
  isGuest: true,
  promotions: [],
  magicLinkPath: '/order/1',
  nhsLoginContext: {
    userHasMigratedFromPrimaryCredentials: true,
    userDataSyncedWithDelegationProvider: false,
    userEmailSyncedWithDelegationProvider: false,
    userMobileSyncedWithDelegationProvider: false,
  },
};

test('a sign-in lays its facts over the state; a sign-out leaves only how the patient signed in', () => {
  const renewed = userReducer(signedIn, {type: 'LOGIN', payload: {user: {lastLoginDetails}}});
  expect(renewed).toEqual({...signedIn, lastLoginDetails, nhsLoginContext: undefined});
  const opened = userReducer(renewed, {type: 'UPDATE_STATUS', payload: {magicLinkPath: undefined}});
  expect(opened).toEqual({...renewed, magicLinkPath: undefined});
  expect(Object.entries(userReducer(opened, {type: 'LOGOUT'})).filter(([, value]) => value !== undefined)).toEqual([
    ['authorized', false],
    ['lastLoginDetails', lastLoginDetails],
  ]);
});
