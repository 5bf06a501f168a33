import {AccessibilityInfo, Platform, type Text} from 'react-native';

let isWaiting = false;

/**
 * A phone's screen reader goes to each new screen by itself. In a browser the focus ends with the screen that had it,
 * and the next is met with silence: its heading takes the focus, unless something else has it.
 */
export function focusHeading() {
  if (Platform.OS !== 'web' || isWaiting) return;
  isWaiting = true;
  // First all that comes with the heading has to be there, a page's own stands after that of its header; and a sheet
  // that closes gives the focus back.
  setTimeout(() => {
    isWaiting = false;
    const {activeElement, body} = document;
    if (activeElement && activeElement !== body && isShown(activeElement)) return;
    const heading = [...document.querySelectorAll('h1')].findLast(isShown);
    if (heading) focus(heading);
  }, 50);
}

/** Leads who can't see to what has changed without a new screen, whatever has the focus. */
export function readFrom(text: Text | null) {
  if (Platform.OS !== 'web') {
    if (text) AccessibilityInfo.sendAccessibilityEvent(text, 'focus');
  } else if (text instanceof HTMLElement) focus(text);
}

function focus(text: HTMLElement) {
  text.tabIndex = -1;
  text.style.outline = 'none';
  text.focus({preventScroll: true});
}

/** Neither on a tab behind the one in front, nor on one of the slides beside the window. */
function isShown(element: Element) {
  const {width, left} = element.getBoundingClientRect();
  return width > 0 && left >= 0 && left < innerWidth && !element.closest('[inert]');
}
