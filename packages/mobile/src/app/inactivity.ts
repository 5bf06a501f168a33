import {useCallback, useEffect, useRef} from 'react';
import {AppState, Keyboard, Platform} from 'react-native';

const SIGNED_OUT_AFTER = 30 * 60_000;

/**
 * Calls `onInactive` once the patient has neither touched the app nor opened or closed the keyboard for half an hour.
 * In a browser each key is a touch.
 * Clock times are compared, since timers stand still while the app is in the background.
 */
export function useInactivity(isWatching: boolean, onInactive: () => void) {
  const watch = useRef<{touch: () => void; check: () => boolean}>(undefined);

  useEffect(() => {
    if (!isWatching) return;
    let lastTouch = Date.now();
    let timer: ReturnType<typeof setTimeout> | undefined;
    const check = () => {
      clearTimeout(timer);
      const left = lastTouch + SIGNED_OUT_AFTER - Date.now();
      if (left > 0) timer = setTimeout(check, left);
      else onInactive();
      return left > 0;
    };
    const touch = () => {
      // The first touch after a long time in the background comes too late.
      if (check()) lastTouch = Date.now();
    };
    watch.current = {touch, check};
    check();
    const subscriptions = [
      AppState.addEventListener('change', check),
      Keyboard.addListener('keyboardDidShow', touch),
      Keyboard.addListener('keyboardDidHide', touch),
    ];
    if (Platform.OS === 'web') document.addEventListener('keydown', touch, true);
    return () => {
      watch.current = undefined;
      clearTimeout(timer);
      if (Platform.OS === 'web') document.removeEventListener('keydown', touch, true);
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [isWatching, onInactive]);

  return {
    /** To be told of each touch, and of each press by other means. */
    noteTouch: useCallback(() => watch.current?.touch(), []),
    /** For what arrives before the phone says that the app is in front again. */
    isTimeUp: useCallback(() => watch.current?.check() === false, []),
  };
}
