import type {ViewProps} from 'react-native';
import {SafeAreaView as InsetView, initialWindowMetrics, SafeAreaProvider} from 'react-native-safe-area-context';

/** Has a provider of its own, which measures where it stands: what lies under a header needs no space for the notch. */
export const SafeAreaView = (props: ViewProps) => (
  <SafeAreaProvider>
    <InsetView {...props} />
  </SafeAreaProvider>
);

/** How far the status bar or the notch reaches down, and the home indicator or the navigation bar up. */
export const {top: topInset, bottom: bottomInset} = initialWindowMetrics?.insets ?? {top: 0, bottom: 0};
