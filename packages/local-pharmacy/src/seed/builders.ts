import {
  type Address,
  addressToDeliveryAddress,
  CDType,
  type Customer,
  CustomerAddressType,
  type CustomerDeliveryAddress,
  type CustomerPromotion,
  type CustomerRepeat,
  CustomerType,
  DataConsentType,
  DeliveryCategory,
  DeliveryProvider,
  generatePostalTrackingUrl,
  isOrderPaidForOrCancelled,
  KnownHealthcareProviderId,
  NotificationCategory,
  NotificationChannels,
  type OnHoldDetails,
  type OrderDeliveryAttempt,
  OrderState,
  PromotionDiscountType,
  type RepeatRequest,
  type StoredCard,
} from '@kelvo/model';
import {enumValues} from '@kelvo/utilities';
import {DateTime} from 'luxon';
import {addressText} from '../addressText';
import type {Order, OrderItem, Person} from '../records';
import {practiceIds, seedAddresses} from './places';

// Each builder gives a usual record; a case names only what is special about it.

/** Everyone signs in with the same password. */
export const PASSWORD = 'Medicine-2027';

export const daysAgo = (days: number): string => DateTime.now().minus({days}).toUTC().toISO();

export const [home, neighbour, , , , manchester] = seedAddresses();

export const atHome = (address: Address): Partial<Customer> => ({
  addressLine1: address.line1,
  addressPostTown: address.postTown,
  addressPostcode: address.postcode,
  addressLatitude: address.latitude,
  addressLongitude: address.longitude,
});

type Case = Partial<Omit<Person, 'customer' | 'cards'>> & {
  customer?: Partial<Customer>;
  cards?: StoredCard[];
  savedAddresses?: [Address, CustomerAddressType, nickname?: string][];
};

/** Signs in as "id@example.com". Without more an NHS patient in London whom the pharmacy knows well. */
export function patient(id: string, fullName: string, about: Case = {}): Person {
  const {customer, cards = [], savedAddresses = [[home, CustomerAddressType.Default]], ...rest} = about;
  const [givenNames, familyNames] = fullName.split(' ');
  const email = `${id}@example.com`;
  return {
    ...account(id, email),
    customer: {
      id,
      email,
      customerType: CustomerType.FullUser,
      registered: daysAgo(400),
      givenNames,
      familyNames,
      fullName,
      combinedNames: fullName,
      dateOfBirth: '1984-05-12',
      mobile: '+447700900123',
      ...atHome(home),
      deliveryAddresses: savedAddresses.map(([address, addressType, nickname], index) => ({
        ...addressToDeliveryAddress(address, addressType),
        id: `${id}-address-${index + 1}`,
        customerId: id,
        nickname,
      })) satisfies CustomerDeliveryAddress[],
      nhsNumber: '9434765919',
      gp: practiceIds.usual,
      isEnroled: true,
      isNhsVerified: true,
      isNhsLoginVerified: false,
      isTruliooVerified: true,
      healthcareProviders: [{id: KnownHealthcareProviderId.NHS, name: 'NHS', isPrivateProvider: false}],
      nomination: {},
      nominationConsent: true,
      exemptionCode: null,
      exemptionUpdated: daysAgo(400),
      autoOrderingStatus: false,
      notificationModalSeen: true,
      feedbackModalLastSeen: daysAgo(1),
      ...customer,
    },
    password: PASSWORD,
    cards: {cards, defaultCard: cards.at(0)?.id ?? '', lastUsedCard: cards.at(-1)?.id ?? ''},
    ...rest,
  };
}

/** What everybody with an e-mail address here has, before they are a patient. */
export const account = (id: string, email: string): Person => ({
  id,
  email,
  orders: [],
  repeats: [],
  repeatRequests: [],
  cards: {cards: [], defaultCard: '', lastUsedCard: ''},
  promotions: [],
  linkedAccounts: [],
  dataConsent: {
    [DataConsentType.MarketingEmails]: false,
    [DataConsentType.PersonalisedProfile]: false,
    [DataConsentType.AutomatedDecisionMaking]: false,
    [DataConsentType.ShareWithNHS]: true,
    [DataConsentType.ShareWithGovernmentAgencies]: false,
    [DataConsentType.ShareWithCommercialPartners]: false,
    [DataConsentType.PatientResearchGroup]: false,
  },
  notificationPreferences: enumValues(NotificationCategory).map(notificationCategory => ({
    notificationCategory,
    selectedNotificationChannels: [NotificationChannels.Email, NotificationChannels.Push],
  })),
  securityEvents: [],
  biometricKeys: new Map(),
});

