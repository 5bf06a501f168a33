import type {Address} from '../addresses/address';
import type {CustomerDeliveryAddress} from '../addresses/customerDeliveryAddress';
import type {DeliveryCategory} from '../delivery/deliveryCategory';
import type {DeliveryVehicleType} from '../delivery/deliveryVehicleType';
import type {TimeslotDay} from '../delivery/timeslot';
import type {CancellationReasonOption, Moment} from '../orders/orderRecords';
import type {OrderState} from '../orders/orderState';
import type {PaymentWalletType} from '../payments/paymentProcessor';
import type {SavedCardsResponse} from '../payments/savedCards';
import type {PromotionDiscountType} from '../pricing/customerPromotion';
import type {CostSummaryLine, CostValue, ThreeDsPaymentInfo} from './checkoutRecords';
import type {OrderCheckoutAddress} from './orderCheckout';

interface Place {
  latitude: number;
  longitude: number;
}

/** One delivery of an order, as its checkout record tells it. */
export interface OrderDeliveryAttempt {
  /** Counted from 1. */
  deliveryAttemptNumber: number;
  type: DeliveryCategory;
  realtimeEstimatedDeliveryTimes?: {start: string; end: string} | null;
  postalEstimatedDeliveryDates?: {earliest: Moment; latest?: Moment | null} | null;
  realtimeTracking?: {
    courierLocation?: Place | null;
    fromLocation?: Place | null;
    toLocation?: Place | null;
    vehicleType?: DeliveryVehicleType | null;
  } | null;
  trackingUrl?: string;
  postalTrackingUrl?: string;
  isExpress?: boolean;
  contactlessCode?: string;
  info?: string[];
  promotionType?: PromotionDiscountType;
  addressObject?: Address;
  address?: string;
  methodText?: string;
  /** Pence. */
  cost?: number | null;
}

/** Why the pharmacy can't send an item yet. */
export interface OnHoldDetails {
  reason?: string;
  description?: string;
  /** The date as the server writes it. */
  expectedResolutionDate?: {longText: string};
}

export interface OrderCheckoutItem {
  id: string;
  description: string;
  itemQuantityText: string;
  cost?: CostValue;
  onHoldDetails?: OnHoldDetails;
}

export interface OrderCheckoutDeliveryOption {
  id: string;
  name: string;
  category: DeliveryCategory;
  isExpress?: boolean;
  cost: CostValue;
  previousCost?: CostValue;
  estimatedDeliveryDates?: {earliest: Moment; latest?: Moment; cutOff?: Moment};
  lastBookingTimeForSameDayDispatch?: Moment;
  /** Of a courier. */
  deliveryDays?: TimeslotDay[];
}

export interface OrderCheckoutData {
  id: string;
  number: string;
  state: OrderState;
  /** Names this version of the record; sent back with each save, preview and commit. */
  hash: string;
  items?: OrderCheckoutItem[] | null;
  prescriber?: {id: string; name: string} | null;
  repeatRequestId?: string | null;
  isGuest?: boolean;
  isExpressCheckoutEligible?: boolean;
  savedCards?: SavedCardsResponse | null;
  summary: CostSummaryLine[] | null;
  totalCost: CostValue;
  paidWith?: {cardScheme?: string; lastFourDigits?: string | null; walletType?: PaymentWalletType} | null;
  selectedAddress?: OrderCheckoutAddress;
  selectedDeliveryOptionId?: string;
  selectedTimeslotId?: string;
  selectedDeliveryInstructions?: string;
  deliveryOptions?: OrderCheckoutDeliveryOption[] | null;
  categorisedDeliveryDays?: {
    sameDayDeliveryOption?: TimeslotDay | null;
    preferredDayDeliveryOptions?: TimeslotDay[] | null;
  } | null;
  /** The latest last. An order that was never sent may come without. */
  deliveryAttempts?: OrderDeliveryAttempt[] | null;
  /** After a commit whose payment needs a 3-D Secure challenge. */
  '3dsRedirectUrl'?: string;
}

export interface OrderCheckoutMeta {
  customer?: {fullName: string; autoOrderingStatus?: boolean} | null;
  deliveryAddresses?: CustomerDeliveryAddress[];
  suggestedAddresses?: {homeAddress?: OrderCheckoutAddress; lastUsed?: OrderCheckoutAddress};
  cancellationReasonOptions?: CancellationReasonOption[] | null;
  pharmacyTel?: string | null;
  requireTermsAndConditionsAgreed?: boolean;
  termsAndConditionsUrl?: string;
  showMarketingPreferenceOptIn?: boolean;
  threeDsPaymentInfo?: ThreeDsPaymentInfo;
}

/** What is wrong with a choice, such as "PAYMENT_ERROR". */
export interface OrderCheckoutError {
  id: string;
}

/** An order in the checkout of many steps. */
export interface OrderCheckoutState {
  data: OrderCheckoutData;
  meta: OrderCheckoutMeta;
  /** None when the step was accepted. */
  errors?: OrderCheckoutError[] | null;
}
