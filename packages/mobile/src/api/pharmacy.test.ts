import {PASSWORD, seed} from '@kelvo/local-pharmacy';
import {
  ClientAuthStatus,
  PaymentProcessor,
  validateAddress,
  validateCustomerEditAddress,
  validateGeneralPractice,
  validateHealthcareProvider,
} from '@kelvo/model';
import type {Validator} from '@kelvo/validation';
import {waitFor} from '@testing-library/react-native';
import {pharmacy} from '../../testing/pharmacy';
import {openStores} from '../../testing/stores';
import {biometricKeys} from '../platform/biometricKeys';
import {phoneScreen} from '../platform/phoneScreen';
import type {Stores} from './stores';

// What takes several requests: the road through the local pharmacy is the one that the app's screens go.

async function signIn(id: string): Promise<Stores> {
  const stores = openStores();
  await stores.auth.login({username: `${id}@example.com`, password: PASSWORD});
  return stores;
}

const stateOf = (link: string) => new URL(link).searchParams.get('state') ?? '';

/** Follows a link as the app does, up to the tokens or the reason against them. */
async function follow({auth}: Stores, query: Record<string, string>) {
  const {uri} = await auth.completeAuth(query);
  const {searchParams} = new URL(uri);
  const code = searchParams.get('code');
  if (!code) return searchParams.get('auth_status');
  return auth.tokenGrant({code, grantType: 'authorization_code', redirectUri: uri});
}

test('a request is carried out though its answer is lost', async () => {
  const {customers} = await signIn('regular');
  pharmacy.next('PATCH /customers/me/change-contact-details', {answerLost: true});
  await expect(customers.updateCustomerNumbers('+447700900456')).rejects.toMatchObject({code: 'ERR_NETWORK'});
  expect(await customers.getCustomer()).toMatchObject({mobile: '+447700900456'});
});

test('a token that is only for setting a password opens nothing else', async () => {
  const {auth, linkedAccounts} = openStores();
  await auth.login({username: 'regular@example.com', password: PASSWORD, scope: 'reset_password'});
  await expect(linkedAccounts.getLinkedAccounts()).rejects.toMatchObject({response: {status: 403}});
  await auth.changePassword('Medicine-2028');
  expect(pharmacy.person('regular').password).toBe('Medicine-2028');
});

test('a new patient comes from the e-mail address to the nomination', async () => {
  const stores = openStores();
  const {auth, customers} = stores;
  const email = 'ann@example.com';
  await auth.registerUser({email, agreedTermsAndConditions: true});
  await auth.beginCustomerAuth(email, {resetPassword: true, welcome: true});
  const state = stateOf(pharmacy.records.mails[0].link);
  expect(await follow(stores, {state})).toMatchObject({
    scope: 'customer online_access reset_password reset_password_new',
    tokenInfo: {user: {email}},
  });
  await auth.changePassword('Medicine-2028');
  await auth.login({username: email, password: 'Medicine-2028'});

  const details = {
    givenNames: 'Ann',
    familyNames: 'Lee',
    dateOfBirth: '1990-01-31',
    mobile: '07700 900123',
    gp: 1,
    addressLine1: '1 High Street',
    addressPostTown: 'London',
    addressPostcode: 'E8 4RP',
  };
  expect(await customers.updateRegistration(details)).toMatchObject({givenNames: 'Ann', mobile: '+447700900123'});
  await customers.updateConsent({updates: [{consentType: 'nomination', consentState: true}]});
  await customers.register({...details, agreedTermsAndConditions: true});
  expect(await customers.getCustomerWithLatestConsent()).toMatchObject({
    email,
    fullName: 'Ann Lee',
    nominationConsent: true,
  });
  expect(await follow(openStores(), {state})).toBe(ClientAuthStatus.RegistrationOld);
});

test('NHS login brings its patient back, with or without consent', async () => {
  const stores = openStores();
  const state = stateOf(await stores.auth.beginNhsLogin({registrationEmail: 'new@example.com'}));
  expect(await follow(stores, {state})).toBe(ClientAuthStatus.NhsLoginError);
  await follow(stores, {state, code: 'nhs'});
  expect(await stores.customers.getRegistration()).toMatchObject({delegationProvider: 'NHS_LOGIN'});
});

