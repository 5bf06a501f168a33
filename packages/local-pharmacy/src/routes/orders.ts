import {randomUUID} from 'node:crypto';
import {
  CheckoutErrorMessages,
  isOrderInCheckout,
  multiElements,
  type OrderCheckoutError,
  type OrderCheckoutSettableData,
  OrderState,
  singleElement,
  validateApplePayPaymentDataModel,
  validateGooglePayPaymentDataModel,
  validateIsAddressServiceableLookup,
  validateOrderCheckoutSettableDataModel,
} from '@kelvo/model';
import {CustomerOrder} from '../customerOrder';
import {isTimeslotBookable, whereIs} from '../delivery';
import {invoice} from '../invoice';
import {challengePage, pay} from '../payments';
import type {Order} from '../records';
import {Answer, attributes, found, type SignedInRequest, signedIn} from '../routes';
import {keepAsDefault} from './customers';

export const orderOf = ({person, params}: SignedInRequest) => found(person.orders.find(({id}) => id === params.id));

export const customerOrder = (request: SignedInRequest, order = orderOf(request)) =>
  new CustomerOrder(order, request.person, request.pharmacy.records);

/** Lays the patient's choices over the order; who chose from an older version sees the newer one first. */
async function choose(
  request: SignedInRequest,
  order: Order,
  choices: OrderCheckoutSettableData,
): Promise<OrderCheckoutError[]> {
  const {selectedTimeslotId, selectedDeliveryOptionId} = choices;
  const isCancellation = Boolean(choices.selectedCancellationReasonId);
  const address = choices.selectedAddress ?? order.address;
  const offered = await customerOrder(request, {...order, address}).offers();
  const held = customerOrder(request, order);
  const offeredBefore = await held.offers();
  // Nothing is waited for from here: of two requests at once the second sees what the first has changed.
  if (!isCancellation && !isOrderInCheckout(order.state)) return [{id: 'ORDER_AMENDED_ERROR'}];
  if (selectedDeliveryOptionId && !offered.some(({id}) => id === selectedDeliveryOptionId))
    return [{id: 'DELIVERY_OPTION_ERROR'}];
  if (choices.hash !== held.hash(offeredBefore)) return [{id: 'ORDER_AMENDED_ERROR'}];
  if (selectedTimeslotId && !isTimeslotBookable(selectedTimeslotId, selectedDeliveryOptionId, request.pharmacy.records))
    return [{id: 'TIMESLOT_ERROR'}];
  // What isn't chosen any more goes. Only a cancellation says nothing of the delivery.
  if (!isCancellation) {
    order.address = address;
    order.deliveryOptionId = selectedDeliveryOptionId;
    order.timeslotId = selectedTimeslotId;
    order.deliveryInstructions = choices.selectedDeliveryInstructions;
  }
  order.version += 1;
  return [];
}

const choicesOf = (request: SignedInRequest) => attributes(request, validateOrderCheckoutSettableDataModel);

export const orderRoutes = signedIn({
  'GET /order-summaries': request =>
    multiElements(
      request.person.orders
        .toSorted((a, b) => b.createdAt.localeCompare(a.createdAt))
        .map(order => customerOrder(request, order).summaryRecord),
    ),
  'POST /orders/is-address-serviceable': request => {
    const {postcode} = attributes(request, validateIsAddressServiceableLookup);
    return singleElement({isServiceable: whereIs(postcode).isSameDayZone});
  },
  'POST /orders/convertApplePay': request => {
    const {data} = attributes(request, validateApplePayPaymentDataModel);
    return singleElement({token: `token-${data}-${randomUUID()}`, type: 'applepay'});
  },
  'POST /orders/convertGooglePay': request => {
    const {rawToken, ...parts} = attributes(request, validateGooglePayPaymentDataModel);
    const {signedMessage} = rawToken ? JSON.parse(rawToken) : parts;
    return singleElement({token: `token-${signedMessage}-${randomUUID()}`, type: 'googlepay'});
  },
  'GET /orders/invoice/:id/:attempt': request =>
    new Answer(200, invoice(`Invoice of the order ${orderOf(request).number}`), {'content-type': 'application/pdf'}),
  'GET /orders/:id': request => singleElement(customerOrder(request).detail),
  'GET /orders/:id/cko-3ds-error': () => singleElement({errorCode: '20005', errorMsg: 'Declined - Do not honour'}),
  'GET /orders/:id/checkout': request => customerOrder(request).checkoutState(),
  'POST /orders/:id/checkout': async request => {
    const choices = choicesOf(request);
    const {selectedAddress} = choices;
    const errors = await choose(request, orderOf(request), choices);
    if (errors.length === 0 && selectedAddress?.setDefaultAddress) keepAsDefault(request.person, selectedAddress);
    return customerOrder(request).checkoutState(errors);
  },
  'POST /orders/:id/checkout/preview': async request => {
    const order = {...orderOf(request)};
    const errors = await choose(request, order, choicesOf(request));
    return customerOrder(request, {...order, version: orderOf(request).version}).checkoutState(errors);
  },
  'POST /orders/:id/checkout/commit': async request => {
    const order = orderOf(request);
    const choices = choicesOf(request);
    const errors = await choose(request, order, choices);
    const answer = (errors: OrderCheckoutError[]) => customerOrder(request).checkoutState(errors);
    if (errors.length > 0) return answer(errors);
    if (choices.selectedCancellationReasonId) {
      order.state = OrderState.CancellationRequested;
      return answer([]);
    }
    const {selectedPaymentInfo, selectedTermsAndConditionsAgreed} = choices;
    if (!isOrderInCheckout(order.state) || order.state === OrderState.CancellationRequested)
      return answer([{id: 'ORDER_AMENDED_ERROR'}]);
    if (order.timeslotId && !isTimeslotBookable(order.timeslotId, order.deliveryOptionId, request.pharmacy.records))
      return answer([{id: 'TIMESLOT_ERROR'}]);
    const {data, meta} = await answer([]);
    if (meta.requireTermsAndConditionsAgreed && !selectedTermsAndConditionsAgreed)
      return answer([{id: CheckoutErrorMessages.TermsAndConditionRequired}]);
    const outcome = data.totalCost.amount > 0 && !selectedPaymentInfo ? 'declined' : pay(selectedPaymentInfo, request);
    if (outcome === 'declined') return answer([{id: 'PAYMENT_ERROR'}]);
    if (outcome === 'paid') {
      await customerOrder(request).place(selectedPaymentInfo);
      return answer([]);
    }
    order.challengedPayment = selectedPaymentInfo;
    return {data: {...data, '3dsRedirectUrl': challengePage(request, order)}, meta, errors: []};
  },
});
