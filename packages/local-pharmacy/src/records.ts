import type {
  Address,
  CDType,
  CheckoutPaymentInfo,
  Customer,
  CustomerPromotion,
  CustomerRepeat,
  DataConsent,
  DeliveryOptionRecord,
  GeneralPractice,
  HealthcareProvider,
  OnHoldDetails,
  OrderCheckoutData,
  OrderDeliveryAttempt,
  OrderState,
  PatientOrder,
  RegistrationDetails,
  RepeatRequest,
  SavedCardsResponse,
  SecurityEventType,
  StoredCard,
  UserNotificationPreference,
} from '@kelvo/model';

/** Someone with an account, and all that is theirs. One id names the user, the registration and the customer. */
export interface Person {
  id: string;
  email: string;
  /** Absent until a new patient has followed the link in their first e-mail. */
  password?: string;
  /** What a new patient has answered so far; there is no customer yet. */
  registration?: RegistrationDetails;
  customer?: Customer;
  orders: Order[];
  repeats: CustomerRepeat[];
  repeatRequests: RepeatRequest[];
  cards: SavedCardsResponse & {cards: StoredCard[]};
  promotions: CustomerPromotion[];
  linkedAccounts: {id: string; givenNames: string; familyNames: string}[];
  dataConsent: DataConsent;
  notificationPreferences: UserNotificationPreference[];
  securityEvents: {id: string; type: SecurityEventType; at: string}[];
  /** Public keys by device id. */
  biometricKeys: Map<string, string>;
  /** The pharmacy answers null for all that it doesn't know of this person, and for these fields of these requests. */
  blanks?: Record<string, string[]>;
}

export interface OrderItem {
  id: string;
  description: string;
  quantity: number;
  unit: string;
  /** Pence, for a private prescription. */
  price?: number;
  isRefrigerated?: boolean;
  cdType?: CDType;
  onHoldDetails?: OnHoldDetails;
}

export interface Order {
  id: string;
  number: string;
  state: OrderState;
  createdAt: string;
  stateLastChangedAt: string;
  providerId: string;
  /** Someone else than the account's holder. */
  patient?: PatientOrder['customer'];
  items: OrderItem[];
  repeatRequestId?: string;
  address?: Address;
  deliveryOptionId?: string;
  timeslotId?: string;
  deliveryInstructions?: string;
  attempts: OrderDeliveryAttempt[];
  paidWith?: OrderCheckoutData['paidWith'];
  /** Waits for the patient's word on the bank's page. */
  challengedPayment?: CheckoutPaymentInfo;
  /** Grows with each change; the app names the version that it changes. */
  version: number;
}

/** A link that the pharmacy e-mailed, or gave to NHS login to come back with. */
export interface SignInLink {
  personId: string;
  scope: string;
  /** Where the app's answer to the link begins. */
  redirectUri: string;
  isNhsLogin: boolean;
  isUsed: boolean;
  /** Whoever follows it has received an e-mail at this address, which is theirs from then on. */
  confirms?: string;
}

export interface Records {
  people: Person[];
  practices: GeneralPractice[];
  providers: HealthcareProvider[];
  deliveryOptions: DeliveryOptionRecord[];
  addresses: Address[];
  /** Which features are on; what isn't named here is off. */
  flags: Record<string, unknown>;
  /** By the state that the link carries. */
  signInLinks: Map<string, SignInLink>;
  /** What a followed link may be exchanged for, once. */
  signInCodes: Map<string, SignInLink>;
  mails: {to: string; subject: string; link: string}[];
  /** Of cards and wallets, each good for one payment. */
  spentTokens: Set<string>;
  /** Pictures that patients have sent, by the file's id. */
  photos: Map<string, {type: string; bytes: Buffer}>;
}
