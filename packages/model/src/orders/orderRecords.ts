import type {DeliveryCategory} from '../delivery/deliveryCategory';
import type {OrderCancellationReasonType} from './orderCancellationReason';
import type {OrderState} from './orderState';

// Dates are ISO 8601 texts.

export interface Moment {
  timestamp: string;
}

export interface OrderSummaryRecord {
  id: string;
  state: OrderState;
  createdAt?: string | null;
  stateLastChangedAt?: string | null;
  deliveryCategory?: DeliveryCategory | null;
  parsedTimeslot?: {end: string} | null;
  estimatedDeliveryDates?: {earliest: Moment; latest?: Moment | null} | null;
  items: {description: string}[];
  healthcareProviderId: string;
  healthcareProviderName?: string;
  /** The code that the patient tells the courier. */
  realtimeContactlessCode?: string | null;
  repeatRequestId?: string | null;
  customerGivenNames?: string;
  customerFamilyNames?: string;
}

export interface CancellationReasonOption {
  id: string;
  text: string;
  requiresNote: boolean;
  type?: OrderCancellationReasonType;
}

/** One order in full. */
export interface PatientOrder {
  id: string;
  orderNumber: string;
  state: OrderState;
  customer?: {givenNames: string; familyNames: string} | null;
  healthcareProviderId: string;
  deliveryAttempts?:
    | {
        id: string;
        attemptNumber: number;
        placedAt?: string | null;
        createdAt?: string | null;
        deliveryPostcode?: string | null;
      }[]
    | null;
  cancellationReasonOptions?: CancellationReasonOption[];
}
