import {useSyncExternalStore} from 'react';
import {Keyboard, KeyboardAvoidingView, type KeyboardAvoidingViewProps, Platform} from 'react-native';

function watch(notice: () => void) {
  const watching = (['keyboardDidShow', 'keyboardDidHide'] as const).map(event => Keyboard.addListener(event, notice));
  return () => {
    for (const subscription of watching) subscription.remove();
  };
}

/** Left to itself, React Native's view stays raised by the height of Android's bars after the keyboard has gone. */
export function AboveKeyboard(props: KeyboardAvoidingViewProps) {
  const isShown = useSyncExternalStore(watch, () => Keyboard.isVisible());
  return <KeyboardAvoidingView enabled={isShown || Platform.OS !== 'android'} {...props} />;
}
