/** What a browser leaves to the page, by the key that presses it. Links with an address it follows by itself. */
const leftToThePage = new Map([
  [' ', '[role=radio],[role=checkbox],[role=tab]'],
  ['Enter', '[role=link]:not([href])'],
]);

/** Has to hear of a key before the link does, which tells nobody else. */
export function pressByKey(event: KeyboardEvent) {
  const {key, target, repeat} = event;
  const controls = leftToThePage.get(key);
  if (!controls || !(target instanceof HTMLElement) || !target.matches(controls)) return;
  // Else the page scrolls.
  event.preventDefault();
  if (!repeat) target.click();
}
