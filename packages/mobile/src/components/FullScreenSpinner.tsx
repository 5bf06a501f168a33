import {useWindowDimensions, View} from 'react-native';
import {KelvoLogoSpinner} from './KelvoLogoSpinner';
import {SafeView} from './SafeView';

/** A whole screen that waits for its first data. */
export function FullScreenSpinner() {
  const {height} = useWindowDimensions();
  return (
    <SafeView>
      <View
        accessible
        role="progressbar"
        aria-label="Loading"
        style={{flex: 1, alignItems: 'center', justifyContent: 'center'}}
      >
        <KelvoLogoSpinner style={{height: 0.15 * height}} />
      </View>
    </SafeView>
  );
}
