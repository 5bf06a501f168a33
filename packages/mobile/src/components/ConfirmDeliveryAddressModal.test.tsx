import {act, fireEvent, render, screen} from '@testing-library/react-native';
import type {ComponentProps} from 'react';
import '../i18n/signedInTexts';
import {ConfirmDeliveryAddressModal} from './ConfirmDeliveryAddressModal';

const address = {line1: '1 Rosebery Avenue', line2: '', line3: null, postTown: 'London', postcode: 'EC1R 4RN'};

function open(question: Partial<ComponentProps<typeof ConfirmDeliveryAddressModal>>) {
  const handleConfirm = jest.fn(async () => {});
  render(
    <ConfirmDeliveryAddressModal
      isVisible
      address={address}
      handleClose={() => {}}
      handleConfirm={handleConfirm}
      {...question}
    />,
  );
  return {handleConfirm};
}

const confirm = () => act(async () => fireEvent.press(screen.getByText('Confirm')));

test('the address is confirmed together with the wish to keep it', async () => {
  const {handleConfirm} = open({showSetDefaultToggle: true});
  expect(screen.getByText('1 Rosebery Avenue, London, EC1R 4RN')).toBeOnTheScreen();
  await confirm();
  fireEvent(screen.getByRole('switch'), 'valueChange', true);
  await confirm();
  expect(handleConfirm.mock.calls).toEqual([[false], [true]]);
});

test('a guest has no address book', () => {
  open({showSetDefaultToggle: true, isGuest: true});
  expect(screen.queryByRole('switch')).toBeNull();
});

test('while it is being confirmed, a second press does nothing and the patient can still turn back', () => {
  const handleClose = jest.fn();
  const handleConfirm = jest.fn(() => new Promise<void>(() => {}));
  open({handleClose, handleConfirm});
  fireEvent.press(screen.getByText('Confirm'));
  fireEvent.press(screen.getByText('Confirm'));
  expect(handleConfirm).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByText('Change'));
  expect(handleClose).toHaveBeenCalledTimes(1);
});
