import {fireEvent, screen, waitFor} from '@testing-library/react-native';
import {StyleSheet, type ViewStyle} from 'react-native';

/** Presses a button as soon as it is there and can be pressed. */
export async function press(testId: string) {
  const button = await screen.findByTestId(testId);
  await waitFor(() => expect(button).toBeEnabled());
  fireEvent.press(button);
}

/**
 * Opens the list below the field. It hangs out of what is around it, and Android hands a swipe only to what lies within the
 * bounds of each view: one with any of these styles, on the way to the page that scrolls, would keep the list still.
 */
export async function openList(testId: string) {
  await press(testId);
  for (let view = screen.getByTestId(testId).parent; view && view.type !== 'RCTScrollView'; view = view.parent) {
    const {zIndex, opacity, overflow, transform} = StyleSheet.flatten<ViewStyle>(view.props.style) ?? {};
    expect({zIndex, opacity, overflow, transform}).toEqual({});
  }
}

export const type = async (testId: string, text: string) =>
  fireEvent.changeText(await screen.findByTestId(testId), text);

/** Turns a switch. What that sets off goes on by itself: `fireEvent` gives back its promise. */
export async function turnOn(testId: string, isOn = true) {
  fireEvent(await screen.findByTestId(testId), 'valueChange', isOn);
}
