import {useEffect, useState, useSyncExternalStore} from 'react';

/** What stands over the screens, and behind it what waits to. */
let line: object[] = [];
const watchers = new Set<() => void>();

function change(next: object[]) {
  line = next;
  for (const watcher of watchers) watcher();
}

function watch(watcher: () => void) {
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
}

/** Sheets wait from now on, until the function that this gives is called. */
export function holdSheets(holder: object = {}): () => void {
  change([...line, holder]);
  return () => change(line.filter(other => other !== holder));
}

/** Android can end the app's screens with the camera open, which then never tells that it has gone. */
export const holdNoSheets = () => change([]);

/**
 * An iPhone shows one sheet at a time. One that comes while another stands would never show, yet count as open: it waits
 * for its turn, until all before it have gone.
 */
export function useSheetTurn(isWanted: boolean): boolean {
  const [sheet] = useState(() => ({}));
  useEffect(() => (isWanted ? holdSheets(sheet) : undefined), [isWanted, sheet]);
  return useSyncExternalStore(watch, () => line[0] === sheet);
}
