/** Browsers press a button by the space bar as by Enter, but leave it to the page what the patient chooses from. */
export function chooseBySpaceBar(event: KeyboardEvent) {
  const {key, target, repeat} = event;
  if (key !== ' ' || !(target instanceof HTMLElement) || !target.matches('[role=radio],[role=checkbox],[role=tab]')) {
    return;
  }
  // Else the page scrolls.
  event.preventDefault();
  if (!repeat) target.click();
}
