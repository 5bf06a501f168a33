import {act, fireEvent, render, screen, within} from '@testing-library/react-native';
import {DeviceEventEmitter, KeyboardAvoidingView, Modal, Platform} from 'react-native';
import {SafeAreaInsetsContext} from 'react-native-safe-area-context';
import {showToast} from '../platform/toast';
import {ScreenInsetsProvider} from '../theme/ScreenInsets';
import {KelvoText} from './KelvoText';
import {KelvoToast} from './KelvoToast';
import {Page} from './Page';
import {Sheet} from './Sheet';

test('a page shows one state at a time, and its footer with the body only', async () => {
  const again = jest.fn();
  const page = {title: 'Cards', footer: <KelvoText>Add a card</KelvoText>, children: <KelvoText>Visa</KelvoText>};
  const {rerender} = render(<Page {...page} isLoading />);
  await screen.findByRole('progressbar');
  expect(screen.queryByText('Add a card')).toBeNull();

  rerender(<Page {...page} tryAgain={again} />);
  fireEvent.press(screen.getByRole('button', {name: 'Try again'}));
  expect(again).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Visa')).toBeNull();

  rerender(<Page {...page} empty={<KelvoText>No cards yet</KelvoText>} />);
  expect(screen.getByText('No cards yet')).toBeOnTheScreen();
  expect(screen.queryByText('Visa')).toBeNull();
  expect(screen.getByText('Add a card')).toBeOnTheScreen();

  rerender(<Page {...page} />);
  expect(screen.getByRole('heading', {name: 'Cards'})).toBeOnTheScreen();
  expect(screen.getByText('Visa')).toBeOnTheScreen();
});

test('on Android a page makes room for the keyboard, and has it back afterwards', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  render(<Page title="Cards" />);
  const page = screen.UNSAFE_getByType(KeyboardAvoidingView).findAllByType('View' as never)[0];
  const layout = {x: 0, y: 0, width: 360, height: 800};
  await act(async () => fireEvent(page, 'layout', {persist() {}, nativeEvent: {layout}}));
  const endsAt = (event: string, screenY: number) =>
    act(async () => DeviceEventEmitter.emit(event, {duration: 0, endCoordinates: {screenY}}));
  await endsAt('keyboardDidShow', 500);
  expect(page).toHaveStyle({paddingBottom: 300});
  // Without the bars above and below the app.
  await endsAt('keyboardDidHide', 728);
  expect(page).toHaveStyle({paddingBottom: 0});
  await endsAt('keyboardDidShow', 500);
  expect(page).toHaveStyle({paddingBottom: 300});
  await endsAt('keyboardDidHide', 728);
  jest.restoreAllMocks();
});

test('a sheet asks to close, and goes when its owner says so', () => {
  const close = jest.fn();
  const content = <KelvoText>Delete address</KelvoText>;
  const sheet = (isVisible: boolean) => (
    <Sheet isVisible={isVisible} onClose={close}>
      {content}
    </Sheet>
  );
  const {rerender} = render(sheet(false));
  expect(screen.queryByText('Delete address')).toBeNull();
  rerender(sheet(true));
  fireEvent.press(screen.getByTestId('sheet-backdrop'));
  expect(close).toHaveBeenCalledTimes(1);
  expect(screen.getByText('Delete address')).toBeOnTheScreen();
  // A second press on Android's back button, while the sheet goes down, reaches it too.
  const modal = screen.UNSAFE_getByType(Modal);
  rerender(sheet(false));
  modal.props.onRequestClose();
  expect(close).toHaveBeenCalledTimes(1);
  expect(screen.queryByText('Delete address')).toBeNull();
});

test('a toast shows over an open sheet, and stays when that closes', () => {
  const app = (isOpen: boolean) => (
    <>
      <KelvoToast />
      <Sheet isVisible={isOpen} onClose={() => {}} testID="sheet">
        <KelvoText>Delete address</KelvoText>
      </Sheet>
    </>
  );
  const {rerender} = render(app(true));
  act(() => showToast({type: 'warning', text1: 'Something went wrong'}));
  // A phone draws nothing from outside over a sheet.
  expect(within(screen.UNSAFE_getByType(Modal)).getByText('Something went wrong')).toBeOnTheScreen();
  rerender(app(false));
  expect(screen.getByText('Something went wrong')).toBeOnTheScreen();
});

test('one sheet shows at a time: the next waits until the one before has gone', () => {
  const app = (first: boolean, second: boolean) => (
    <>
      <Sheet isVisible={second} onClose={() => {}}>
        <KelvoText>Something went wrong</KelvoText>
      </Sheet>
      <Sheet isVisible={first} onClose={() => {}}>
        <KelvoText>Delete address</KelvoText>
      </Sheet>
    </>
  );
  const shown = () => ['Delete address', 'Something went wrong'].filter(text => screen.queryByText(text));
  const {rerender} = render(app(true, false));
  rerender(app(true, true));
  expect(shown()).toEqual(['Delete address']);
  rerender(app(false, true));
  expect(shown()).toEqual(['Something went wrong']);
  rerender(app(true, true));
  rerender(app(false, true));
  expect(shown()).toEqual(['Something went wrong']);
});

test('what covers the screen keeps clear of the status bar, also when the app had started before it had a window', () => {
  const app = (top: number) => (
    <SafeAreaInsetsContext value={{top, right: 0, bottom: 0, left: 0}}>
      <ScreenInsetsProvider>
        <KelvoToast />
      </ScreenInsetsProvider>
    </SafeAreaInsetsContext>
  );
  const {rerender} = render(app(0));
  act(() => showToast({type: 'success', text1: 'Address saved'}));
  expect(screen.getByTestId('toast')).toHaveStyle({top: 64});
  rerender(app(48));
  expect(screen.getByTestId('toast')).toHaveStyle({top: 112});
});
