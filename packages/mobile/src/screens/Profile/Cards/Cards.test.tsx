import type {StoredCard} from '@kelvo/model';
import {act, fireEvent, screen, waitFor, within} from '@testing-library/react-native';
import {DateTime} from 'luxon';
import {press, type} from '../../../../testing/hand';
import {openCheckout} from '../../../../testing/openCheckout';
import {openScreen} from '../../../../testing/openScreen';
import {pharmacy} from '../../../../testing/pharmacy';
import {testChanges} from '../../../../testing/recordChanges';
import {hideToast} from '../../../platform/toast';
import {appNavigation, goTo, type Place} from '../../../state/navigation/navigation';

beforeEach(() => void jest.spyOn(console, 'error').mockImplementation());

const CARDS: Place = ['Profile', {screen: 'PaymentMethods'}];
const cards = () => pharmacy.person('regular').cards;
const openCards = () => openScreen('regular', ...CARDS);
const seeRoute = (name: string) => waitFor(() => expect(appNavigation.getCurrentRoute()?.name).toBe(name));
const listed = () =>
  screen.getAllByTestId(/^saved-card-card-/).map(({props}) => props.testID.slice('saved-card-'.length));
const row = () => within(screen.getByTestId('saved-card-card-asks-3ds'));

async function enterCard() {
  await type('cardholder-name', 'Ann Lee');
  await type('card-number-frames', '4242 4242 4242 4242');
  await type('card-expiry-date-frames', '0630');
  await type('cvv-frames', '123');
  await press('enter-payment-submit-button');
}

async function deleteCard() {
  await press('saved-card-card-asks-3ds');
  await press('delete-card-button');
  await press('delete-card-modal-delete-button');
}

testChanges({
  'another expiry': {
    from: CARDS,
    async make() {
      await press('saved-card-card-asks-3ds');
      await press('edit-card-button');
      await type('edit-card-expiry-date-input', '0931');
      await press('save-card-changes');
    },
    request: 'PATCH /card/:id',
    failed: 'Failed to save updates.',
    seenAt: CARDS,
    see: () => row().queryByText('Expiry 9/31'),
  },
  'another default card': {
    from: CARDS,
    async make() {
      await press('saved-card-card-asks-3ds');
      await press('set-card-as-default-button');
    },
    request: 'PATCH /card/default',
    failed: 'Failed to set default payment method',
    seenAt: CARDS,
    see: () => row().queryByText('Default'),
  },
  'the end of a card': {
    from: CARDS,
    make: deleteCard,
    request: 'DELETE /card/:id',
    failed: 'Unable to delete card. Please try again.',
    seenAt: CARDS,
    see: () => !screen.queryByTestId('saved-card-card-asks-3ds'),
  },
  'a new card': {
    from: CARDS,
    async make() {
      await press('add-new-method-button');
      await enterCard();
    },
    request: 'POST /card',
    failed: 'An error occurred. Please try again.',
    seenAt: CARDS,
    see: () => screen.queryByText('Ann Lee'),
  },
});

test('the list begins with the default card and ends with the one whose expiry was changed last', async () => {
  await openCards();
  await press('saved-card-card-declined');
  await press('edit-card-button');
  await type('edit-card-expiry-date-input', '0931');
  await press('save-card-changes');
  await seeRoute('PaymentMethods');
  await press('saved-card-card-asks-3ds');
  await press('set-card-as-default-button');
  await seeRoute('PaymentMethods');
  expect(listed()).toEqual(['card-asks-3ds', 'card-pays', 'card-declined-though-valid', 'card-declined']);
});

test('when the answers to two changes cross, the default card is the one that the pharmacy holds', async () => {
  await openCards();
  const answer = pharmacy.hold('PATCH /card/default', {status: 200, body: {}});
  for (const card of ['asks-3ds', 'declined-though-valid']) {
    await press(`saved-card-card-${card}`);
    await press('set-card-as-default-button');
    act(() => appNavigation.dispatch(goTo(...CARDS)));
  }
  await screen.findByText('Default payment method updated.');
  act(hideToast);
  answer();
  await screen.findByText('Default payment method updated.');
  expect(listed()[0]).toBe('card-declined-though-valid');
});

test('a card that was deleted in the account is offered no more on the pay step, however slow its list', async () => {
  await openCheckout('regular');
  const go = (...place: Place) => act(() => appNavigation.dispatch(goTo(...place)));
  go('CheckoutV3', {screen: 'Pay'});
  await screen.findByText('Mastercard ending in 5454');
  go(...CARDS);
  await screen.findByTestId('saved-card-card-asks-3ds');
  const list = pharmacy.hold('GET /card/:email');
  await deleteCard();
  await seeRoute('PaymentMethods');
  go('CheckoutV3', {screen: 'Pay'});
  await screen.findByText('Visa ending in 4242');
  expect(screen.queryByText('Mastercard ending in 5454')).toBeNull();
  list();
});

describe('after a new e-mail address was confirmed elsewhere', () => {
  function confirmAddress() {
    const person = pharmacy.person('regular');
    person.email = 'ann@example.org';
    Object.assign(Object(person.customer), {email: person.email});
  }

  test('the account lists the cards', async () => {
    await openScreen('regular', 'Main', {screen: 'ProfileMain'});
    confirmAddress();
    await press('payment-row');
    await screen.findByTestId('saved-card-card-pays');
    expect(screen.queryByText('Failed to fetch cards')).toBeNull();
  });

  test('a card is added', async () => {
    pharmacy.next('GET /card/:email', {status: 503});
    await openCards();
    await screen.findByText('Failed to fetch cards');
    confirmAddress();
    await press('add-new-method-button');
    await enterCard();
    await screen.findByText('New payment method added.');
  });

  test('the pay step offers the cards', async () => {
    await openCheckout('regular');
    confirmAddress();
    act(() => appNavigation.dispatch(goTo('CheckoutV3', {screen: 'Pay'})));
    await screen.findByText('Visa ending in 4242');
    expect(pharmacy.received('GET /card/:email')).toHaveLength(2);
  });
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

test('cards that failed to load aren’t taken for none', async () => {
  pharmacy.next('GET /card/:email', {status: 503});
  await openCards();
  await screen.findByText('Failed to fetch cards');
  expect(screen.queryByTestId('no-saved-cards')).toBeNull();
  fireEvent.press(screen.getByText('Try again'));
  await screen.findByTestId('saved-card-card-pays');
});

test('a card is sent while the others can’t be read, and no older one is taken for it at the next try', async () => {
  for (let times = 0; times < 2; times++) pharmacy.next('GET /card/:email', {status: 404});
  await openCards();
  await press('add-new-method-button');
  pharmacy.next('POST /card', {status: 503});
  await enterCard();
  await screen.findByText('An error occurred. Please try again.');
  expect(pharmacy.received('POST /card')).toHaveLength(1);
  await press('enter-payment-submit-button');
  await screen.findByText('New payment method added.');
  expect(cards().cards).toHaveLength(5);
});

test('a card can be entered once the public key could be loaded, and joins the others', async () => {
  pharmacy.next('GET /card/:email', {status: 503});
  pharmacy.next('GET /settings/payment', {status: 503});
  await openCards();
  pharmacy.next('GET /settings/payment', {status: 503});
  await press('add-new-method-button');
  fireEvent.press(await screen.findByText('Try again'));
  await enterCard();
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
