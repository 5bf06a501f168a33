import type {
  CheckoutDeliveryOption,
  CustomerDeliveryAddress,
  OrderCheckoutAddress,
  PaymentProcessor,
  StoredCard,
  TimeslotDay,
} from '@kelvo/model';

/** Each number also maps back to its name. */
export enum CheckoutV3Step {
  ReviewOrder = 1,
  Delivery,
  Pay,
}

/** A step's screen bears its name. */
export const screenOfStep = (step: CheckoutV3Step) => CheckoutV3Step[step] as keyof typeof CheckoutV3Step;

export const NUM_OF_CHECKOUT_STEPS = Object.values(CheckoutV3Step).filter(Number).length;

/** Where a patient goes who leaves the checkout. */
export const ExitCheckoutScreen = {
  OrderMain: 'ORDERS_MAIN',
  MedicalInfo: 'MEDICAL_INFO',
} as const;
export type ExitCheckoutScreen = (typeof ExitCheckoutScreen)[keyof typeof ExitCheckoutScreen];

export const CheckoutV3ReducerActionType = {
  setOrderId: 'SET_ORDER_ID',
  setActiveStep: 'SET_ACTIVE_STEP',
  toggleNeedHelpModalVisibility: 'TOGGLE_NEED_HELP_MODAL_VISIBILITY',
  setSelectedAddress: 'SET_SELECTED_ADDRESS',
  setManualAddress: 'SET_MANUAL_ADDRESS',
  setShouldDisplayDeliveryOptions: 'SET_SHOULD_DISPLAY_DELIVERY_OPTIONS',
  setSelectedDeliveryOption: 'SET_SELECTED_DELIVERY_OPTION',
  setSelectedDeliveryDay: 'SET_SELECTED_DELIVERY_DAY',
  setSelectedDeliveryTimeslotId: 'SET_SELECTED_TIMESLOT_ID',
  setIsConfirmDeliveryMethodModalVisible: 'SET_IS_CONFIRM_DELIVERY_METHOD_MODAL_VISIBLE',
  setDeliveryInstructions: 'SET_DELIVERY_INSTRUCTIONS',
  toggleDeliveryOptionConfirmed: 'TOGGLE_DELIVERY_OPTION_CONFIRMED',
  toggleOrderSummaryOverlayVisibility: 'TOGGLE_ORDER_SUMMARY_OVERLAY_VISIBILITY',
  setWebviewUri: 'SET_WEBVIEW_URI',
  setPaymentCard: 'SET_PAYMENT_CARD',
  setSavedCardToDelete: 'SET_SAVED_CARD_TO_DELETE',
  resetSavedCardToDelete: 'RESET_SAVED_CARD_TO_DELETE',
  setExitCheckoutModalVisibility: 'SET_EXIT_CHECKOUT_MODAL_VISIBILITY',
  toggleMarketingConsentAgreement: 'TOGGLE_MARKETING_CONSENT_AGREEMENT',
  toggleTermsConditionsAgreement: 'TOGGLE_TERMS_CONDITIONS_AGREEMENT',
  toggleExpiredTimeslotModal: 'TOGGLE_EXPIRED_TIMESLOT_MODAL',
  setDeliveryScreenWhenNavigatedTo: 'SET_DELIVERY_SCREEN_WHEN_NAVIGATED_TO',
  reset: 'RESET',
  setNewPaymentCardToBeSaveToAccount: 'SET_NEW_PAYMENT_CARD_TO_BE_SAVE_TO_ACCOUNT',
} as const;
export type CheckoutV3ReducerActionType =
  (typeof CheckoutV3ReducerActionType)[keyof typeof CheckoutV3ReducerActionType];

/** Typed in by the patient for this order. */
export interface ManualAddress extends OrderCheckoutAddress {
  setDefaultAddress?: boolean;
}

/** Turned into a token by the card processor; the pharmacy learns of it with the order. */
export interface NewPaymentCard {
  cardType: string;
  token: string;
  last4: string;
  expiryMonth: number;
  expiryYear: number;
  processor: PaymentProcessor;
  cvv: string;
  name: string;
  cardCategory: string;
  scheme: string;
  /** Keep the card on the account. */
  saveCardDetails: boolean;
}

export interface SelectedPaymentCard {
  savedCard?: StoredCard;
  /** Stays, not selected, when the patient then chooses a saved card. */
  newCard?: NewPaymentCard & {isSelected: boolean};
}

