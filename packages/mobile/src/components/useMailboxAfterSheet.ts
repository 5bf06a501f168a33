import {useRef} from 'react';
import {openMailbox} from './openMailbox';

/**
 * For a sheet with a button that opens the mail app. On iOS a sheet that goes takes along what was opened over it: the
 * choice of the mail app waits until the sheet has gone.
 */
export function useMailboxAfterSheet(handleClose: () => void) {
  const opensMailbox = useRef(false);
  return {
    handleOpenMailbox() {
      opensMailbox.current = true;
      handleClose();
    },
    /** For the sheet's `onClosed`. */
    handleClosed() {
      if (!opensMailbox.current) return;
      opensMailbox.current = false;
      openMailbox();
    },
  };
}
