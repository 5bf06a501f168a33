import {PASSWORD} from '@kelvo/local-pharmacy';
import {
  CustomerAddressType,
  DataConsentType,
  ExemptionCode,
  NotificationCategory,
  NotificationChannels,
  PaymentProcessor,
} from '@kelvo/model';
import {pharmacy} from '../../testing/pharmacy';
import {openStores} from '../../testing/stores';
import {fileDownloadStandIn} from '../platform/fileDownload';
import {settings} from '../platform/settings';
import type {Stores} from './stores';

type AnyMethod = (...args: never[]) => Promise<unknown>;
type MethodOf<Store> = {[Name in keyof Store]: Store[Name] extends AnyMethod ? Name : never}[keyof Store];
interface Sent {
  query?: object;
  body?: unknown;
  /** Who is signed in; usually "regular". */
  as?: string;
}
type Row<Method> = Method extends (...args: infer Args) => unknown
  ? [args: Args, endpoint: string, sent?: Sent]
  : never;
/** The compiler asks for a row for each method of each store, but for the invoice, which goes another way (below). */
type Table = {
  [Name in keyof Stores]: {[Method in Exclude<MethodOf<Stores[Name]>, 'getInvoice'>]: Row<Stores[Name][Method]>};
};

const {clientId: client_id, webAppRoot} = settings;
const scope = 'customer online_access';
const id = 'regular-ready_to_order';
const orderId = id;
const post = 'nhs-london-tracked-48';
const email = 'regular@example.com';
const regular = {username: email, password: PASSWORD};
const file = {uri: 'data:image/jpeg;base64,AAAA', name: 'me.jpg', type: 'image/jpeg'};
const upload = {body: expect.stringMatching(/name="file"; filename="me.jpg"\s+Content-Type: image\/jpeg/)};
const wrapped = (attributes: object) => ({body: {attributes}});

const address = {line1: '1 Rosebery Avenue', line2: '', line3: '', postTown: 'LONDON', postcode: 'EC1R 4RN'};
const savedAddress = {
  addressType: CustomerAddressType.Default,
  addressLine1: '1 Rosebery Avenue',
  addressPostTown: 'LONDON',
  addressPostcode: 'EC1R 4RN',
};
const consent = {update: {consentType: 'nomination' as const, consentState: true}};
const choices = {hash: '1', selectedDeliveryOptionId: 'post'};
const cancellation = {hash: '1', selectedCancellationReasonId: 'other', selectedCancellationReasonNote: 'Moved'};
const registration = {
  gp: 1,
  dateOfBirth: '1991-11-03',
  addressLine1: '1 Rosebery Avenue',
  addressPostTown: 'LONDON',
  addressPostcode: 'EC1R 4RN',
  givenNames: 'Dev',
  familyNames: 'Patel',
  agreedTermsAndConditions: true,
};
const newUser = {email: 'ann@example.com', agreedTermsAndConditions: true};
const halfRegistered = {as: 'half-registered'};
const exemption = {exemptionCode: ExemptionCode.Maternity};
const biometrics = {payload: 'payload', signature: 'signature', userId: 'regular', deviceId: 'phone'};
const payment = {
  paymentInfo: {token: 'card-pays', processor: PaymentProcessor.CheckoutDotCom},
  isMarketingPreferenceEnabled: false,
  isTermsAndConditionAccepted: true,
};
const applePay = {
  version: 'EC_v1',
  data: 'data',
  signature: 'signature',
  header: {ephemeralPublicKey: 'key', publicKeyHash: 'hash', transactionId: 'id'},
};
const preference = {
  notificationCategory: NotificationCategory.OrderStatusUpdates,
  selectedNotificationChannels: [NotificationChannels.Push],
};

