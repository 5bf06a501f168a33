import type {CustomerDeliveryAddress} from '../addresses/customerDeliveryAddress';
import type {DeliveryCategory} from '../delivery/deliveryCategory';
import type {TimeslotDay} from '../delivery/timeslot';
import type {CDType} from '../medicines/controlledDrug';

// What the server answers in the checkout of three steps. Dates are ISO 8601 texts.

/** Money as the server writes it for display. */
export interface CostValue {
  /** Pence, below 0 for a discount. */
  amount: number;
  amountText: string;
}

export interface CostSummaryLine {
  /** An `OrderCheckoutCategory` on the row of the medicines. */
  category: string;
  primaryText: string;
  secondaryText?: string;
  cost: CostValue;
}

export interface CheckoutReviewItem {
  id: string;
  description: string;
  quantity: number;
  unit: string;
  isControlled?: boolean;
  cdType?: CDType | null;
  isRefrigerated?: boolean;
  /** Pence. */
  costToCustomer?: number | null;
}

/** Parts of the addresses at which the card issuer's 3-D Secure challenge ends. */
export interface ThreeDsPaymentInfo {
  successUrl: string;
  failureUrl: string;
}

export interface CheckoutMetaData {
  healthcareProvider: {
    id: string;
    name: string;
    patientFacingName?: string | null;
    isPrivateProvider: boolean;
    configuration?: {branding?: {logoImageDark?: string}} | null;
  };
  isTermsAndConditionsAgreementRequired: boolean;
  hcpTermsAndConditionsUrl?: string;
  shouldShowMarketingPreference: boolean;
  payment?: {
    /** The card processor's public key, also the wallets' merchant id. */
    preferredPaymentProcessorKey?: string;
  };
  threeDsPaymentInfo?: ThreeDsPaymentInfo;
}

export interface CheckoutDeliveryAddresses {
  addresses: CustomerDeliveryAddress[];
  /** A new order may have none yet. */
  selectedAddress?: CustomerDeliveryAddress | null;
}

export interface CheckoutOrderSummary {
  /** How many items, as text. */
  items: string;
  /** Pence. */
  itemCost: number;
  /** Pence. */
  totalCost: number;
  costSummary: CostSummaryLine[];
  exemption?: string;
  healthcareProviderId: string;
  address?: {nickname?: string; formattedAddress: string};
  deliveryMethod?: string;
}

interface EstimatedDate {
  timestamp: string;
  shortText: string;
}

export interface CheckoutDeliveryOption {
  id: string;
  name: string;
  subtitle?: string;
  category: DeliveryCategory;
  isToday?: boolean;
  isTomorrow?: boolean;
  isFastest?: boolean;
  isFlexible?: boolean;
  cost: {baseCost?: CostValue; isPromotionApplied?: boolean};
  estimatedDeliveryDates?: {earliest: EstimatedDate; latest?: EstimatedDate; cutOff?: {timestamp: string}};
  /** Of a courier. */
  deliveryDays?: TimeslotDay[];
}

export interface ConfirmOrderResult {
  /** With a page to show when the payment needs a 3-D Secure challenge; else the order is placed. */
  orderResult3ds?: {'3dsRedirectUrl'?: string};
}
