import {useRef, useState} from 'react';
import {AsyncCallStatus, useAsync} from '../state/async/useAsync';
import {useAppNavigation} from '../state/navigation/navigation';
import {currentSession} from '../state/session/session';

const QUIET_MS = 500;

/**
 * Sends an e-mail again, and tells that it was sent while the patient still looks at the screen. Several presses in a row
 * send one, also when the patient has left by then.
 */
export function useResend(send: () => Promise<unknown>) {
  const {isFocused} = useAppNavigation();
  const [isResent, setIsResent] = useState(false);
  const pause = useRef<ReturnType<typeof setTimeout>>(undefined);
  const {status, execute} = useAsync(async () => {
    await send();
    setIsResent(isFocused());
  }, false);

  return {
    isSending: status === AsyncCallStatus.pending,
    isResent,
    closeResent: () => setIsResent(false),
    handleResendPress() {
      const session = currentSession();
      clearTimeout(pause.current);
      // The address must not become that of the next patient.
      pause.current = setTimeout(() => session.isOver || execute(), QUIET_MS);
    },
  };
}