const table: Table = {
  auth: {
    login: [[regular], 'POST /auth/tokens', {body: {client_id, grant_type: 'password', ...regular}}],
    tokenGrant: [
      [{...regular, grantType: 'password', scope: 'reset_password'}],
      'POST /auth/tokens',
      {body: {client_id, grant_type: 'password', ...regular, scope: 'reset_password'}},
    ],
    checkPassword: [[regular], 'POST /auth/tokens', {body: {client_id, grant_type: 'password', ...regular}}],
    getTokenInfo: [[], 'GET /auth/tokens'],
    setTokenInfo: [[], 'GET /auth/tokens'],
    registerUser: [[newUser], 'POST /auth/users', wrapped(newUser)],
    verifyBiometricsLogin: [[biometrics], 'POST /auth/biometrics/verify', wrapped({...biometrics, scope, client_id})],
    checkBiometrics: [[biometrics], 'POST /auth/biometrics/verify', wrapped({...biometrics, scope, client_id})],
    removeBiometricsLogin: [['phone'], 'POST /auth/biometrics/remove', wrapped({deviceId: 'phone', client_id})],
    beginCustomerAuth: [
      [email, {resetPassword: true, welcome: true}],
      'GET /auth/authorize',
      {
        query: {
          username: email,
          redirect_uri: webAppRoot,
          client_id,
          scope: `${scope} reset_password reset_password_new`,
          welcome: 'true',
        },
      },
    ],
    completeAuth: [[{state: 'state'}], 'GET /auth/callback', {query: {state: 'state'}}],
    refreshAccessToken: [
      [],
      'POST /auth/tokens',
      {body: {client_id, grant_type: 'refresh_token', refresh_token: expect.any(String)}},
    ],
    changePassword: [
      ['Medicine-2028'],
      'PATCH /auth/users/regular',
      wrapped({password: 'Medicine-2028', grantCode: expect.any(String)}),
    ],
    logout: [[], 'none'],
    getAuthEvents: [[], 'GET /auth/events/me'],
    beginNhsLogin: [
      [{registrationEmail: email}],
      'GET /auth/authorize',
      {
        query: {
          redirect_uri: webAppRoot,
          client_id,
          scope,
          identity_provider: 'NHS_LOGIN',
          registrationEmail: email,
        },
      },
    ],
    checkNhsLogin: [[email], 'GET /auth/users/nhs-login', {query: {email}}],
    nhsLoginAccountRecovery: [[email], 'GET /auth/users/nhs-login/recover', {query: {email}}],
    reredirectToPgd: [[], 'GET /auth/redirect-to-pgd'],
  },
  customers: {
    updateRegistration: [
      [{givenNames: 'Ann', familyNames: 'Lee', agreedTermsAndConditions: false}],
      'PATCH /registrations/me',
      {...wrapped({givenNames: 'Ann', familyNames: 'Lee', agreedTermsAndConditions: true}), ...halfRegistered},
    ],
    updateConsent: [[consent], 'PATCH /customers/me/consent', wrapped(consent)],
    updateDataConsent: [
      [{[DataConsentType.MarketingEmails]: true}],
      'PATCH /customers/me/dataconsent',
      wrapped({marketing_emails: true}),
    ],
    getRegistration: [[], 'GET /registrations/me', halfRegistered],
    getCustomer: [[], 'GET /customers/me'],
    getCustomerWithLatestConsent: [[], 'GET /customers/me/consent'],
    uploadProofOfIdentity: [[file], 'PUT /registrations/me/identity/upload', upload],
    uploadExemptionEvidence: [[file], 'PUT /customers/me/evidence/upload', upload],
    updateRegistrationExemption: [
      [exemption],
      'PATCH /registrations/me/exemption',
      {...wrapped(exemption), ...halfRegistered},
    ],
    updateExemption: [[exemption], 'PATCH /customers/me/exemption', wrapped(exemption)],
    register: [[registration], 'POST /customers/me', {...wrapped(registration), ...halfRegistered}],
    markWelcomeMessageSeen: [[], 'PATCH /customers/me', wrapped({welcomeMessageSeen: true})],
    getEvidenceUrl: [['regular'], 'GET /customers/regular/evidence'],
    getDataConsent: [[], 'GET /customers/me/dataconsent'],
    getDeactivationReasons: [[], 'GET /customers/me/deactivate-nomination'],
    captureDeactivateNominationReason: [
      [{reasonId: 'other', feedback: 'Thanks'}],
      'POST /customers/me/deactivate-nomination',
      wrapped({reasonId: 'other', feedback: 'Thanks'}),
    ],
    completeGuestCustomerRegistration: [
      [{password: PASSWORD, agreedTermsAndConditions: true}],
      'PATCH /customers/me/complete-registration',
      {...wrapped({password: PASSWORD, agreedTermsAndConditions: true}), as: 'guest'},
    ],
    updatePrivateToNhsOnboarding: [[{gp: 1}], 'PATCH /customers/me/nhs', {...wrapped({gp: 1}), as: 'private'}],
    registerBiometrics: [
      ['key', 'phone'],
      'POST /customers/me/biometrics',
      wrapped({publicKey: 'key', deviceId: 'phone'}),
    ],
    updateNhsNumber: [
      ['9434765919'],
      'PATCH /customers/me/updateNhsNumber',
      {...wrapped({nhsNumber: '9434765919'}), as: 'no-nhs-number'},
    ],
    getAppliedPromotions: [[], 'GET /customers/me/promotions'],
    setNotificationModalSeen: [[true], 'PATCH /customers/me/notificationModalSeen', wrapped({seen: true})],
    updateExpressCheckout: [
      [{hasAutoOrderingStatus: true}],
      'PATCH /customers/me/expresscheckout',
      wrapped({hasAutoOrderingStatus: true}),
    ],
    getDeliveryAddresses: [[], 'GET /customers/me/delivery-addresses'],
    updateCustomerDeliveryAddress: [[savedAddress], 'PATCH /customers/me/delivery-address', wrapped(savedAddress)],
    updateFeedbackLastSeenTimestamp: [[], 'POST /customers/me/update-feedback-last-seen', wrapped({})],
    updateCustomerNumbers: [
      ['+447700900123', undefined],
      'PATCH /customers/me/change-contact-details',
      wrapped({mobile: '+447700900123'}),
    ],
    updateAddress: [
      [{...savedAddress, id: 'regular-address-2', customerId: 'regular'}],
      'PATCH /customers/me/addresses',
      wrapped({...savedAddress, id: 'regular-address-2', customerId: 'regular'}),
    ],
    deleteAddress: [['regular-address-2'], 'DELETE /customers/me/addresses/regular-address-2'],
    createCustomerAdditionalDeliveryAddress: [
      [savedAddress],
      'POST /customers/me/add-additional-address',
      wrapped(savedAddress),
    ],
    setDefaultAddress: [
      [{addressId: 'regular-address-2'}],
      'PATCH /customers/me/set-default-address',
      wrapped({addressId: 'regular-address-2'}),
    ],
    updateEmailAddress: [[{email}], 'PATCH /customers/me/update-updated-email-address', wrapped({email})],
    updateGpChangeModalSeen: [[], 'PATCH /customers/me/set-gp-change-modal-seen', wrapped({})],
  },
  orders: {
    getOrders: [
      ['-created_at'],
      'GET /order-summaries',
      {query: {sort: '-created_at', filter: {estimatedDeliveryDates: 'true', secureDeliveryCode: 'true'}}},
    ],
    isAddressServiceable: [[address], 'POST /orders/is-address-serviceable', wrapped(address)],
    getCheckoutState: [[id], `GET /orders/${id}/checkout`],
    previewDeliveryMethods: [[id, choices], `POST /orders/${id}/checkout/preview`, wrapped(choices)],
    commit: [[id, cancellation], `POST /orders/${id}/checkout/commit`, wrapped(cancellation)],
    saveCheckoutProgress: [[id, choices], `POST /orders/${id}/checkout`, wrapped(choices)],
    get3dsError: [[id], `GET /orders/${id}/cko-3ds-error`],
    convertApplePayToToken: [[applePay], 'POST /orders/convertApplePay', wrapped(applePay)],
    convertGooglePayToToken: [[{rawToken: '{}'}], 'POST /orders/convertGooglePay', wrapped({rawToken: '{}'})],
    getDetail: [[id], `GET /orders/${id}`],
  },
  addresses: {
    autoComplete: [['rosebery'], 'GET /addresses/autocomplete', {query: {q: 'rosebery'}}],
    getAddressDetails: [[1004, 52], 'GET /addresses/umprn/52'],
    getAddress: [[1001], 'GET /addresses/udprn/1001'],
    getMultipleResidenceAddress: [[51], 'GET /addresses/umprn/51'],
    isAddressInSameDayZone: [
      ['EC1R 4RN'],
      'GET /addresses/is-address-in-same-day-zone',
      {query: {postcode: 'EC1R 4RN'}},
    ],
    joinWaitingList: [
      [{email, postcode: 'EH1 1SG'}],
      'POST /addresses/waiting-list',
      wrapped({email, postcode: 'EH1 1SG'}),
    ],
  },
  gp: {
    autocomplete: [[{query: 'park'}], 'GET /general-practices/paginated', {query: {q: 'park', count: '10', page: '1'}}],
    get: [[1], 'GET /general-practices/1'],
    getNearest: [[], 'GET /general-practices/nearest', {query: {count: '10'}}],
    getNearestToPostcode: [
      [{postcode: 'M1 3HE'}],
      'GET /general-practices/nearest-to-postcode',
      {query: {postcode: 'M1 3HE', count: '10'}},
    ],
  },
  healthcareProviders: {getHealthcareProviders: [[], 'GET /healthcare-providers/sanitised']},
  settings: {
    getMapsSettings: [[], 'GET /settings/maps'],
    getPaymentSettings: [[], 'GET /settings/payment'],
  },
  customerRepeats: {list: [[], 'GET /customer-repeats']},
  repeatRequests: {
    get: [['request-sent'], 'GET /repeat-requests/request-sent'],
    getRepeats: [[], 'GET /repeat-requests', {query: {sort: '-created'}}],
    createRequest: [
      [{items: [{genericProductId: 'product-insulin'}], note: 'Soon, please'}],
      'POST /repeat-requests',
      wrapped({items: [{genericProductId: 'product-insulin'}], note: 'Soon, please'}),
    ],
  },
  cardStore: {
    getCards: [[email], `GET /card/${email}`],
    deleteCard: [['card-pays'], 'DELETE /card/card-pays'],
    addCard: [
      [{token: 'tok', name: 'Ann Lee', setAsDefault: true}],
      'POST /card',
      wrapped({token: 'tok', name: 'Ann Lee', setAsDefault: true}),
    ],
    updateDefaultCard: [[{email, default: 'card-pays'}], 'PATCH /card/default', wrapped({email, default: 'card-pays'})],
    updateSavedCard: [
      ['card-pays', {expiryMonth: 1, expiryYear: 2031}],
      'PATCH /card/card-pays',
      wrapped({expiryMonth: 1, expiryYear: 2031}),
    ],
  },
  notificationConfig: {
    getNotificationConfig: [[], 'GET /notification-config'],
    getUserPreferences: [[], 'GET /notification-config/me'],
    getNotificationConfigWithUserPreferences: [[], 'GET /notification-config/me/config'],
    updateUserPreferences: [[preference], 'PATCH /notification-config/me', wrapped(preference)],
  },
  customerMessaging: {
    saveToken: [
      [{fcmKey: 'key', platform: 'ios', deviceId: 'phone', userId: 'regular'}],
      'POST /customers/me/messaging',
      wrapped({fcmKey: 'key', platform: 'ios', deviceId: 'phone', userId: 'regular'}),
    ],
  },
  patientFeedbackStore: {
    createClientFeedbackIssue: [
      [{feedback: 'Thank you'}],
      'POST /patient-feedback/client-feedback',
      wrapped({feedback: 'Thank you'}),
    ],
  },
  linkedAccounts: {getLinkedAccounts: [[], 'GET /linked-accounts']},
  checkout: {
    getReviewItems: [[{orderId}], `GET /checkout/${id}/review-items`],
    getMetaData: [[{orderId}], `GET /checkout/${id}/meta`],
    getDeliveryAddresses: [[{orderId}], `GET /checkout/${id}/delivery-address`],
    setSelectedDeliveryAddress: [
      [{orderId, setDeliveryAddressRequest: {deliveryAddressId: 'regular-address-2'}}],
      `POST /checkout/${id}/delivery-address`,
      wrapped({deliveryAddressId: 'regular-address-2'}),
    ],
    getSummary: [[{orderId}], `GET /checkout/${id}/summary`],
    getDeliveryOptions: [[{orderId}], `GET /checkout/${id}/delivery-options`],
    confirmDeliveryOption: [
      [{orderId, deliveryOptionId: post, timeslotId: '', deliveryInstructions: ''}],
      `POST /checkout/${id}/delivery-option/confirm`,
      wrapped({deliveryOptionId: post}),
    ],
    confirmOrder: [[{orderId, ...payment}], `POST /checkout/${id}/confirm-order`, wrapped(payment)],
    requestCancellation: [
      [{orderId, requestCancellation: {reasonId: 'other', reasonNote: 'Moved'}}],
      `POST /checkout/${id}/cancel`,
      wrapped({reasonId: 'other', reasonNote: 'Moved'}),
    ],
  },
};