export interface CheckoutV3State {
  orderId?: string;
  activeStep: CheckoutV3Step;
  isNeedHelpModalVisible: boolean;
  /** The delivery step shows the methods for the chosen address, not the addresses. */
  shouldDisplayDeliveryOptions: boolean;
  /** Only a saved address has an id. */
  selectedAddress?: CustomerDeliveryAddress | ManualAddress;
  manualAddress?: ManualAddress;
  selectedDeliveryOption?: CheckoutDeliveryOption;
  selectedDeliveryDay?: TimeslotDay;
  selectedDeliveryTimeslotId?: string;
  isConfirmDeliveryMethodModalVisible: boolean;
  deliveryOptionConfirmed: boolean;
  /** For the courier. */
  deliveryInstructions?: string;
  /** The card issuer's 3-D Secure page, while it is shown. */
  webviewUri?: string;
  isOrderSummaryOverlayVisible: boolean;
  selectedPaymentCard?: SelectedPaymentCard;
  isDeleteSavedCardModalVisible: boolean;
  savedCardToDelete?: StoredCard;
  isExitCheckoutModalVisible: boolean;
  isMarketingPreferenceSelected?: boolean;
  isTermsConditionsSelected?: boolean;
  leavingCheckoutScreen?: ExitCheckoutScreen;
  isExpiredTimeslotModalVisible: boolean;
  isNewCardToBeSavedToAccount?: boolean;
}

export const newCheckout: CheckoutV3State = {
  activeStep: CheckoutV3Step.ReviewOrder,
  isNeedHelpModalVisible: false,
  shouldDisplayDeliveryOptions: false,
  isConfirmDeliveryMethodModalVisible: false,
  deliveryOptionConfirmed: false,
  isOrderSummaryOverlayVisible: false,
  isDeleteSavedCardModalVisible: false,
  isExitCheckoutModalVisible: false,
  leavingCheckoutScreen: ExitCheckoutScreen.OrderMain,
  isExpiredTimeslotModalVisible: false,
};

/** These fields, each named, though some may be without a value. */
type Fields<Name extends keyof CheckoutV3State> = {[Field in Name]: CheckoutV3State[Field]};

export type CheckoutV3Action =
  | {type: 'SET_ORDER_ID'; payload: Fields<'orderId'>}
  | {type: 'SET_ACTIVE_STEP'; payload: Fields<'activeStep'>}
  | {type: 'SET_SELECTED_ADDRESS'; payload: Fields<'selectedAddress'>}
  | {type: 'SET_MANUAL_ADDRESS'; payload: Fields<'manualAddress' | 'selectedAddress'>}
  | {type: 'SET_SHOULD_DISPLAY_DELIVERY_OPTIONS'; payload: Fields<'shouldDisplayDeliveryOptions'>}
  | {type: 'SET_SELECTED_DELIVERY_OPTION'; payload: Fields<'selectedDeliveryOption'>}
  | {type: 'SET_SELECTED_DELIVERY_DAY'; payload: Fields<'selectedDeliveryDay'>}
  | {type: 'SET_SELECTED_TIMESLOT_ID'; payload: Fields<'selectedDeliveryTimeslotId'>}
  | {type: 'SET_IS_CONFIRM_DELIVERY_METHOD_MODAL_VISIBLE'; payload: Fields<'isConfirmDeliveryMethodModalVisible'>}
  | {type: 'SET_DELIVERY_INSTRUCTIONS'; payload: Fields<'deliveryInstructions'>}
  | {type: 'SET_WEBVIEW_URI'; payload: Fields<'webviewUri'>}
  | {type: 'SET_PAYMENT_CARD'; payload: {savedCard?: StoredCard; newCard?: NewPaymentCard}}
  | {type: 'SET_SAVED_CARD_TO_DELETE'; payload: Fields<'savedCardToDelete'>}
  | {type: 'SET_EXIT_CHECKOUT_MODAL_VISIBILITY'; payload: Fields<'leavingCheckoutScreen'>}
  | {type: 'SET_DELIVERY_SCREEN_WHEN_NAVIGATED_TO'; payload: Fields<'shouldDisplayDeliveryOptions'>}
  | {type: 'SET_NEW_PAYMENT_CARD_TO_BE_SAVE_TO_ACCOUNT'; payload: Fields<'isNewCardToBeSavedToAccount'>}
  | {
      type:
        | 'TOGGLE_NEED_HELP_MODAL_VISIBILITY'
        | 'TOGGLE_DELIVERY_OPTION_CONFIRMED'
        | 'TOGGLE_ORDER_SUMMARY_OVERLAY_VISIBILITY'
        | 'RESET_SAVED_CARD_TO_DELETE'
        | 'TOGGLE_MARKETING_CONSENT_AGREEMENT'
        | 'TOGGLE_TERMS_CONDITIONS_AGREEMENT'
        | 'TOGGLE_EXPIRED_TIMESLOT_MODAL'
        | 'RESET';
    };

