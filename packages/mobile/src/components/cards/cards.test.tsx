import {fireEvent, render, screen, waitFor} from '@testing-library/react-native';
import type {ComponentProps} from 'react';
import {View} from 'react-native';
import {AppState, openApp} from '../../../testing/AppState';
import {pharmacy} from '../../../testing/pharmacy';
import {Surroundings} from '../../app/gallery/Surroundings';
import {ProfileProvider, useProfile} from '../../state/profile/ProfileContext';
import {KelvoToast} from '../KelvoToast';
import {AddNewPaymentMethod} from './AddNewPaymentMethod';
import {EnterCardDetailsForm} from './EnterCardDetailsForm';
import {SavedCard} from './SavedCard';

jest.useFakeTimers({
  now: new Date('2025-05-15T12:00'),
  doNotFake: [
    'setTimeout',
    'clearTimeout',
    'setInterval',
    'clearInterval',
    'setImmediate',
    'clearImmediate',
    'queueMicrotask',
    'nextTick',
  ],
});

const form = {
  name: 'cardholder-name',
  number: 'card-number-frames',
  expiry: 'card-expiry-date-frames',
  cvv: 'cvv-frames',
};
type Field = keyof typeof form;

function type(field: Field, text: string, isLeft = true) {
  fireEvent.changeText(screen.getByTestId(form[field]), text);
  if (isLeft) fireEvent(screen.getByTestId(form[field]), 'blur');
}

const submit = () => fireEvent.press(screen.getByTestId('enter-payment-submit-button'));

const openForm = (props: Partial<ComponentProps<typeof EnterCardDetailsForm>> = {}) => {
  const handleSetPaymentDetails = jest.fn();
  render(
    <View>
      <EnterCardDetailsForm checkoutDotComKey="key" handleSetPaymentDetails={handleSetPaymentDetails} {...props} />
      <KelvoToast />
    </View>,
  );
  return handleSetPaymentDetails;
};

const amex = 'Enter the 15-digit number on the card.';
const usual = 'Enter the 16-digit number on the card.';
const expiry = 'Invalid expiry date.';
test.each<[Field, string, string | undefined]>([
  ['number', '3782 822463 10005', undefined],
  ['number', '3782 8224 6310 0055', amex],
  ['number', '4242 4242 4242 424', usual],
  ['number', '', usual],
  ['expiry', '06/25', undefined],
  ['expiry', '05/25', expiry],
  ['expiry', '13/30', expiry],
  ['cvv', '12', 'Enter the cards security code.'],
  ['cvv', '1234', undefined],
  ['name', '', 'Enter the full name on the card.'],
])('a %s "%s" is answered by %s', (field, text, message) => {
  openForm();
  type(field, 'x');
  type(field, text);
  const shown = [amex, usual, expiry, 'Enter the cards security code.', 'Enter the full name on the card.'].filter(
    words => screen.queryByText(words),
  );
  expect(shown).toEqual(message ? [message] : []);
});

const fill = (number = '4242 4242 4242 4242') => {
  type('name', 'Ann Lee');
  type('number', number);
  type('expiry', '0630');
  // The cursor stays in the field.
  type('cvv', '123', false);
};

test('one press hands over one card, its code included', async () => {
  const take = openForm({hasNoSavedCards: true});
  submit();
  fill();
  submit();
  submit();
  await waitFor(() => expect(take).toHaveBeenCalled());
  expect(take.mock.calls).toEqual([
    [expect.objectContaining({name: 'Ann Lee', last4: '4242', cvv: '123', expiryMonth: 6, setAsDefault: true})],
  ]);
});

test('a card that gets no token is refused aloud', async () => {
  const take = openForm();
  fill('4000 0000 0000 0119');
  submit();
  await screen.findByText('An error occurred. Please try again.');
  expect(take).not.toHaveBeenCalled();
});

test.each([
  ['is refused', {status: 500}],
  ['loses its answer', {answerLost: true}],
])('the account keeps a new card once when the first try %s', async (_how, incident) => {
  jest.spyOn(console, 'error').mockImplementation();
  const leave = jest.fn();
  const app = openApp(useProfile, ({children}) => (
    <AppState>
      <Surroundings>
        <ProfileProvider>
          <AddNewPaymentMethod paymentKey="key" goBackProp={leave} />
          {children}
          <KelvoToast />
        </ProfileProvider>
      </Surroundings>
    </AppState>
  ));
  await app.signIn('newcomer');
  fill();
  pharmacy.next('POST /card', incident);
  submit();
  await screen.findByText('An error occurred. Please try again.');
  expect(leave).not.toHaveBeenCalled();
  submit();
  await screen.findByText('New payment method added.');
  await waitFor(() => expect(leave).toHaveBeenCalledTimes(1));
  const [kept, ...others] = pharmacy.person('newcomer').cards.cards;
  expect(others).toEqual([]);
  expect(app.now.read.profileState.savedCards).toMatchObject({
    cards: [{id: kept.id, name: 'Ann Lee'}],
    defaultCard: kept.id,
  });
});

test("a saved card's code is checked by its length, once the field is left", () => {
  const card = {id: 'a', scheme: 'amex', last4: '0005', expiryMonth: 6, expiryYear: 2030, isSelected: true};
  render(<SavedCard card={card} handlePress={jest.fn()} savedCardCvv="123" />);
  expect(screen.queryByText(/digit security code/)).toBeNull();
  fireEvent(screen.getByTestId('cvv-input'), 'blur');
  screen.getByText('Enter the 4 digit security code on the card.');
  screen.rerender(<SavedCard card={{...card, expiryMonth: 5, expiryYear: 2025}} handlePress={jest.fn()} />);
  screen.getByText('Expired 05/2025');
  expect(screen.queryByTestId('cvv-input')).toBeNull();
});