const rows = Object.entries(table).flatMap(([store, methods]) =>
  Object.entries(methods).map(([method, [args, endpoint, sent]]) => ({store, method, args, endpoint, ...sent})),
);

test.each(rows)('$method of $store sends $endpoint', async ({store, method, args, endpoint, query = {}, body, as}) => {
  const stores = openStores();
  const credentials = {username: `${as ?? 'regular'}@example.com`, password: PASSWORD};
  await stores.auth.login({...credentials, scope: `${scope} reset_password`});
  pharmacy.calls = [];
  const methods = stores[store as keyof Stores] as unknown as Record<string, AnyMethod>;
  await methods[method](...(args as never[]));
  const [call] = pharmacy.calls;
  expect(call ? `${call.method} ${call.path}` : 'none').toBe(endpoint);
  if (call) expect({query: call.query, body: call.body}).toEqual({query, body});
});

test('an invoice is downloaded outside the client and kept under its order and delivery', async () => {
  const {auth, orders} = openStores();
  await auth.login(regular);
  await orders.getInvoice('regular-on-its-way', '2', auth.accessToken);
  const [{headers}] = pharmacy.received('GET /orders/invoice/regular-on-its-way/2');
  expect(headers).toMatchObject({authorization: `Bearer ${auth.accessToken}`, accept: '*/*'});
  expect(headers).not.toHaveProperty('app');
  expect(fileDownloadStandIn.opened).toEqual(['invoice-regular-on-its-way-2.pdf']);

  await expect(orders.getInvoice('of-someone-else', '1', auth.accessToken)).rejects.toThrow('404');
});

