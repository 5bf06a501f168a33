/*
 * Runs the completion of a guest's registration against a fake context that records what would be
 * stored and logged. The helper `complete` sets up the situation and returns the answer together
 * with both records, so a test can check the outcome, the order of the writes and the absence of
 * writes at once.
 */
import type {CustomerType} from '../customers/customerType';
import {completeGuestCustomerRegistration} from './completeGuestRegistration';

/**
 * Without `customerType` there is no customer at all; the other two settings default to the case
 * that succeeds.
 */
function complete({
  customerType,
  hasUser = true,
  agreedTermsAndConditions = true,
}: {
  customerType?: CustomerType;
  hasUser?: boolean;
  agreedTermsAndConditions?: boolean;
}) {
  // Password and customer changes share one list, which is what makes their order testable.
  const written: unknown[] = [];
  const logged: string[] = [];
  const result = completeGuestCustomerRegistration({
    userId: 'ann',
    completeGuestCustomerRegistrationCmd: {password: 'long enough', agreedTermsAndConditions},
    app: 'ios',
    context: {
      // An undefined type makes the whole answer undefined, as for an unknown id.
      getCustomerById: async () => customerType && {customerType},
      getUserById: async id => (hasUser ? {id} : undefined),
      persistUserPasswordChange: async (id, password) => written.push({id, password}),
      persistCustomerUpdate: async ({update, auditParams}) => {
        written.push({...update, by: auditParams});
        return 'stored';
      },
      logError: (_fields, message) => logged.push(message),
    },
  });
  // The records are handed over after the promise settles, when all writes have been made.
  return result.then(answer => ({answer, written, logged}));
}

test('a guest gets the password first, then becomes a full user who agreed to the terms', async () => {
  const by = {userResponsibleId: 'ann', app: 'ios'};
  // The customer is written twice: `updateUserPassword` already stores the full user type, and the
  // last write adds the agreement to the terms.
  expect(await complete({customerType: 'Guest User'})).toEqual({
    answer: 'stored',
    written: [
      {id: 'ann', password: 'long enough'},
      {id: 'ann', customerType: 'Full User', by},
      {id: 'ann', customerType: 'Full User', agreedTermsAndConditions: true, by},
    ],
    logged: [],
  });
});

// The numbers are the members of the error enum in order. The first and third rows each break two
// rules, which fixes the precedence: a missing customer comes before the terms, and the terms
// before being fully registered.
test.each([
  ['nobody', {agreedTermsAndConditions: false}, 0, 'Customer does not exist.'],
  ['a customer without a user', {customerType: 'Guest User', hasUser: false}, 0, 'Customer does not exist.'],
  [
    'a full user who did not agree',
    {customerType: 'Full User', agreedTermsAndConditions: false},
    1,
    'Customer has not agreed to the terms and conditions.',
  ],
  ['a full user', {customerType: 'Full User'}, 2, 'Customer is already fully registered.'],
] as const)('%s is refused, and nothing is written', async (_who, situation, answer, message) => {
  expect(await complete(situation)).toEqual({answer, written: [], logged: [message]});
});
