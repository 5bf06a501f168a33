import {singleElement} from '@kelvo/model';
import {act, fireEvent, renderAsync, screen, waitFor} from '@testing-library/react-native';
import {press, type} from '../../testing/hand';
import {openCheckout, openOlderCheckout} from '../../testing/openCheckout';
import {openScreen} from '../../testing/openScreen';
import {pharmacy} from '../../testing/pharmacy';
import {linksStandIn} from '../platform/links';
import {appNavigation, goTo, type Place} from '../state/navigation/navigation';
import {App} from './App';

/** What the keyboard leaves of a suggested word that was deleted. */
const BLANK = ' ';

const go = (...place: Place) => act(() => appNavigation.dispatch(goTo(...place)));
const write = async (label: string, text: string) => fireEvent.changeText(await screen.findByLabelText(label), text);

/** On the screen on top: those beneath stay mounted. */
async function pressText(text: string) {
  await waitFor(() => expect(screen.getAllByText(text).at(-1)).toBeEnabled());
  fireEvent.press(screen.getAllByText(text).at(-1) as never);
}

async function writeAddress(confirm: string) {
  await write('Address line 1 (required)', '7 New Road');
  await write('Address line 2', BLANK);
  await write('Address line 3', BLANK);
  await write('City (required)', ' Leeds');
  await write('Postcode (required)', 'ls1 4ap ');
  await pressText(confirm);
}
const typed = {line1: '7 New Road', line2: '', line3: '', postTown: ' Leeds', postcode: 'ls1 4ap '};
const typedToSave = {
  addressLine1: '7 New Road',
  addressLine2: '',
  addressLine3: '',
  addressPostTown: ' Leeds',
  addressPostcode: 'ls1 4ap ',
};

const isSent = (request: string, attributes: unknown) => () =>
  expect(pharmacy.received(request).at(-1)?.body).toMatchObject({attributes});

test.each<[string, () => Promise<void>, () => void]>([
  [
    'a home address',
    async () => {
      await openScreen('private', 'Private', {screen: 'EnterManualAddressPrivate'});
      await writeAddress('Confirm address');
      await press('select-address-modal-confirm-button');
    },
    isSent('PATCH /customers/me/nhs', typedToSave),
  ],
  [
    'a default address',
    async () => {
      await openScreen('regular', 'Profile', {screen: 'EnterManualDefaultAddress', params: {editContext: 'profile'}});
      await writeAddress('Confirm address');
    },
    isSent('PATCH /customers/me/delivery-address', typedToSave),
  ],
  [
    'an address in the book',
    async () => {
      await openScreen('regular', 'Profile', {screen: 'ConfirmAddressDetails', params: {shouldSetAsDefault: false}});
      await write('Set a nickname', BLANK);
      await writeAddress('Save to address book');
    },
    isSent('POST /customers/me/add-additional-address', {...typedToSave, nickname: ''}),
  ],
  [
    'an address in the newer checkout',
    async () => {
      await openCheckout('regular');
      await pressText('Continue');
      await pressText('Use a different address');
      await type('delivery-address-modal-text-input', 'nowhere');
      await pressText('Enter address manually');
      await writeAddress('Use this address');
      await pressText('Continue');
    },
    isSent('POST /checkout/:id/delivery-address', {newAddress: typed}),
  ],
  [
    'an address in the older checkout',
    async () => {
      await openOlderCheckout('regular');
      go('Checkout', {screen: 'EnterManualAddress'});
      await writeAddress('Confirm address');
    },
    isSent('POST /orders/:id/checkout', {selectedAddress: typed}),
  ],
  [
    'instructions in the newer checkout',
    async () => {
      await openCheckout('regular');
      await pressText('Continue');
      await pressText('Next door');
      await pressText('Continue');
      await pressText('Preferred day delivery');
      await pressText('Continue');
      fireEvent.press((await screen.findAllByTestId('delivery-day-container'))[0]);
      await press('timeslot-dropdown');
      fireEvent.press(screen.getAllByRole('radio').at(-1) as never);
      await press('delivery-instructions-pressable');
      await type('delivery-instructions-input', BLANK);
      await pressText('Confirm delivery');
    },
    isSent('POST /checkout/:id/delivery-option/confirm', expect.not.objectContaining({deliveryInstructions: BLANK})),
  ],
  [
    'instructions in the older checkout',
    async () => {
      await openOlderCheckout('regular');
      go('Checkout', {screen: 'DeliveryMethod'});
      await pressText('Preferred day delivery');
      await pressText('Continue');
      await type('delivery-instructions-input', BLANK);
      await press('realtime-confirm-timeslot-button');
    },
    isSent('POST /orders/:id/checkout', {selectedDeliveryInstructions: ''}),
  ],
  [
    'the reason for a cancellation',
    async () => {
      await openScreen('regular', 'Order', {screen: 'Cancellation', params: {id: 'regular-packed'}});
      await press('start-cancellation-request-button');
      await press('cancellation-dropdown');
      await pressText('Something else');
      await type('reason-note', BLANK);
      await press('send-cancellation-request-button');
    },
    isSent('POST /orders/:id/checkout/commit', {selectedCancellationReasonNote: ''}),
  ],
  [
    'a note to the GP',
    async () => {
      await openScreen('regular', 'Medication', {screen: 'AddNoteToGp'});
      await type('gp-note-input', BLANK);
    },
    () => expect(screen.getByText('Add note')).toBeDisabled(),
  ],
  [
    'feedback',
    async () => {
      await openScreen('regular', 'General', {screen: 'WhatCanWeDoBetterModal'});
      await type('feedback-text-area', BLANK);
      await press('submit-feedback-button');
    },
    () => screen.getByText(/^Please provide a few sentences/),
  ],
])('a blank in %s is nothing', async (_what, leaveBlank, expected) => {
  await leaveBlank();
  await waitFor(expected);
});

test.each<[string, () => Promise<void>, () => void]>([
  [
    'an order without a summary or errors can be paid for',
    async () => {
      pharmacy.person('regular').blanks = {'GET /orders/:id/checkout': ['summary', 'errors']};
      await openOlderCheckout('regular');
      go('Checkout', {screen: 'EnterPayment'});
    },
    () => screen.getByTestId('apple-pay-button'),
  ],
  [
    'an order without a telephone number of its own has the pharmacy’s',
    async () => {
      await openScreen('little-known', 'Order', {screen: 'Cancellation', params: {id: 'little-known-packed'}});
      await press('call-pharmacist-button');
    },
    () => expect(linksStandIn.opened).toEqual(['tel:02079460000']),
  ],
  [
    'a postcode of which nothing is known leads to the question about the GP',
    async () => {
      await renderAsync(<App />);
      await screen.findByTestId('landing-screen');
      go('PostCodeChecker');
      await type('postcode-checker-input', 'EC1R 4RN');
      pharmacy.next('GET /addresses/is-address-in-same-day-zone', {status: 200, body: singleElement(null)});
      await press('postcode-checker-button');
    },
    () => screen.getByTestId('confirm-gp-yes-button'),
  ],
])('%s', async (_what, meetNull, expected) => {
  await meetNull();
  await waitFor(expected);
});
