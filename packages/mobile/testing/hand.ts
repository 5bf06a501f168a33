import {fireEvent, screen, waitFor} from '@testing-library/react-native';

/** Presses a button as soon as it is there and can be pressed. */
export async function press(testId: string) {
  const button = await screen.findByTestId(testId);
  await waitFor(() => expect(button).toBeEnabled());
  fireEvent.press(button);
}

export const type = async (testId: string, text: string) =>
  fireEvent.changeText(await screen.findByTestId(testId), text);

/** Turns a switch. What that sets off goes on by itself: `fireEvent` gives back its promise. */
export async function turnOn(testId: string, isOn = true) {
  fireEvent(await screen.findByTestId(testId), 'valueChange', isOn);
}
