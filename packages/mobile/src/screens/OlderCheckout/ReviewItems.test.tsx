import {act, fireEvent, screen} from '@testing-library/react-native';
import {openOlderCheckout} from '../../../testing/openCheckout';
import {pharmacy} from '../../../testing/pharmacy';
import {appNavigation, goTo} from '../../state/navigation/navigation';

const MISSED = /^We’re sorry\. Our delivery partner/;

test('an order that comes back says so, also when it loads only at the second try', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  await openOlderCheckout('regular');
  expect(screen.queryByText(MISSED)).toBeNull();

  pharmacy.next('GET /orders/:id/checkout', {status: 500});
  const params = {id: 'regular-ready_to_redeliver'};
  act(() => appNavigation.dispatch(goTo('Checkout', {screen: 'ReviewItems', params})));
  fireEvent.press(await screen.findByText('Try again'));
  await screen.findByText(MISSED);
  log.mockRestore();
});

test('an order that was paid on another phone shows as it is', async () => {
  await openOlderCheckout('regular');
  const params = {id: 'regular-packed'};
  act(() => appNavigation.dispatch(goTo('Checkout', {screen: 'ReviewItems', params})));
  await screen.findByTestId('full-order-details');
});
