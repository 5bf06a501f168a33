import {createContext, type PropsWithChildren, useContext} from 'react';
import {useSafeAreaInsets} from 'react-native-safe-area-context';

const ScreenInsets = createContext({top: 0, bottom: 0});

/** Stands right under the root's provider. The one in each `SafeView` measures what is left where that stands. */
export const ScreenInsetsProvider = ({children}: PropsWithChildren) => (
  <ScreenInsets value={useSafeAreaInsets()}>{children}</ScreenInsets>
);

/**
 * How far the status bar or the notch reaches down, and the home indicator or the navigation bar up. A push message can
 * start the app before it has a window: then they are known later.
 */
export const useScreenInsets = () => useContext(ScreenInsets);
