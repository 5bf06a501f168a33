import {isValidElement, type PropsWithChildren, type ReactNode, useEffect} from 'react';
import {AccessibilityInfo, Platform} from 'react-native';

/** Reads aloud what has appeared, such as an error. In the browser `role="alert"` does so. */
export function useAnnouncement(words: string | false | undefined) {
  useEffect(() => {
    // One after the other: a form can show several errors at once.
    if (words && Platform.OS !== 'web') AccessibilityInfo.announceForAccessibilityWithOptions(words, {queue: true});
  }, [words]);
}

/** The text of elements that are drawn as one. */
export function wordsOf(text: ReactNode): string {
  if (Array.isArray(text)) return text.map(wordsOf).join('');
  if (isValidElement<PropsWithChildren>(text)) return wordsOf(text.props.children);
  return typeof text === 'string' || typeof text === 'number' ? String(text) : '';
}