const medicines: Record<string, Omit<OrderItem, 'id'>> = {
  levothyroxine: {description: 'Levothyroxine 50microgram tablets', quantity: 28, unit: 'tablets'},
  salbutamol: {description: 'Salbutamol 100micrograms/dose inhaler CFC free', quantity: 1, unit: 'inhaler'},
  insulin: {
    description: 'Insulin glargine 100units/ml pre-filled pen',
    quantity: 5,
    unit: 'pens',
    isRefrigerated: true,
  },
  pregabalin: {description: 'Pregabalin 75mg capsules', quantity: 56, unit: 'capsules', cdType: CDType.Three},
  fluticasone: {
    description: 'Fluticasone 250micrograms/dose / Salmeterol 50micrograms/dose dry powder inhaler',
    quantity: 60,
    unit: 'doses',
  },
  tretinoin: {description: 'Tretinoin 0.025% cream', quantity: 20, unit: 'g', price: 2450},
};

export const item = (name: keyof typeof medicines, special: Partial<OrderItem> = {}): OrderItem => ({
  id: `item-${name}`,
  ...medicines[name],
  ...special,
});

const outOfStock = (): OnHoldDetails => ({
  reason: 'Out of stock',
  description: 'The maker can’t deliver this medicine at the moment.',
  expectedResolutionDate: {longText: DateTime.now().plus({days: 5}).toFormat('EEEE d MMMM')},
});

/** Named after its state: "regular" has the order "regular-delivered". */
export const order = (personId: string, state: OrderState, special: Partial<Order> = {}): Order => ({
  id: `${personId}-${state}`,
  number: '',
  state,
  createdAt: daysAgo(6),
  stateLastChangedAt: daysAgo(1),
  providerId: KnownHealthcareProviderId.NHS,
  items: [item('levothyroxine', state === OrderState.OnHold ? {onHoldDetails: outOfStock()} : {})],
  address: home,
  attempts: isOrderPaidForOrCancelled(state) ? [byPost(hasArrived(state) ? arrived : {})] : [],
  version: 1,
  ...special,
});

const hasArrived = (state: OrderState) => state === OrderState.Delivered || state === OrderState.DeliveryReturned;

/** The post has been at the door. */
export const arrived: Partial<OrderDeliveryAttempt> = {
  postalEstimatedDeliveryDates: {earliest: {timestamp: daysAgo(2)}, latest: {timestamp: daysAgo(1)}},
};

const delivery = (address: Address) => ({
  deliveryAttemptNumber: 1,
  address: addressText(address),
  addressObject: address,
  info: [],
});

export const byPost = (special: Partial<OrderDeliveryAttempt> = {}): OrderDeliveryAttempt => ({
  ...delivery(home),
  type: DeliveryCategory.Postal,
  methodText: 'Royal Mail Tracked 48',
  cost: 0,
  postalTrackingUrl: generatePostalTrackingUrl(
    {
      deliveryProvider: DeliveryProvider.RoyalMail,
      deliveryLine1: home.line1,
      deliveryPostTown: home.postTown,
      deliveryPostcode: home.postcode,
    },
    'KV123456785GB',
  ),
  postalEstimatedDeliveryDates: {earliest: {timestamp: daysAgo(-1)}, latest: {timestamp: daysAgo(-2)}},
  ...special,
});

export const byCourier = (special: Partial<OrderDeliveryAttempt> = {}): OrderDeliveryAttempt => ({
  ...delivery(home),
  type: DeliveryCategory.Realtime,
  methodText: 'Courier',
  cost: 499,
  realtimeEstimatedDeliveryTimes: {start: daysAgo(0), end: daysAgo(-1 / 12)},
  contactlessCode: '4821',
  ...special,
});

export const repeat = (name: keyof typeof medicines, special: Partial<CustomerRepeat> = {}): CustomerRepeat => ({
  id: `repeat-${name}`,
  description: medicines[name].description,
  due: false,
  createdAt: daysAgo(300),
  updatedAt: daysAgo(20),
  lastSupplied: daysAgo(20),
  expectedSupplyInDays: 28,
  hasOpenRepeatRequest: false,
  genericProductId: `product-${name}`,
  brandedProductId: null,
  ...special,
});

export const repeatRequest = (requestId: string, special: Partial<RepeatRequest> = {}): RepeatRequest => {
  const items = special.items ?? [{id: 'request-levothyroxine', description: medicines.levothyroxine.description}];
  return {requestId, created: daysAgo(5), processed: null, completed: null, ...special, items, noOfItems: items.length};
};

/** The id says what the card's issuer does with a payment (payments.ts). */
export const card = (id: string, special: Partial<StoredCard> = {}): StoredCard => ({
  id,
  scheme: 'Visa',
  last4: '4242',
  expiryMonth: 12,
  expiryYear: DateTime.now().year + 2,
  name: 'A Patient',
  ...special,
});

export const freeDeliveries = (numberOfUses = 0): CustomerPromotion => ({
  promotionType: PromotionDiscountType.FreeNhsPaidDelivery,
  consumed: false,
  maxNumberOfUses: 3,
  numberOfUses,
});
