import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {openOlderCheckout} from '../../../testing/openCheckout';
import {pharmacy} from '../../../testing/pharmacy';

test('after a step was saved, though the answer was lost, the next try goes on', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  await openOlderCheckout('regular');
  fireEvent.press(screen.getByTestId('review-items-continue-button'));
  pharmacy.next('POST /orders/:id/checkout', {answerLost: true});
  fireEvent.press(await screen.findByTestId('confirm-suggested-address-button'));
  await screen.findByText('Something went wrong, please try again.');
  await waitFor(() => expect(pharmacy.received('GET /orders/:id/checkout')).toHaveLength(2));
  fireEvent.press(screen.getByTestId('confirm-suggested-address-button'));
  await screen.findByText('Choose your delivery option');
  expect(pharmacy.received('POST /orders/:id/checkout')).toHaveLength(2);
  log.mockRestore();
});
