import {fireEvent, render, screen} from '@testing-library/react-native';
import {createRef} from 'react';
import {AccessibilityInfo, Animated, type TextInput as Field, StyleSheet, View} from 'react-native';
import {Colours} from '../theme/colours';
import {KelvoTextInput} from './KelvoTextInput';
import {getErrorMessage, TextInput} from './TextInput';
import {TextInputAnimated} from './TextInputAnimated';
import {TextInputWithIcon} from './TextInputWithIcon';

test('an error is a text or carries one', () => {
  const errors = ['Too short', {message: 'Too short'}, {}, '', undefined, null];
  expect(errors.map(getErrorMessage)).toEqual(['Too short', 'Too short', undefined, undefined, undefined, undefined]);
});

test('each field passes the caller’s settings on and hands out its reference', () => {
  const ref = createRef<Field>();
  const settings = {ref, testID: 'name', value: 'Ann', autoCorrect: true};
  const fields = [
    <TextInput key="plain" {...settings} />,
    <TextInputWithIcon key="icon" {...settings} Icon={View} />,
    <TextInputAnimated key="animated" {...settings} animatedIsFocused={new Animated.Value(0)} />,
  ];
  for (const field of fields) {
    const {unmount} = render(field);
    expect(screen.getByTestId('name')).toHaveProp('autoCorrect', true);
    expect(screen.getByTestId('name')).toHaveProp('autoCapitalize', 'none');
    expect(ref.current).toHaveProperty('focus');
    unmount();
  }
});

test('an error is read aloud when it appears, by each field', () => {
  const error = 'Not a name';
  const readAloud = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
  const fields = [
    <TextInput key="plain" error={{message: error}} />,
    <TextInputWithIcon key="icon" error={error} Icon={View} />,
    <TextInputAnimated key="animated" error={error} animatedIsFocused={new Animated.Value(0)} />,
    <KelvoTextInput key="outlined" error errorMessage={error} />,
  ];
  for (const field of fields) {
    readAloud.mockClear();
    const {rerender} = render(field);
    rerender(field);
    expect(readAloud.mock.calls).toEqual([[error, {queue: true}]]);
  }
});

test('the animated field’s border shows focus over an error; its error can stay unsaid', () => {
  const field = {
    testID: 'email',
    label: 'Email',
    subtitle: 'Your work address',
    animatedIsFocused: new Animated.Value(0),
  };
  const {rerender} = render(<TextInputAnimated {...field} error="Not an email" />);
  const border = () => {
    let part = screen.getByTestId('email');
    while (part.parent && !StyleSheet.flatten(part.props.style)?.borderColor) part = part.parent;
    return StyleSheet.flatten(part.props.style).borderColor;
  };
  expect(border()).toBe(Colours.DARK_RED);
  expect(screen.getByTestId('email-error')).toHaveTextContent('Not an email');
  fireEvent(screen.getByTestId('email'), 'focus');
  expect(border()).toBe(Colours.TEAL_DARK);
  fireEvent(screen.getByTestId('email'), 'blur');
  expect(border()).toBe(Colours.DARK_RED);

  rerender(<TextInputAnimated {...field} error="Not an email" hideErrorMessage />);
  expect(screen.queryByText('Not an email')).toBeNull();
  expect(screen.queryByText('Your work address')).toBeNull();
});

test('the outlined field says its error only while it has one, and keeps its left icon', () => {
  const search = jest.fn();
  const field = {
    testID: 'gp',
    placeholder: 'Find your GP',
    errorMessage: 'Nothing found',
    helperText: 'By name or town',
  };
  const icon = {iconName: 'magnify', iconPosition: 'left', iconLabel: 'search', onIconPress: search} as const;
  const {rerender} = render(<KelvoTextInput {...field} {...icon} />);
  expect(screen.queryByTestId('gp-error-msg')).toBeNull();
  rerender(<KelvoTextInput {...field} {...icon} error />);
  expect(screen.getByTestId('gp-error-msg')).toHaveTextContent('Nothing found');
  expect(screen.getByTestId('gp-helper-text')).toHaveTextContent('By name or town');
  fireEvent.press(screen.getByRole('button', {name: 'search'}));
  expect(search).toHaveBeenCalledTimes(1);
});
