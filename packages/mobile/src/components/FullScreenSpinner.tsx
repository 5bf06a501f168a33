import {type ReactNode, useEffect, useState} from 'react';
import {useWindowDimensions, View} from 'react-native';
import {KelvoLogoSpinner} from './KelvoLogoSpinner';
import {SafeView} from './SafeView';

type FullScreenSpinnerProps = {
  /** Stands above the spinner: a way out of a long wait. */
  children?: ReactNode;
  testID?: string;
};

/** Whoever has the answer by then never sees a spinner come and go. */
const SOON = 300;

/** A whole screen that waits for its first data. */
export function FullScreenSpinner({children, testID}: FullScreenSpinnerProps) {
  const {height} = useWindowDimensions();
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), SOON);
    return () => clearTimeout(timer);
  }, []);
  return (
    <SafeView testID={testID}>
      {children}
      {isSlow && (
        <View
          accessible
          role="progressbar"
          aria-label="Loading"
          style={{flex: 1, alignItems: 'center', justifyContent: 'center'}}
        >
          <KelvoLogoSpinner style={{height: 0.15 * height}} />
        </View>
      )}
    </SafeView>
  );
}