export function checkoutV3Reducer(state: CheckoutV3State, action: CheckoutV3Action): CheckoutV3State {
  switch (action.type) {
    case CheckoutV3ReducerActionType.setActiveStep:
    case CheckoutV3ReducerActionType.setSelectedAddress:
    case CheckoutV3ReducerActionType.setManualAddress:
    case CheckoutV3ReducerActionType.setSelectedDeliveryDay:
    case CheckoutV3ReducerActionType.setSelectedDeliveryTimeslotId:
    case CheckoutV3ReducerActionType.setIsConfirmDeliveryMethodModalVisible:
    case CheckoutV3ReducerActionType.setDeliveryInstructions:
    case CheckoutV3ReducerActionType.setWebviewUri:
    case CheckoutV3ReducerActionType.setNewPaymentCardToBeSaveToAccount:
      return {...state, ...action.payload};
    case CheckoutV3ReducerActionType.setOrderId:
      return {...state, ...action.payload, activeStep: CheckoutV3Step.ReviewOrder};
    case CheckoutV3ReducerActionType.setShouldDisplayDeliveryOptions:
      return {...state, ...action.payload, manualAddress: undefined};
    case CheckoutV3ReducerActionType.setSelectedDeliveryOption:
      return {...state, ...action.payload, selectedDeliveryTimeslotId: undefined};
    case CheckoutV3ReducerActionType.setDeliveryScreenWhenNavigatedTo:
      return {...state, ...action.payload, selectedDeliveryOption: undefined, activeStep: CheckoutV3Step.Delivery};
    case CheckoutV3ReducerActionType.setPaymentCard:
      return {...state, selectedPaymentCard: chooseCard(state.selectedPaymentCard, action.payload)};
    case CheckoutV3ReducerActionType.setSavedCardToDelete:
      return {...state, ...action.payload, isDeleteSavedCardModalVisible: true};
    case CheckoutV3ReducerActionType.resetSavedCardToDelete:
      return {...state, savedCardToDelete: undefined, isDeleteSavedCardModalVisible: false};
    case CheckoutV3ReducerActionType.setExitCheckoutModalVisibility:
      return {...state, ...action.payload, isExitCheckoutModalVisible: !state.isExitCheckoutModalVisible};
    case CheckoutV3ReducerActionType.toggleNeedHelpModalVisibility:
      return {...state, isNeedHelpModalVisible: !state.isNeedHelpModalVisible};
    case CheckoutV3ReducerActionType.toggleDeliveryOptionConfirmed:
      return {...state, deliveryOptionConfirmed: !state.deliveryOptionConfirmed};
    case CheckoutV3ReducerActionType.toggleOrderSummaryOverlayVisibility:
      return {...state, isOrderSummaryOverlayVisible: !state.isOrderSummaryOverlayVisible};
    case CheckoutV3ReducerActionType.toggleMarketingConsentAgreement:
      return {...state, isMarketingPreferenceSelected: !state.isMarketingPreferenceSelected};
    case CheckoutV3ReducerActionType.toggleTermsConditionsAgreement:
      return {...state, isTermsConditionsSelected: !state.isTermsConditionsSelected};
    case CheckoutV3ReducerActionType.toggleExpiredTimeslotModal:
      return {...state, isExpiredTimeslotModalVisible: !state.isExpiredTimeslotModalVisible};
    case CheckoutV3ReducerActionType.reset: {
      const {orderId, activeStep, isNewCardToBeSavedToAccount} = state;
      return {
        ...newCheckout,
        orderId,
        activeStep,
        isNewCardToBeSavedToAccount,
        isMarketingPreferenceSelected: false,
        isTermsConditionsSelected: false,
        leavingCheckoutScreen: undefined,
      };
    }
    default:
      return state;
  }
}

/** A new card that is named without a value is forgotten. */
function chooseCard(
  before: SelectedPaymentCard | undefined,
  card: {savedCard?: StoredCard; newCard?: NewPaymentCard},
): SelectedPaymentCard {
  const entered = 'newCard' in card ? card.newCard : before?.newCard;
  return {savedCard: card.savedCard, newCard: entered && {...entered, isSelected: card.newCard !== undefined}};
}
