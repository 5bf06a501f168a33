import {act, fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import type {PropsWithChildren} from 'react';
import {AppState, openApp} from '../../testing/AppState';
import {pharmacy} from '../../testing/pharmacy';
import {useUsers} from '../state/user/UserContext';
import {ExpressCheckoutContainer} from './ExpressCheckoutContainer';
import {FreeDeliveryOfferBanner} from './FreeDeliveryOfferBanner';
import {FreeDeliveryPromotionModal} from './FreeDeliveryPromotionModal';
import {PaymentCard} from './PaymentCard';

test.each([
  ['mastercard_debit', '7', '2030', ['Mastercard', 'Expiry: 07/30']],
  ['Diners Club', '11', '2029', ['Diners Club', 'Expiry: 11/29']],
])('a card of %s', (scheme, expiryMonth, expiryYear, texts) => {
  render(<PaymentCard lastFourDigits="4242" {...{scheme, expiryMonth, expiryYear}} />);
  for (const text of [...texts, '•••• •••• •••• 4242']) expect(screen.getByText(text)).toBeOnTheScreen();
});

test.each([
  [1, /next NHS order\.$/, '1 free premium delivery remaining'],
  [2, /next 2 NHS orders\.$/, '2 free premium deliveries remaining'],
  [3, /next NHS order\.$/, '3 free premium deliveries remaining'],
])('an offer of %i free deliveries', (deliveriesRemaining, sentence, count) => {
  const {unmount} = render(<FreeDeliveryOfferBanner isBeforeOrder variation="offer" {...{deliveriesRemaining}} />);
  expect(screen.getByText(sentence)).toBeOnTheScreen();
  unmount();
  render(<FreeDeliveryPromotionModal isOpen handleClose={() => {}} {...{deliveriesRemaining}} />);
  expect(screen.getByText(sentence)).toBeOnTheScreen();
  expect(screen.getByText(count)).toBeOnTheScreen();
});

const SWITCH = 'PATCH /customers/me/expresscheckout';
const Card = () => useUsers().userState.customer && <ExpressCheckoutContainer />;
const App = ({children}: PropsWithChildren) => (
  <AppState>
    {children}
    <Card />
  </AppState>
);

describe('the switch for Auto Delivery', () => {
  const toggle = () => screen.getByTestId('express-checkout-switch');
  const turn = (isOn: boolean) => act(async () => void fireEvent(toggle(), 'valueChange', isOn));
  const held = () => pharmacy.person('regular').customer?.autoOrderingStatus;

  test.each([
    ['is refused', {status: 503}, false],
    ['has lost its answer', {answerLost: true}, true],
  ])('shows what holds when a change %s', async (_how, incident, isOn) => {
    const log = jest.spyOn(console, 'error').mockImplementation();
    const app = openApp(() => {}, App);
    await app.signIn('regular');
    pharmacy.next(SWITCH, incident);
    await turn(true);
    expect(toggle()).toHaveProp('value', true);
    await waitFor(() => expect(toggle()).toHaveProp('value', isOn));
    await waitFor(() => expect(log).toHaveBeenCalled());
    expect(toggle()).toHaveProp('value', isOn);
    expect([app.now.userState.customer?.autoOrderingStatus, held()]).toEqual([isOn, isOn]);
    log.mockRestore();
  });

  test('ends as it was turned last', async () => {
    const app = openApp(() => {}, App);
    await app.signIn('regular');
    const answer = pharmacy.hold(SWITCH);
    await turn(true);
    await turn(false);
    expect(toggle()).toHaveProp('value', false);
    answer();
    await waitFor(() => expect(pharmacy.received(SWITCH)).toHaveLength(2));
    await waitFor(() => expect(app.now.userState.customer?.autoOrderingStatus).toBe(false));
    expect(toggle()).toHaveProp('value', false);
    expect(held()).toBe(false);
  });
});
