import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {Colours} from '../theme/colours';
import {Button} from './Button';

test('a button under way still runs its action; a disabled one does not', () => {
  const pay = jest.fn();
  const {rerender} = render(<Button.Primary testID="pay-btn" title="Pay" inProgress handlePress={pay} />);
  fireEvent.press(screen.getByRole('button', {name: 'Pay', busy: true}));
  expect(pay).toHaveBeenCalledTimes(1);
  expect(screen.getByTestId('pay-btn-title')).toHaveStyle({opacity: 0.1});

  rerender(<Button.Primary testID="pay-btn" title="Pay" disabled handlePress={pay} />);
  fireEvent.press(screen.getByTestId('pay-btn'));
  expect(pay).toHaveBeenCalledTimes(1);
  expect(screen.getByTestId('pay-btn')).toHaveStyle({backgroundColor: Colours.TEAL_800});
});

test.each([Button.Primary, Button.Secondary])('onPress and style replace the button’s own', Kind => {
  const [edit, ignored] = [jest.fn(), jest.fn()];
  render(<Kind testID="edit" title="Edit" handlePress={ignored} onPress={edit} style={{margin: 1}} />);
  fireEvent.press(screen.getByTestId('edit'));
  expect(edit).toHaveBeenCalledTimes(1);
  expect(ignored).not.toHaveBeenCalled();
  expect(screen.getByTestId('edit').props.style).toEqual({margin: 1});
});

test.each([Button.Primary, Button.Secondary])('what is under way shows, and is not done twice', async Kind => {
  let end = () => {};
  const pay = jest.fn(() => new Promise<void>(resolve => (end = resolve)));
  render(<Kind title="Pay" onPress={pay} />);
  fireEvent.press(screen.getByRole('button'));
  fireEvent.press(screen.getByRole('button'));
  expect(pay).toHaveBeenCalledTimes(1);
  fireEvent.press(await screen.findByRole('button', {busy: true}));
  expect(pay).toHaveBeenCalledTimes(1);

  await act(async () => end());
  fireEvent.press(screen.getByRole('button', {busy: false}));
  expect(pay).toHaveBeenCalledTimes(2);
});
