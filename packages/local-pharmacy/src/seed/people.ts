import {
  CustomerAddressType,
  CustomerType,
  DeliveryVehicleType,
  ExemptionCode,
  KnownHealthcareProviderId,
  type OrderDeliveryAttempt,
  OrderState,
  PaymentWalletType,
  SecurityEventType,
  validOrderStates,
} from '@kelvo/model';
import type {Order, Person} from '../records';
import {
  account,
  arrived,
  atHome,
  byCourier,
  byPost,
  card,
  daysAgo,
  freeDeliveries,
  home,
  item,
  manchester,
  neighbour,
  order,
  PASSWORD,
  patient,
  repeat,
  repeatRequest,
} from './builders';
import {practiceIds} from './places';

const ride = (vehicleType: DeliveryVehicleType) => ({
  courierLocation: {latitude: 51.521, longitude: -0.102},
  fromLocation: {latitude: 51.5138, longitude: -0.0984},
  toLocation: {latitude: 51.5246, longitude: -0.1087},
  vehicleType,
});

const missed = () => byCourier({realtimeEstimatedDeliveryTimes: {start: daysAgo(1), end: daysAgo(0.9)}});
const expressPost = (special: Partial<OrderDeliveryAttempt> = {}) =>
  byPost({methodText: 'Royal Mail Tracked 24', isExpress: true, cost: 395, ...special});

const nhs = {id: KnownHealthcareProviderId.NHS, name: 'NHS', isPrivateProvider: false};
const clinic = {id: KnownHealthcareProviderId.KelvoClinic, name: 'Kelvo Clinic', isPrivateProvider: true};

/** Each way in which an order travels and is paid for. */
function everyDelivery() {
  const placed = (id: string, state: OrderState, special: Partial<Order>) =>
    order('every-delivery', state, {id, ...special});
  const code = 'Please have your **Secure Delivery Code** ready.';
  const quiet = 'Our courier carries your order in plain packaging.';
  return [
    placed('courier-with-map', OrderState.Collected, {
      items: [item('salbutamol'), item('insulin')],
      attempts: [byCourier({realtimeTracking: ride(DeliveryVehicleType.Van), info: [quiet, code]})],
      paidWith: {cardScheme: 'VISA_DEBIT', lastFourDigits: '4242'},
    }),
    placed('courier-without-map', OrderState.Collected, {
      attempts: [byCourier({trackingUrl: 'http://localhost:4010/dev/courier', info: [code]})],
      paidWith: {cardScheme: 'VISA_DEBIT', lastFourDigits: '4242', walletType: PaymentWalletType.ApplePay},
    }),
    placed('courier-without-timeslot', OrderState.Collected, {
      attempts: [byCourier({realtimeEstimatedDeliveryTimes: undefined})],
    }),
    placed('courier-booked', OrderState.Packed, {
      attempts: [byCourier({realtimeEstimatedDeliveryTimes: {start: daysAgo(-1), end: daysAgo(-1.1)}})],
      paidWith: {cardScheme: 'MASTERCARD', lastFourDigits: '5454', walletType: PaymentWalletType.GooglePay},
    }),
    placed('courier-missed', OrderState.DeliveryReturned, {attempts: [missed()]}),
    placed('courier-missed-to-redeliver', OrderState.ReadyToRedeliver, {attempts: [missed()]}),
    placed('post', OrderState.Collected, {attempts: [byPost()]}),
    placed('delivered', OrderState.Delivered, {}),
    placed('cancelled', OrderState.CancelledVisible, {}),
    placed('express-post', OrderState.Collected, {attempts: [expressPost()]}),
    placed('express-post-missed', OrderState.DeliveryReturned, {attempts: [expressPost(arrived)]}),
  ];
}

