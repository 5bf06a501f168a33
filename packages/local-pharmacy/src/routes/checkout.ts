import {
  CheckoutErrorMessages,
  customerDeliveryAddressToAddress,
  isOrderInCheckout,
  multiElements,
  OrderState,
  singleElement,
  validateConfirmDeliveryOption,
  validateConfirmOrderRequest,
  validateRequestCancellation,
  validateSetDeliveryAddressRequest,
} from '@kelvo/model';
import {isTimeslotBookable} from '../delivery';
import {challengePage, pay} from '../payments';
import type {Order} from '../records';
import {attributes, found, Refusal, type SignedInRequest, signedIn} from '../routes';
import {addressesOf, keepAsDefault} from './customers';
import {customerOrder, orderOf} from './orders';

function orderToChange(request: SignedInRequest) {
  const order = orderOf(request);
  if (isOrderInCheckout(order.state)) return order;
  throw new Refusal(409, CheckoutErrorMessages.NotInOrderableState, 'Order state is not ready to order');
}

function refuseOldTimeslot({pharmacy}: SignedInRequest, {timeslotId, deliveryOptionId}: Partial<Order>) {
  if (timeslotId && !isTimeslotBookable(timeslotId, deliveryOptionId, pharmacy.records))
    throw new Refusal(409, CheckoutErrorMessages.TimeslotExpired);
}

export const checkoutRoutes = signedIn({
  'GET /checkout/:id/review-items': request => multiElements(customerOrder(request).reviewItems),
  'GET /checkout/:id/meta': request => singleElement(customerOrder(request).metaData),
  'GET /checkout/:id/delivery-address': request => singleElement(customerOrder(request).deliveryAddresses),
  'POST /checkout/:id/delivery-address': request => {
    const order = orderToChange(request);
    const {deliveryAddressId, newAddress, options} = attributes(request, validateSetDeliveryAddressRequest);
    const saved = addressesOf(request.person).find(({id}) => id === deliveryAddressId);
    order.address = newAddress ?? customerDeliveryAddressToAddress(found(saved));
    if (newAddress && options?.shouldSetAsDefaultAddress) keepAsDefault(request.person, newAddress);
    return singleElement({});
  },
  'GET /checkout/:id/summary': async request => singleElement(await customerOrder(request).checkoutSummary()),
  'GET /checkout/:id/delivery-options': async request => singleElement(await customerOrder(request).deliveryOptions()),
  'POST /checkout/:id/delivery-option/confirm': async request => {
    const offered = await customerOrder(request).offers();
    const order = orderToChange(request);
    const {deliveryOptionId, timeslotId, deliveryInstructions} = attributes(request, validateConfirmDeliveryOption);
    refuseOldTimeslot(request, {timeslotId, deliveryOptionId});
    if (!offered.some(({id}) => id === deliveryOptionId)) throw new Refusal(409, 'DELIVERY_OPTION_ERROR');
    Object.assign(order, {deliveryOptionId, timeslotId, deliveryInstructions});
    return singleElement({});
  },
  'POST /checkout/:id/confirm-order': async request => {
    const order = orderToChange(request);
    if (order.state === OrderState.CancellationRequested)
      throw new Refusal(409, CheckoutErrorMessages.NotInOrderableState);
    const {paymentInfo, isTermsAndConditionAccepted} = attributes(request, validateConfirmOrderRequest);
    refuseOldTimeslot(request, order);
    if (customerOrder(request).metaData.isTermsAndConditionsAgreementRequired && !isTermsAndConditionAccepted)
      throw new Refusal(400, CheckoutErrorMessages.TermsAndConditionRequired);
    const {totalCost} = await customerOrder(request).checkoutSummary();
    const outcome = totalCost > 0 && !paymentInfo ? 'declined' : pay(paymentInfo, request);
    if (outcome === 'declined') throw new Refusal(402, 'PAYMENT_ERROR');
    if (outcome === 'challenged') {
      order.challengedPayment = paymentInfo;
      return singleElement({orderResult3ds: {'3dsRedirectUrl': challengePage(request, order)}});
    }
    await customerOrder(request).place(paymentInfo);
    return singleElement({orderResult3ds: {}});
  },
  'POST /checkout/:id/cancel': request => {
    attributes(request, validateRequestCancellation);
    orderOf(request).state = OrderState.CancellationRequested;
    return singleElement({});
  },
});
