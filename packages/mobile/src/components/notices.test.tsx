import {act, fireEvent, render, screen} from '@testing-library/react-native';
import {AccessibilityInfo} from 'react-native';
import {showToast} from '../platform/toast';
import {KelvoBanner} from './Banner';
import {KelvoText} from './KelvoText';
import {KelvoToast} from './KelvoToast';
import {PressableRow} from './PressableRow';

test('a banner of an unknown kind is a plain row', () => {
  const {rerender} = render(<KelvoBanner testID="banner" variation="info" />);
  expect(screen.getByLabelText('information icon')).toBeOnTheScreen();
  for (const variation of ['party', 'toString']) {
    rerender(<KelvoBanner testID="banner" variation={variation} />);
    expect(screen.getByTestId('banner')).not.toHaveStyle({padding: 12});
    expect(screen.queryByLabelText('information icon')).toBeNull();
  }
});

test('a row reacts to touch only when it leads somewhere', () => {
  const open = jest.fn();
  const {rerender} = render(<PressableRow testID="row" title="Addresses" onPress={open} />);
  fireEvent.press(screen.getByRole('button', {name: 'Addresses'}));
  expect(open).toHaveBeenCalledTimes(1);
  rerender(<PressableRow testID="row" title="Addresses" />);
  expect(screen.queryByRole('button')).toBeNull();
});

test('a toast is read aloud, and stays until it is touched when told so', () => {
  jest.useFakeTimers();
  render(<KelvoToast />);
  act(() => showToast({type: 'error', text1: 'The invoice could not be loaded', autoHide: false}));
  const readAloud = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
  expect(readAloud.mock.calls).toEqual([['The invoice could not be loaded', {priority: 'high'}]]);
  act(() => jest.advanceTimersByTime(60_000));
  expect(screen.getByRole('alert')).toHaveTextContent(/The invoice could not be loaded/);
  fireEvent(screen.getByTestId('toast'), 'responderRelease');
  expect(screen.queryByRole('alert')).toBeNull();
  jest.useRealTimers();
});

test('text is navy unless it is told a colour, or none', () => {
  const {rerender} = render(<KelvoText variation="B1">Hello</KelvoText>);
  expect(screen.getByText('Hello')).toHaveStyle({color: '#1C1C3B', fontFamily: 'Inter-Regular'});
  rerender(
    <KelvoText color={null} variation="B1">
      Hello
    </KelvoText>,
  );
  expect(screen.getByText('Hello')).not.toHaveStyle({color: '#1C1C3B'});
});