/** Everybody is named after what makes their case worth looking at. */
export const seedPeople = (): Person[] => [
  patient('regular', 'Amara Okafor', {
    orders: [
      ...validOrderStates.map(state => order('regular', state)),
      order('regular', OrderState.Collected, {
        id: 'regular-on-its-way',
        items: [item('insulin'), item('pregabalin')],
        attempts: [
          byPost({info: ['Nobody was at home']}),
          byCourier({
            deliveryAttemptNumber: 2,
            realtimeTracking: ride(DeliveryVehicleType.Bike),
          }),
        ],
      }),
    ],
    repeats: [
      repeat('levothyroxine'),
      repeat('salbutamol', {due: true, lastSupplied: daysAgo(60)}),
      repeat('insulin', {due: true, hasOpenRepeatRequest: true}),
    ],
    repeatRequests: [
      repeatRequest('request-sent', {created: daysAgo(1), note: 'I am away from Friday.'}),
      repeatRequest('request-processed', {created: daysAgo(8), processed: daysAgo(6)}),
      repeatRequest('request-completed', {created: daysAgo(40), processed: daysAgo(38), completed: daysAgo(35)}),
    ],
    cards: [
      card('card-pays'),
      card('card-asks-3ds', {scheme: 'Mastercard', last4: '5454'}),
      card('card-declined', {scheme: 'American Express', last4: '0005', expiryYear: 2024}),
      card('card-declined-though-valid', {last4: '0002'}),
    ],
    savedAddresses: [
      [home, CustomerAddressType.Default, 'Home'],
      [neighbour, CustomerAddressType.Additional, 'Next door'],
      [manchester, CustomerAddressType.LastUsed],
    ],
    promotions: [freeDeliveries(1)],
    securityEvents: [
      {id: 'event-2', type: SecurityEventType.PasswordChange, at: daysAgo(2)},
      {id: 'event-1', type: SecurityEventType.Login, at: daysAgo(3)},
    ],
  }),
  patient('newcomer', 'Noah Reed', {promotions: [freeDeliveries()], customer: {notificationModalSeen: false}}),
  patient('private', 'Bill Marsh', {
    customer: {
      healthcareProviders: [clinic],
      nhsNumber: null,
      gp: null,
      isNhsVerified: false,
      nomination: null,
      nominationConsent: undefined,
      exemptionUpdated: null,
    },
    orders: [order('private', OrderState.ReadyToOrder, {providerId: clinic.id, items: [item('tretinoin')]})],
  }),
  patient('guest', 'Gina Hall', {
    customer: {customerType: CustomerType.GuestUser, healthcareProviders: [clinic], nominationConsent: undefined},
    orders: [order('guest', OrderState.ReadyToOrder, {providerId: clinic.id, items: [item('tretinoin')]})],
  }),
  patient('no-nhs-number', 'Chloe Adams', {
    customer: {nhsNumber: null, toProvideNhsNumber: true, isEnroled: false, isNhsVerified: false, nomination: null},
  }),
  patient('not-verified', 'Victor Lane', {
    customer: {
      isEnroled: false,
      isNhsVerified: false,
      isTruliooVerified: false,
      proofOfIdentityFileId: null,
      nomination: null,
    },
  }),
  patient('not-nominated', 'Nina Cole', {customer: {nomination: null, nominationConsent: false}}),
  patient('gp-refuses', 'Ella Jones', {
    customer: {gp: practiceIds.refusesOthers},
    repeats: [repeat('levothyroxine', {due: true})],
  }),
  patient('gp-changed', 'Tom Baker', {
    customer: {gpUpdatedAt: daysAgo(3), gpUpdatedMessagingSeen: false, updatedGpNotEpsEnabled: false},
  }),
  patient('family', 'Farah Khan', {
    linkedAccounts: [
      {id: 'child-1', givenNames: 'Zara', familyNames: 'Khan'},
      {id: 'child-2', givenNames: 'Omar', familyNames: 'Khan'},
    ],
    orders: [
      order('family', OrderState.ReadyToOrder),
      order('family', OrderState.Ordered, {
        patient: {givenNames: 'Zara', familyNames: 'Khan'},
        items: [item('salbutamol')],
      }),
    ],
  }),
  patient('pays-nothing', 'Maya Stone', {
    customer: {...atHome(manchester), exemptionCode: ExemptionCode.Medical, autoOrderingStatus: true},
    savedAddresses: [[manchester, CustomerAddressType.Default]],
    orders: [order('pays-nothing', OrderState.ReadyToOrder, {address: manchester})],
    repeats: [repeat('levothyroxine', {due: true}), repeat('salbutamol')],
  }),
  patient('much-to-say', 'Maximiliana Wolfeschlegelsteinhausen-Featherstonehaugh', {
    customer: {
      healthcareProviders: [nhs, clinic],
      nomination: null,
      nominationConsent: false,
      gpUpdatedAt: daysAgo(3),
      gpUpdatedMessagingSeen: false,
    },
    linkedAccounts: [{id: 'child-1', givenNames: 'Bartholomew Augustine', familyNames: 'Featherstonehaugh'}],
    promotions: [freeDeliveries(1)],
    orders: [
      order('much-to-say', OrderState.ReadyToOrder),
      order('much-to-say', OrderState.ReadyToRedeliver, {
        providerId: clinic.id,
        items: [item('fluticasone'), item('tretinoin')],
      }),
      order('much-to-say', OrderState.OnHold, {providerId: clinic.id, items: [item('fluticasone')]}),
    ],
  }),
  patient('every-delivery', 'Dora Finch', {orders: everyDelivery()}),
  patient('little-known', 'Iris Bell', {
    customer: {healthcareProviders: [nhs, clinic]},
    cards: [card('card-pays', {last4: undefined})],
    orders: [
      order('little-known', OrderState.ReadyToOrder, {address: undefined}),
      order('little-known', OrderState.ReadyToOrder, {
        id: 'price-unknown',
        providerId: clinic.id,
        items: [item('tretinoin', {price: undefined})],
      }),
      order('little-known', OrderState.Packed, {attempts: []}),
      order('little-known', OrderState.Delivered),
      order('little-known', OrderState.Collected, {
        id: 'vehicle-unknown',
        attempts: [byCourier({realtimeTracking: {...ride(DeliveryVehicleType.Van), vehicleType: null}})],
      }),
      order('little-known', OrderState.Collected, {
        id: 'courier-not-found',
        attempts: [byCourier({realtimeTracking: {...ride(DeliveryVehicleType.Van), courierLocation: null}})],
      }),
    ],
    repeats: [repeat('levothyroxine', {due: true})],
    blanks: {
      'GET /order-summaries': ['items', 'createdAt', 'stateLastChangedAt', 'healthcareProviderName'],
      'GET /orders/:id': ['customer', 'deliveryAttempts'],
      'GET /orders/:id/checkout': [
        'customer',
        'prescriber',
        'items',
        'cards',
        'deliveryOptions',
        'summary',
        'pharmacyTel',
      ],
      'GET /checkout/:id/review-items': ['costToCustomer'],
    },
  }),
  patient('nhs-login', 'Leo Grant', {customer: {isNhsLoginVerified: true}}),
  {
    ...account('half-registered', 'half-registered@example.com'),
    password: PASSWORD,
    registration: {
      id: 'half-registered',
      givenNames: 'Dev',
      familyNames: 'Patel',
      dateOfBirth: '1991-11-03',
      agreedTermsAndConditions: true,
    },
  },
];
