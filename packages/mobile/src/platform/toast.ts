import Toast from 'react-native-toast-message';

export type KelvoToastType = 'success' | 'warning' | 'error';

/** Shows a short message over whatever screen is open; it goes by itself unless `autoHide` is false. */
export const showToast = (toast: {type: KelvoToastType; text1: string; autoHide?: boolean}) => Toast.show(toast);

export const hideToast = () => Toast.hide();
