import {useEffect} from 'react';
import {type GestureResponderEvent, Platform} from 'react-native';
import {appNavigation} from './navigation';

interface Tap {
  /** When the finger touched, in milliseconds: a busy phone hears of it later. */
  time: number;
  x: number;
  y: number;
}

const DOUBLE_TAP_TIME = 300;
/** Where the second tap would pay, and nobody has read a summary any sooner. */
const SUMMARY_TIME = 1000;
const DOUBLE_TAP_DISTANCE = 30;

let sheetsOpened = 0;

/** A sheet is no route, but it too opens under the finger. */
export const noteOpenedSheet = () => {
  sheetsOpened++;
};

/** With what the patient saw when they tapped, and when the app heard of it by its own clock. */
let last: (Tap & {shown: string; heardAt: number}) | undefined;

/** Before what a tap opens only after a while: the patient sees it no sooner, so the next tap is counted from here. */
export function noteLateOpening() {
  if (!last) return;
  const heardAt = Date.now();
  last = {...last, time: last.time + heardAt - last.heardAt, heardAt};
}

const isDoubleTap = (one: Tap, next: Tap, time: number) =>
  next.time - one.time < time && Math.hypot(next.x - one.x, next.y - one.y) < DOUBLE_TAP_DISTANCE;

/** Whether the tap was meant for something that the tap before it has just replaced. */
function isMeantForLastScreen(tap: Tap, isDouble?: boolean): boolean {
  const before = last;
  const route = appNavigation.getCurrentRoute();
  const shown = `${route?.key} ${sheetsOpened}`;
  const time = route?.name === 'ConfirmOrder' ? SUMMARY_TIME : DOUBLE_TAP_TIME;
  const isHeldBack = before !== undefined && before.shown !== shown && (isDouble ?? isDoubleTap(before, tap, time));
  // A third tap may follow as fast, and is meant for the same.
  last = {...tap, shown: isHeldBack ? before.shown : shown, heardAt: Date.now()};
  return isHeldBack;
}

/** In the browser a button listens to clicks; the one that may not reach it is stopped before all others hear of it. */
function stopClick(event: MouseEvent) {
  // With a mouse the patient's own settings say what a double click is. A finger's taps are each counted as one, and a
  // press of the space bar is no tap.
  if (event.detail === 0) return;
  const isTouch = event instanceof PointerEvent && event.pointerType === 'touch';
  const tap = {time: event.timeStamp, x: event.clientX, y: event.clientY};
  if (!isMeantForLastScreen(tap, isTouch ? undefined : event.detail > 1)) return;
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
  return ({nativeEvent: {timestamp, pageX, pageY}}: GestureResponderEvent) =>
    Platform.OS !== 'web' && isMeantForLastScreen({time: timestamp, x: pageX, y: pageY});
}
