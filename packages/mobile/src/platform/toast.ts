import {AccessibilityInfo, Platform} from 'react-native';
import Toast from 'react-native-toast-message';

export type KelvoToastType = 'success' | 'warning' | 'error';

/** Shows a short message over whatever screen is open; it goes by itself unless `autoHide` is false. */
export function showToast(toast: {type: KelvoToastType; text1: string; autoHide?: boolean}) {
  Toast.show(toast);
  // The other platforms read an alert aloud by themselves.
  if (Platform.OS === 'ios') AccessibilityInfo.announceForAccessibility(toast.text1);
}

export const hideToast = () => Toast.hide();
