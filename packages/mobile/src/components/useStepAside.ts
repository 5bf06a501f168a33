import {useEffect, useRef, useState} from 'react';

/**
 * For a sheet that opens something of the phone's own: the camera, a web page, a choice of mail apps. An iPhone can't
 * take away a sheet that has such a thing over it; an invisible one would stay and take every touch. So the sheet goes
 * first, and comes back with the patient if it is still open by then.
 */
export function useStepAside(isOpen: boolean) {
  const [isAside, setIsAside] = useState(false);
  const next = useRef<() => Promise<unknown>>(undefined);
  // With the sheet's screen goes what it was about to open.
  useEffect(
    () => () => {
      next.current = undefined;
    },
    [],
  );

  return {
    stepAsideFor(open: () => Promise<unknown>) {
      next.current = open;
      setIsAside(true);
    },
    /** For the sheet. */
    isVisible: isOpen && !isAside,
    onClosed() {
      const open = next.current;
      next.current = undefined;
      open?.().finally(() => setIsAside(false));
    },
  };
}
