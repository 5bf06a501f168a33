import {newCard} from '../../../testing/newCard';
import {
  type CheckoutV3Action,
  CheckoutV3Step,
  checkoutV3Reducer,
  type NewPaymentCard,
  NUM_OF_CHECKOUT_STEPS,
  newCheckout,
  screenOfStep,
} from './checkoutV3Reducer';

const after = (...actions: CheckoutV3Action[]) => actions.reduce(checkoutV3Reducer, newCheckout);

const savedCard = {id: 'saved', scheme: 'Visa', last4: '4242', expiryMonth: 1, expiryYear: 2030};
const pay = (payload: {savedCard?: typeof savedCard; newCard?: NewPaymentCard}): CheckoutV3Action => ({
  type: 'SET_PAYMENT_CARD',
  payload,
});

test('the patient pays with one card; a new one stays at hand', () => {
  const selected = {...newCard, isSelected: true};
  const unselected = {...newCard, isSelected: false};
  expect(after(pay({savedCard})).selectedPaymentCard).toEqual({savedCard});
  expect(after(pay({newCard})).selectedPaymentCard).toEqual({newCard: selected});
  expect(after(pay({newCard}), pay({savedCard})).selectedPaymentCard).toEqual({savedCard, newCard: unselected});
  expect(after(pay({newCard}), pay({savedCard}), pay({newCard})).selectedPaymentCard).toEqual({newCard: selected});
});

const timeslot: CheckoutV3Action[] = [
  {
    type: 'SET_SELECTED_DELIVERY_DAY',
    payload: {selectedDeliveryDay: {name: 'Today', timeslots: [], deliveryOptionId: 'a'}},
  },
  {type: 'SET_SELECTED_TIMESLOT_ID', payload: {selectedDeliveryTimeslotId: 'slot'}},
];

test('another delivery option needs another timeslot', () => {
  const state = after(...timeslot, {
    type: 'SET_SELECTED_DELIVERY_OPTION',
    payload: {selectedDeliveryOption: undefined},
  });
  expect(state.selectedDeliveryTimeslotId).toBeUndefined();
  expect(state.selectedDeliveryDay?.name).toBe('Today');
});

test('one action opens and closes the question whether to leave', () => {
  const ask: CheckoutV3Action = {
    type: 'SET_EXIT_CHECKOUT_MODAL_VISIBILITY',
    payload: {leavingCheckoutScreen: 'MEDICAL_INFO'},
  };
  const close: CheckoutV3Action = {...ask, payload: {leavingCheckoutScreen: 'ORDERS_MAIN'}};
  expect(after(ask)).toMatchObject({isExitCheckoutModalVisible: true, leavingCheckoutScreen: 'MEDICAL_INFO'});
  expect(after(ask, close)).toMatchObject({isExitCheckoutModalVisible: false, leavingCheckoutScreen: 'ORDERS_MAIN'});
});

test('a new visit begins afresh but for the order, the step and the wish to keep a card', () => {
  const keeps: CheckoutV3Action[] = [
    {type: 'SET_ORDER_ID', payload: {orderId: 'order'}},
    {type: 'SET_ACTIVE_STEP', payload: {activeStep: CheckoutV3Step.Pay}},
    {type: 'SET_NEW_PAYMENT_CARD_TO_BE_SAVE_TO_ACCOUNT', payload: {isNewCardToBeSavedToAccount: true}},
  ];
  const state = after(
    ...keeps,
    ...timeslot,
    pay({newCard}),
    {type: 'SET_SAVED_CARD_TO_DELETE', payload: {savedCardToDelete: savedCard}},
    {type: 'SET_DELIVERY_INSTRUCTIONS', payload: {deliveryInstructions: 'Ring twice'}},
    {type: 'TOGGLE_TERMS_CONDITIONS_AGREEMENT'},
    {type: 'TOGGLE_MARKETING_CONSENT_AGREEMENT'},
    {type: 'TOGGLE_NEED_HELP_MODAL_VISIBILITY'},
    {type: 'RESET'},
  );
  expect(state).toEqual({
    ...after(...keeps),
    isTermsConditionsSelected: false,
    isMarketingPreferenceSelected: false,
    leavingCheckoutScreen: undefined,
  });
  expect(checkoutV3Reducer(state, {type: 'SET_ORDER_ID', payload: {orderId: 'next'}}).activeStep).toBe(1);
});

test('the steps name their screens', () => {
  const steps = Array.from({length: NUM_OF_CHECKOUT_STEPS}, (_, index) => screenOfStep(index + 1));
  expect(steps).toEqual(['ReviewOrder', 'Delivery', 'Pay']);
});
