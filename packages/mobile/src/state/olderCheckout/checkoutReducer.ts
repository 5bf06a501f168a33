import type {
  ApplePayPaymentData,
  CheckoutPaymentInfo,
  CustomerPromotion,
  GooglePayPaymentData,
  OrderCheckoutState,
  SavedCardsResponse,
} from '@kelvo/model';
import type {ThreeDsErrorDetails} from '../../api/orderStore';
import type {NewPaymentCard} from '../checkoutV3/checkoutV3Reducer';
import type {DeliveryMethodOption} from './deliveryMethods';

export const CheckoutActionTypes = {
  SetPaymentDetails: 'SET_PAYMENT_DETAILS',
  SetCheckoutDetails: 'SET_CHECKOUT_DETAILS',
  SetThreeDsErrorDetails: 'SET_3DS_ERROR_DETAILS',
  ClearThreeDsErrors: 'CLEAR_3DS_ERRORS',
  SetDeliveryMethod: 'SET_DELIVERY_METHOD',
  SetUseSavedCardPayment: 'SET_USE_SAVED_CARD_PAYMENT',
  DeleteSavedCard: 'DELETE_SAVED_CARD',
  SetFreeDeliveryPromotion: 'SET_FREE_DELIVERY_PROMOTION',
  SetApplePayDetails: 'SET_APPLE_PAY_DETAILS',
  SetGooglePayDetails: 'SET_GOOGLE_PAY_DETAILS',
} as const;
export type CheckoutActionTypes = (typeof CheckoutActionTypes)[keyof typeof CheckoutActionTypes];

/** The ways to pay, of which the patient chooses one, and what went wrong with it. */
interface Payment {
  paymentDetails?: NewPaymentCard;
  selectedSavedCard?: CheckoutPaymentInfo;
  /** As the wallet gave it, like the next: the pharmacy turns it into a card's token. */
  applePayPaymentData?: ApplePayPaymentData;
  googlePayPaymentData?: GooglePayPaymentData;
  threeDsError?: ThreeDsErrorDetails;
}

interface FreeDelivery {
  freeDeliveryPromotion?: CustomerPromotion;
  freeDeliveriesRemaining: number;
}

export interface CheckoutState extends Payment, FreeDelivery {
  /** The order's checkout record as the pharmacy last returned it. */
  checkoutDetails?: OrderCheckoutState;
  selectedDeliveryMethod?: DeliveryMethodOption;
}

export const emptyCheckout: CheckoutState = {freeDeliveriesRemaining: 0};

export type CheckoutAction =
  | {type: 'SET_PAYMENT_DETAILS'; payload: NewPaymentCard}
  /** Only with `opensOrder` the record of another order takes the place of the one that is held. */
  | {type: 'SET_CHECKOUT_DETAILS'; payload: OrderCheckoutState; opensOrder?: boolean}
  | {type: 'SET_3DS_ERROR_DETAILS'; payload: ThreeDsErrorDetails}
  | {type: 'CLEAR_3DS_ERRORS'}
  | {type: 'SET_DELIVERY_METHOD'; payload: DeliveryMethodOption}
  | {type: 'SET_USE_SAVED_CARD_PAYMENT'; payload: CheckoutPaymentInfo}
  | {type: 'DELETE_SAVED_CARD'; payload: SavedCardsResponse}
  | {type: 'SET_FREE_DELIVERY_PROMOTION'; payload: FreeDelivery}
  | {type: 'SET_APPLE_PAY_DETAILS'; payload: ApplePayPaymentData}
  | {type: 'SET_GOOGLE_PAY_DETAILS'; payload: GooglePayPaymentData};

const noCard: Payment = {paymentDetails: undefined, selectedSavedCard: undefined, threeDsError: undefined};
const noPayment: Payment = {...noCard, applePayPaymentData: undefined, googlePayPaymentData: undefined};

export function checkoutReducer(state: CheckoutState, action: CheckoutAction): CheckoutState {
  switch (action.type) {
    case CheckoutActionTypes.SetPaymentDetails:
      return {...state, ...noPayment, paymentDetails: action.payload};
    case CheckoutActionTypes.SetUseSavedCardPayment:
      return {...state, ...noPayment, selectedSavedCard: action.payload};
    case CheckoutActionTypes.SetApplePayDetails:
      return {...state, ...noCard, applePayPaymentData: action.payload};
    case CheckoutActionTypes.SetGooglePayDetails:
      return {...state, ...noCard, googlePayPaymentData: action.payload};
    case CheckoutActionTypes.SetThreeDsErrorDetails:
      return {...state, threeDsError: action.payload};
    case CheckoutActionTypes.ClearThreeDsErrors:
      return {...state, threeDsError: undefined};
    case CheckoutActionTypes.SetCheckoutDetails: {
      const {payload, opensOrder} = action;
      const isSame = !state.checkoutDetails || state.checkoutDetails.data.id === payload.data.id;
      if (isSame) return {...state, checkoutDetails: payload};
      // A late answer about the order that was open before changes nothing; and what was chosen for it is over.
      if (!opensOrder) return state;
      return {...state, ...noPayment, selectedDeliveryMethod: undefined, checkoutDetails: payload};
    }
    case CheckoutActionTypes.DeleteSavedCard: {
      const {checkoutDetails} = state;
      if (!checkoutDetails) return state;
      const data = {...checkoutDetails.data, savedCards: action.payload};
      const isStillThere = action.payload.cards?.some(({id}) => id === state.selectedSavedCard?.token);
      return {
        ...state,
        checkoutDetails: {...checkoutDetails, data},
        selectedSavedCard: isStillThere ? state.selectedSavedCard : undefined,
      };
    }
    case CheckoutActionTypes.SetDeliveryMethod:
      return {...state, selectedDeliveryMethod: action.payload};
    case CheckoutActionTypes.SetFreeDeliveryPromotion: {
      const {freeDeliveryPromotion, freeDeliveriesRemaining} = action.payload;
      return {...state, freeDeliveryPromotion, freeDeliveriesRemaining};
    }
    default:
      return state;
  }
}
