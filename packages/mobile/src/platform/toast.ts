import {useEffect, useState, useSyncExternalStore} from 'react';
import {AccessibilityInfo, Platform} from 'react-native';

export type KelvoToastType = 'success' | 'warning' | 'error';
export type ToastRequest = {type: KelvoToastType; text1: string; autoHide?: boolean};

type ToastOnScreen = ToastRequest & {
  id: number;
  shownAt: number;
  /** It was drawn elsewhere before, for long enough: who can't see has heard it. */
  hasMoved?: boolean;
};

const DISPLAY_TIME = 4000;
/** Screen readers miss what goes sooner, such as a toast in a sheet that closes. */
const TIME_TO_BE_HEARD = 500;

let shown: ToastOnScreen | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;
/** What can draw a toast. A phone's sheets cover all that stands outside them, so each has one: the last draws. */
let hosts: object[] = [];
let toasts = 0;
const watchers = new Set<() => void>();

/** How high the header is of the screen that is shown, where it isn't the usual one. */
let header: number | undefined;

function tellHosts() {
  for (const watcher of watchers) watcher();
}

/** Shows a short message over whatever screen is open; it goes by itself unless `autoHide` is false. */
export function showToast(toast: ToastRequest) {
  clearTimeout(timer);
  shown = {...toast, id: toasts++, shownAt: Date.now()};
  if (toast.autoHide !== false) timer = setTimeout(hideToast, DISPLAY_TIME);
  tellHosts();
  if (Platform.OS === 'web') return;
  // Phones don't read it aloud by themselves. A failure is read to its end, though a closing sheet leads elsewhere.
  const priority = toast.type === 'success' ? 'default' : 'high';
  AccessibilityInfo.announceForAccessibilityWithOptions(toast.text1, {priority});
}

export function hideToast() {
  clearTimeout(timer);
  shown = undefined;
  tellHosts();
}

function watch(watcher: () => void) {
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
}

/** For a screen with a higher header than others, while it is shown: toasts keep clear of it. Gives back its end. */
export function keepToastsBelow(height: number): () => void {
  header = height;
  tellHosts();
  return () => {
    if (header === height) header = undefined;
    tellHosts();
  };
}

export const useHeaderHeight = (): number | undefined =>
  useSyncExternalStore(
    watch,
    () => header,
    () => header,
  );

function changeHosts(next: object[]) {
  if (shown && hosts.length) shown = {...shown, hasMoved: Date.now() - shown.shownAt >= TIME_TO_BE_HEARD};
  hosts = next;
  if (hosts.length) tellHosts();
  else hideToast();
}

/** The toast that the caller has to draw. */
export function useToast(): ToastOnScreen | undefined {
  const [host] = useState(() => ({}));
  useEffect(() => {
    changeHosts([...hosts, host]);
    return () => changeHosts(hosts.filter(other => other !== host));
  }, [host]);
  const here = () => (hosts.at(-1) === host ? shown : undefined);
  return useSyncExternalStore(watch, here, here);
}