test('a signature of the registered phone signs in, no other', async () => {
  const {customers} = await signIn('regular');
  await customers.registerBiometrics(await biometricKeys.create(), 'phone');
  const signing = biometricKeys.sign({text: 'now', prompt: 'Sign in'});
  await waitFor(() => phoneScreen.press('Touch the sensor'));
  const signature = (await signing) ?? '';

  const {auth} = openStores();
  const signed = {payload: 'now', signature, userId: 'regular', deviceId: 'phone'};
  expect(await auth.verifyBiometricsLogin({...signed, payload: 'later'})).toEqual({
    authStatus: ClientAuthStatus.Forbidden,
    email: 'regular@example.com',
  });
  expect(auth.authStatus.authorized).toBe(false);
  expect(await auth.verifyBiometricsLogin(signed)).toMatchObject({
    biometricsGrantResponse: {timeUntilRefresh: expect.any(Number)},
  });
  expect(auth.authStatus.authorized).toBe(true);
});

describe('paying', () => {
  const orderId = 'regular-ready_to_order';
  const payment = (token: string) => ({
    orderId,
    paymentInfo: {token, processor: PaymentProcessor.CheckoutDotCom},
    isTermsAndConditionAccepted: true,
  });

  test('for a courier books the timeslot and uses up a free delivery', async () => {
    const {checkout, orders, customers} = await signIn('regular');
    const options = await checkout.getDeliveryOptions({orderId});
    const [day] = options.find(({isTomorrow}) => isTomorrow)?.deliveryDays ?? [];
    const [slot] = day.timeslots;
    await checkout.confirmDeliveryOption({orderId, deliveryOptionId: day.deliveryOptionId, timeslotId: slot.id});
    await checkout.confirmOrder(payment('card-pays'));

    const {data} = await orders.getCheckoutState(orderId);
    expect(data).toMatchObject({state: 'ordered', paidWith: {lastFourDigits: '4242'}});
    expect(data.deliveryAttempts?.at(-1)?.realtimeEstimatedDeliveryTimes).toEqual({
      start: slot.earliestDate,
      end: slot.latestDate,
    });
    expect(await customers.getAppliedPromotions()).toMatchObject([{numberOfUses: 2}]);
    await expect(checkout.confirmOrder(payment('card-pays'))).rejects.toMatchObject({
      response: {data: {error: 'NOT_IN_ORDERABLE_STATE'}},
    });
  });

  test('with a card that is declined, or asks whether it is the patient', async () => {
    const {orders} = await signIn('regular');
    const {hash} = (await orders.getCheckoutState(orderId)).data;
    const declined = await orders.commit(orderId, {
      hash,
      selectedPaymentInfo: payment('card-declined').paymentInfo,
    });
    expect(declined.errors).toEqual([{id: 'PAYMENT_ERROR'}]);

    const {data, meta} = await orders.commit(orderId, {
      hash: declined.data.hash,
      selectedPaymentInfo: payment('card-asks-3ds').paymentInfo,
    });
    expect(data.state).toBe('ready_to_order');
    const page = await (await fetch(`${data['3dsRedirectUrl']}/approve`)).text();
    expect(page).toContain(meta.threeDsPaymentInfo?.successUrl);
    expect((await orders.getDetail(orderId)).state).toBe('ordered');
  });
});

test('what the pharmacy knows at first has the shared form', () => {
  const {people, practices, providers, addresses} = JSON.parse(JSON.stringify(seed()));
  const savedAddresses = people.flatMap((person: {customer?: {deliveryAddresses: unknown[]}}) => {
    return person.customer?.deliveryAddresses ?? [];
  });
  const checks: [unknown[], Validator][] = [
    [practices, validateGeneralPractice],
    [providers, validateHealthcareProvider],
    [addresses, validateAddress],
    [savedAddresses, validateCustomerEditAddress],
  ];
  for (const [records, validate] of checks)
    expect(records.flatMap(value => validate({value, options: {parse: true}}).errors)).toEqual([]);
});
