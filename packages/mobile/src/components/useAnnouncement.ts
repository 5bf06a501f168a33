import {useEffect} from 'react';
import {AccessibilityInfo, Platform} from 'react-native';

/** Reads aloud what has appeared, such as an error. In the browser `role="alert"` on the text does so. */
export function useAnnouncement(words: string | false | undefined) {
  useEffect(() => {
    // One after the other: a form can show several errors at once.
    if (words && Platform.OS !== 'web') AccessibilityInfo.announceForAccessibilityWithOptions(words, {queue: true});
  }, [words]);
}
