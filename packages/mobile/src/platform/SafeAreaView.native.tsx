import type {ViewProps} from 'react-native';
import {SafeAreaView as InsetView, SafeAreaProvider} from 'react-native-safe-area-context';

/** Has a provider of its own, which measures where it stands: what lies under a header needs no space for the notch. */
export const SafeAreaView = (props: ViewProps) => (
  <SafeAreaProvider>
    <InsetView {...props} />
  </SafeAreaProvider>
);
