import {useCallback, useEffect, useRef, useState} from 'react';

export const AsyncCallStatus = {
  idle: 'IDLE',
  pending: 'PENDING',
  success: 'SUCCESS',
  error: 'ERROR',
} as const;
export type AsyncCallStatus = (typeof AsyncCallStatus)[keyof typeof AsyncCallStatus];

interface Progress<Value> {
  status: AsyncCallStatus;
  /** Of the last run that succeeded. */
  value?: Value;
  /** Of the last run that failed. */
  error?: unknown;
}

export interface AsyncCall<Value, Args extends unknown[]> extends Progress<Value> {
  /** Starts a run. It never fails: a failed run completes with nothing. */
  execute(...args: Args): Promise<Value | undefined>;
}

/**
 * Runs an operation for a screen and tells how it goes. By itself it runs at first and whenever the operation is
 * another one, so keep it with `useCallback`. An operation that needs arguments waits for `execute`.
 */
export function useAsync<Value, Args extends unknown[]>(
  operation: (...args: Args) => Promise<Value>,
  ...immediate: [] extends Args ? [immediate?: boolean] : [immediate: false]
): AsyncCall<Value, Args>;
export function useAsync<Value>(
  operation: (...args: unknown[]) => Promise<Value>,
  immediate = true,
): AsyncCall<Value, unknown[]> {
  const [progress, setProgress] = useState<Progress<Value>>({status: AsyncCallStatus.idle});

  const loads = useRef(0);

  const run = useCallback(
    async (args: unknown[], isReplaced: () => boolean = () => false) => {
      setProgress({status: AsyncCallStatus.pending});
      try {
        const value = await operation(...args);
        if (!isReplaced()) setProgress(held => ({...held, value, status: AsyncCallStatus.success}));
        return value;
      } catch (error) {
        if (!isReplaced()) setProgress(held => ({...held, error, status: AsyncCallStatus.error}));
        return undefined;
      }
    },
    [operation],
  );

  // A screen that turns to another order shows that one, even when the first answers last.
  useEffect(() => {
    if (!immediate) return;
    const load = ++loads.current;
    run([], () => load !== loads.current);
  }, [immediate, run]);

  const execute = useCallback((...args: unknown[]) => run(args), [run]);
  return {...progress, execute};
}
