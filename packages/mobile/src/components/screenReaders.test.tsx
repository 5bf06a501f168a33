import {render, screen} from '@testing-library/react-native';
import {AccessibilityInfo, Animated, View} from 'react-native';
import {Button} from './Button';
import {ConfirmSlider} from './ConfirmSlider';
import {KelvoText} from './KelvoText';
import {KelvoTextInput} from './KelvoTextInput';
import {ListHeaderTab} from './ListHeader';
import {TextInput} from './TextInput';
import {TextInputAnimated} from './TextInputAnimated';
import {TextInputWithIcon} from './TextInputWithIcon';

const readAloud = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions);
beforeEach(() => readAloud.mockClear());

/** What the phone's own view gets: it knows no `aria-label`. */
const heard = (testId: string) => screen.getByTestId(testId).props;

test('a phone hears what a control is called, also once it was busy, and what is wrong with a field', () => {
  const why = 'This is a required field.';
  const town = {label: 'Town', testID: 'field'};
  const fields = [
    <TextInput key="plain" {...town} error={why} />,
    <TextInputWithIcon key="icon" {...town} error={why} Icon={View} />,
    <TextInputAnimated key="animated" {...town} error={why} animatedIsFocused={new Animated.Value(0)} />,
    <KelvoTextInput key="outlined" placeholder="Town" testID="field" error errorMessage={why} />,
  ];
  for (const field of fields) {
    const {unmount} = render(field);
    expect(screen.getByTestId('field')).toHaveAccessibleName('Town');
    expect(screen.getByTestId('field')).toHaveProp('accessibilityHint', why);
    expect(readAloud).toHaveBeenLastCalledWith(`Town: ${why}`, {queue: true});
    unmount();
  }

  render(
    <>
      <Button.Primary title="Place order" inProgress testID="pay" />
      <Button.Secondary title="Cancel" testID="cancel" />
      <ConfirmSlider Title={View} label="I agree" testID="terms" />
      <ListHeaderTab active title="History" handlePress={jest.fn()} testID="history" />
    </>,
  );
  expect(heard('pay')).toMatchObject({accessibilityLabel: 'Place order', accessibilityState: {busy: true}});
  expect(heard('cancel')).toMatchObject({accessibilityLabel: 'Cancel', accessibilityState: {busy: false}});
  expect(heard('terms')).toMatchObject({accessibilityLabel: 'I agree'});
  expect(heard('history')).toMatchObject({role: 'button', accessibilityState: {selected: true}});
});

test('an alert is read aloud with all its parts, and again when it is drawn anew', () => {
  const alert = (attempt: number) => (
    <KelvoText key={attempt} role="alert">
      Not accepted. <KelvoText onPress={jest.fn()}>Call us</KelvoText>.
    </KelvoText>
  );
  const {rerender} = render(alert(1));
  rerender(alert(1));
  expect(readAloud.mock.calls).toEqual([['Not accepted. Call us.', {queue: true}]]);
  rerender(alert(2));
  expect(readAloud).toHaveBeenCalledTimes(2);
});
