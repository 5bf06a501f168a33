import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {openOlderCheckout} from '../../../testing/openCheckout';
import {pharmacy} from '../../../testing/pharmacy';

const READ = 'GET /orders/:id/checkout';
const SAVE = 'POST /orders/:id/checkout';

const goOn = () => fireEvent.press(screen.getByTestId('review-items-continue-button'));
// Without a result: the save would be waited for.
async function confirm() {
  fireEvent.press(await screen.findByTestId('confirm-suggested-address-button'));
}

test('after a lost answer the record is read before the next press, wherever that is, and the save goes on', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  await openOlderCheckout('regular');
  goOn();
  pharmacy.next(SAVE, {answerLost: true});
  const letRead = pharmacy.hold(READ);
  await confirm();
  await waitFor(() => expect(pharmacy.received(READ)).toHaveLength(2));
  fireEvent.press(screen.getAllByTestId('checkout-go-back').at(-1) as never);
  goOn();
  await confirm();
  expect(pharmacy.received(SAVE)).toHaveLength(1);

  letRead();
  await screen.findByText('Something went wrong, please try again.');
  await confirm();
  await screen.findByText('Choose your delivery option');
  expect(pharmacy.received(SAVE)).toHaveLength(2);
  log.mockRestore();
});
