import {initialWindowMetrics} from 'react-native-safe-area-context';

export {SafeAreaView} from 'react-native-safe-area-context';

/** How far the status bar or the notch reaches down. */
export const topInset = initialWindowMetrics?.insets.top ?? 0;