test('repeat medication that runs low comes first', async () => {
  const {auth, customerRepeats} = openStores();
  await auth.login(regular);
  expect((await customerRepeats.list()).map(({due}) => due)).toEqual([true, true, false]);
});

test('a customer who could not be read is none, and the log holds nothing of the request', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const {auth, customers} = openStores();
  await auth.login(regular);
  pharmacy.next('GET /customers/me/consent', {status: 503});
  expect(await customers.getCustomerWithLatestConsent()).toBeUndefined();
  expect(log.mock.calls).toEqual([
    ['Could not read the customer and their consent: Request failed with status code 503: 503'],
  ]);
  log.mockRestore();
});

test('a card answer with a status above 204 is a failure', async () => {
  const {auth, cardStore} = openStores();
  await auth.login(regular);
  pharmacy.next('GET /card/:email', {status: 200, body: {status: 500}});
  await expect(cardStore.getCards(email)).rejects.toThrow('500: Get Cards Call Unsuccessful');
  pharmacy.next('DELETE /card/:id', {status: 205});
  await expect(cardStore.deleteCard('card-pays')).rejects.toThrow('500: Delete Card Call Unsuccessful');
});

test('a deletion tells its status, also of an address that had gone already', async () => {
  const {auth, customers} = openStores();
  await auth.login(regular);
  expect(await customers.deleteAddress('regular-address-2')).toMatchObject({status: 204});
  expect(await customers.deleteAddress('regular-address-2')).toMatchObject({status: 404});
});
