import {useEffect} from 'react';
import {type GestureResponderEvent, Platform} from 'react-native';
import {appNavigation} from './navigation';

interface Tap {
  time: number;
  x: number;
  y: number;
  /** What the patient saw when they tapped. */
  shown: string;
}

const DOUBLE_TAP_TIME = 300;
const DOUBLE_TAP_DISTANCE = 30;

let sheetsOpened = 0;

/** A sheet is no route, but it too opens under the finger. */
export const noteOpenedSheet = () => {
  sheetsOpened++;
};

let last: Tap | undefined;

/** Whether the tap was meant for something that the tap before it has just replaced. */
function isMeantForLastScreen(x: number, y: number, isDouble?: boolean): boolean {
  const before = last;
  last = {time: Date.now(), x, y, shown: `${appNavigation.getCurrentRoute()?.key} ${sheetsOpened}`};
  if (!before || before.shown === last.shown) return false;
  return (
    isDouble ??
    (last.time - before.time < DOUBLE_TAP_TIME && Math.hypot(x - before.x, y - before.y) < DOUBLE_TAP_DISTANCE)
  );
}

/** In the browser a button listens to clicks; the one that may not reach it is stopped before all others hear of it. */
function stopClick(event: MouseEvent) {
  // With a mouse the patient's own settings say what a double click is. A finger's taps are each counted as one, and a
  // press of the space bar is no tap.
  if (event.detail === 0) return;
  const isTouch = event instanceof PointerEvent && event.pointerType === 'touch';
  if (!isMeantForLastScreen(event.clientX, event.clientY, isTouch ? undefined : event.detail > 1)) return;
  event.stopPropagation();
  event.preventDefault();
}

/**
 * Keeps the second tap of a double tap from whatever the first one opened. Gives what the view around all screens asks
 * at each touch of a phone.
 */
export function useDoubleTapGuard() {
  useEffect(() => {
    if (Platform.OS !== 'web') return;
    document.addEventListener('click', stopClick, true);
    return () => document.removeEventListener('click', stopClick, true);
  }, []);
  return ({nativeEvent: {pageX, pageY}}: GestureResponderEvent) =>
    Platform.OS !== 'web' && isMeantForLastScreen(pageX, pageY);
}
