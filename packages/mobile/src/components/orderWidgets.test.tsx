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

test('Auto Delivery is on once the pharmacy has said so, and stays off after a failure', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  const app = openApp(() => {}, App);
  await app.signIn('regular');
  const toggle = () => screen.getByTestId('express-checkout-switch');
  const turnOn = () => act(async () => void fireEvent(toggle(), 'valueChange', true));

  pharmacy.next(SWITCH, {status: 503});
  await turnOn();
  await waitFor(() => expect(log).toHaveBeenCalled());
  expect(toggle()).toHaveProp('value', false);
  expect(app.now.userState.customer?.autoOrderingStatus).toBe(false);

  const answer = pharmacy.hold(SWITCH);
  await turnOn();
  expect(toggle()).toHaveProp('value', true);
  answer();
  await waitFor(() => expect(app.now.userState.customer?.autoOrderingStatus).toBe(true));
  expect(toggle()).toHaveProp('value', true);
  log.mockRestore();
});
