import {FeatureFlags} from '@kelvo/feature-flags';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {openOlderCheckout, seeRoute} from '../../../../testing/openCheckout';
import {pharmacy} from '../../../../testing/pharmacy';
import {appNavigation, goTo} from '../../../state/navigation/navigation';

async function openPaymentStep(flags: typeof pharmacy.records.flags = {}) {
  pharmacy.records.flags = flags;
  const {order} = await openOlderCheckout('regular');
  act(() => appNavigation.dispatch(goTo('Checkout', {screen: 'EnterPayment'})));
  await screen.findByTestId('saved-cards-list');
  return order;
}

const goBack = () => act(() => appNavigation.goBack());
const cards = () => screen.getAllByTestId(/^saved-card-card-.*(?<!-delete)$/).map(({props}) => props.testID.slice(11));
const enterCode = (code: string) => fireEvent.changeText(screen.getByTestId('cvv-input'), code);
const useCard = () => fireEvent.press(screen.getByTestId('use-saved-card-button'));

test('a card pays only with its own security code', async () => {
  await openPaymentStep();
  fireEvent.press(screen.getByTestId('saved-card-card-asks-3ds'));
  enterCode('12');
  useCard();
  enterCode('123');
  fireEvent.press(screen.getByTestId('saved-card-card-declined-though-valid'));
  useCard();
  expect(appNavigation.getCurrentRoute()?.name).toBe('EnterPayment');
  fireEvent.press(screen.getByTestId('saved-card-card-asks-3ds'));
  expect(screen.getByTestId('cvv-input').props.value).toBe('');
  enterCode('123');
  useCard();
  await screen.findByText(/^•••• •••• •••• 5454/);
  await seeRoute('ConfirmOrder');
});

test('the default card shows alone, the others on request, and back leads through all of them', async () => {
  pharmacy.person('regular').cards.defaultCard = 'card-asks-3ds';
  await openPaymentStep({[FeatureFlags.PaymentMethods]: true});
  await screen.findByText('Your default payment method');
  expect(cards()).toEqual(['card-asks-3ds-selected']);

  fireEvent.press(screen.getByTestId('select-a-different-card-button'));
  expect(cards()).not.toContain('card-asks-3ds-selected');
  expect(cards()).toContain('card-pays');
  // None that shows is chosen.
  useCard();
  fireEvent.press(screen.getByTestId('use-a-different-card-button'));
  await screen.findByTestId('enter-new-card');

  goBack();
  await screen.findByText('Your saved payment methods');
  goBack();
  await screen.findByText('Your default payment method');
  goBack();
  await seeRoute('ReviewItems');
});

test.each([false, true])(
  'a deleted card is gone, and the one used last is chosen; answer lost: %s',
  async answerLost => {
    const log = jest.spyOn(console, 'error').mockImplementation();
    await openPaymentStep();
    fireEvent.press(screen.getByTestId('saved-card-card-asks-3ds'));
    fireEvent.press(screen.getByTestId('saved-card-card-asks-3ds-delete'));
    pharmacy.next('DELETE /card/:id', {answerLost});
    fireEvent.press(await screen.findByTestId('delete-card-modal-delete-button'));
    await waitFor(() => expect(cards()).not.toContain('card-asks-3ds-selected'));
    expect(cards()).toContain('card-declined-though-valid-selected');
    log.mockRestore();
  },
);

test('without the key of the card processor the patient can try again', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  pharmacy.next('GET /settings/payment', {status: 500});
  await openPaymentStep();
  fireEvent.press(screen.getByTestId('use-a-different-card-button'));
  fireEvent.press(await screen.findByText('Try again'));
  await screen.findByTestId('cardholder-name');
  log.mockRestore();
});
