import {isValidElement, type PropsWithChildren, type ReactNode, useEffect} from 'react';
import {AccessibilityInfo, Platform} from 'react-native';
import {focusHeading} from '../platform/focusHeading';

/** Has an alert read aloud when it appears, and the heading of a new screen. Other texts wait until they are come to. */
export function useReadAloud(role: string | undefined, text: ReactNode) {
  const words = role === 'alert' || role === 'heading' ? wordsOf(text) : '';
  useEffect(() => {
    if (!words) return;
    if (role === 'heading') focusHeading();
    // In a browser its role is enough. One comes after the other: a form can show several errors at once.
    else if (Platform.OS !== 'web') AccessibilityInfo.announceForAccessibilityWithOptions(words, {queue: true});
  }, [role, words]);
}

/** Parts of a text can be elements, such as links. */
function wordsOf(text: ReactNode): string {
  if (Array.isArray(text)) return text.map(wordsOf).join('');
  if (isValidElement<PropsWithChildren>(text)) return wordsOf(text.props.children);
  return typeof text === 'string' || typeof text === 'number' ? String(text) : '';
}
