import type {DeliveryCategory} from '@kelvo/model';

/** The actions of the step at which the patient chooses. */
export const DeliveryMethodActionTypes = {
  setDeliveryMethods: 'SET_DELIVERY_METHODS',
  setSelectedMethod: 'SET_SELECTED_METHOD',
} as const;
export type DeliveryMethodActionTypes = (typeof DeliveryMethodActionTypes)[keyof typeof DeliveryMethodActionTypes];

/** A way of delivery as the patient sees it. One courier option gives two: today, and a day of choice. */
export interface DeliveryMethodOption {
  /** Of the pharmacy's delivery option. */
  id: string;
  category: DeliveryCategory;
  isFastest?: boolean;
  /** The patient chooses the day. */
  isPreferred?: boolean;
  isExpress?: boolean;
  /** Such as "Get it today". */
  expectedArrivalDay: string;
  /** "FREE" when there is nothing to pay. */
  cost?: string;
  /** Pence. */
  costAmount?: number;
  previousCost?: string;
  title: string;
  subtitle: string;
  formattedDateRange?: string;
  selected: boolean;
  /** By post only. */
  earliestPostalDate?: Date;
}
