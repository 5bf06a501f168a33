import {AccessibilityInfo} from 'react-native';
import Toast from 'react-native-toast-message';

export type KelvoToastType = 'success' | 'warning' | 'error';

/** Shows a short message over whatever screen is open; it goes by itself unless `autoHide` is false. */
export function showToast(toast: {type: KelvoToastType; text1: string; autoHide?: boolean}) {
  Toast.show(toast);
  // Phones don't read it aloud by themselves.
  AccessibilityInfo.announceForAccessibility(toast.text1);
}

export const hideToast = () => Toast.hide();
