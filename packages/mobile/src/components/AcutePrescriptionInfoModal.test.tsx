import {fireEvent, render, screen} from '@testing-library/react-native';
import {AcutePrescriptionInfoModal} from './AcutePrescriptionInfoModal';

test.each(['sheet-backdrop', 'acute-prescription-modal-close-icon', 'acute-prescription-modal-close-button'])(
  '%s asks its owner to close the sheet',
  part => {
    const close = jest.fn();
    render(<AcutePrescriptionInfoModal isOpen handleClose={close} />);
    fireEvent.press(screen.getByTestId(part));
    expect(close).toHaveBeenCalledTimes(1);
    expect(screen.getByText('One-off prescriptions')).toBeOnTheScreen();
  },
);
