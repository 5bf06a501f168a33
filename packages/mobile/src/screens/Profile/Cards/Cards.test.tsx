import type {StoredCard} from '@kelvo/model';
import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {DateTime} from 'luxon';
import {press, type} from '../../../../testing/hand';
import {openScreen} from '../../../../testing/openScreen';
import {pharmacy} from '../../../../testing/pharmacy';
import {appNavigation} from '../../../state/navigation/navigation';

beforeEach(() => void jest.spyOn(console, 'error').mockImplementation());

const cards = () => pharmacy.person('regular').cards;
const openCards = () => openScreen('regular', 'Profile', {screen: 'PaymentMethods'});
const seeRoute = (name: string) => waitFor(() => expect(appNavigation.getCurrentRoute()?.name).toBe(name));
const listed = () =>
  screen.getAllByTestId(/^saved-card-card-/).map(({props}) => props.testID.slice('saved-card-'.length));

interface Change {
  prepare(): Promise<void>;
  button: string;
  request: string;
  done: string;
  failed: string;
  /** The list as the patient sees it. */
  after: string[];
}

const changes: Record<string, Change> = {
  'an expiry': {
    async prepare() {
      await press('edit-card-button');
      await type('edit-card-expiry-date-input', '0931');
    },
    button: 'save-card-changes',
    request: 'PATCH /card/:id',
    done: 'Your updates were saved.',
    failed: 'Failed to save updates.',
    after: ['card-pays', 'card-declined', 'card-declined-though-valid', 'card-asks-3ds'],
  },
  'a default card': {
    prepare: async () => {},
    button: 'set-card-as-default-button',
    request: 'PATCH /card/default',
    done: 'Default payment method updated.',
    failed: 'Failed to set default payment method',
    after: ['card-asks-3ds', 'card-pays', 'card-declined', 'card-declined-though-valid'],
  },
  'a deletion': {
    prepare: () => press('delete-card-button'),
    button: 'delete-card-modal-delete-button',
    request: 'DELETE /card/:id',
    done: 'Payment method deleted.',
    failed: 'Unable to delete card. Please try again.',
    after: ['card-pays', 'card-declined', 'card-declined-though-valid'],
  },
};

const failures = {'is refused': {status: 400}, 'loses its answer': {answerLost: true}};
const cases = Object.entries(changes).flatMap(([what, change]) =>
  Object.entries(failures).map(([how, incident]) => ({what, how, incident, ...change})),
);

test.each(cases)('$what that $how is so after a second try', async change => {
  await openCards();
  await press('saved-card-card-asks-3ds');
  await change.prepare();
  pharmacy.next(change.request, change.incident);
  await press(change.button);
  await screen.findByText(change.failed);
  // The sheet has closed.
  if (change.request.startsWith('DELETE')) await change.prepare();
  await press(change.button);
  await screen.findByText(change.done);
  await seeRoute('PaymentMethods');
  expect(listed()).toEqual(change.after);
  expect(
    cards()
      .cards.map(({id}) => id)
      .sort(),
  ).toEqual([...change.after].sort());
  expect(cards().defaultCard).toBe(change.after[0]);
});

test.each([
  ['this month', DateTime.now().toFormat('MMyy'), false],
  ['next month', DateTime.now().plus({months: 1}).toFormat('MMyy'), true],
  ['a thirteenth month', '1331', false],
])('an expiry in %s: %s', async (_case, typed, isAccepted) => {
  await openCards();
  await press('saved-card-card-pays');
  await press('edit-card-button');
  await type('edit-card-expiry-date-input', typed);
  await press('save-card-changes');
  if (isAccepted) await screen.findByText('Your updates were saved.');
  else await screen.findByText('Edit payment details');
  expect(pharmacy.received('PATCH /card/:id')).toHaveLength(isAccepted ? 1 : 0);
});

test('back leaves the change of a card before the card, and forgets what was typed', async () => {
  await openCards();
  await press('saved-card-card-pays');
  await press('edit-card-button');
  await type('edit-card-expiry-date-input', '0931');
  act(() => appNavigation.goBack());
  await screen.findByText('12/29');
  act(() => appNavigation.goBack());
  await seeRoute('PaymentMethods');
});

test('who gives up a deletion whose answer was lost finds the card gone', async () => {
  await openCards();
  await press('saved-card-card-pays');
  await press('delete-card-button');
  pharmacy.next('DELETE /card/:id', {answerLost: true});
  await press('delete-card-modal-delete-button');
  await screen.findByText('Unable to delete card. Please try again.');
  act(() => appNavigation.goBack());
  await waitFor(() => expect(listed()).not.toContain('card-pays'));
});

test('cards that failed to load aren’t taken for none', async () => {
  pharmacy.next('GET /card/:email', {status: 503});
  await openCards();
  await screen.findByText('Failed to fetch cards');
  expect(screen.queryByTestId('no-saved-cards')).toBeNull();
  fireEvent.press(screen.getByText('Try again'));
  await screen.findByTestId('saved-card-card-pays');
});

test('a card can be entered once the public key could be loaded, and joins the others', async () => {
  pharmacy.next('GET /card/:email', {status: 503});
  pharmacy.next('GET /settings/payment', {status: 503});
  await openCards();
  pharmacy.next('GET /settings/payment', {status: 503});
  await press('add-new-method-button');
  fireEvent.press(await screen.findByText('Try again'));
  await type('cardholder-name', 'Ann Lee');
  await type('card-number-frames', '4242 4242 4242 4242');
  await type('card-expiry-date-frames', '0630');
  await type('cvv-frames', '123');
  await press('enter-payment-submit-button');
  await screen.findByTestId('saved-card-card-pays');
  expect(listed()).toHaveLength(5);
});

test('a card without scheme or expiry leaves them out', async () => {
  const {scheme: _scheme, expiryMonth: _month, expiryYear: _year, ...bare} = cards().cards[0];
  cards().cards = [bare as StoredCard];
  await openCards();
  await press('saved-card-card-pays');
  await screen.findByText('Card number');
  expect(screen.queryByText('Expiry Date')).toBeNull();
});
