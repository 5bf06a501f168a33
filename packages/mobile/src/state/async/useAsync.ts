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

  const runs = useRef(0);

  const execute = useCallback(
    async (...args: unknown[]) => {
      // Of two runs the one that started later counts, even when the first ends last.
      const run = ++runs.current;
      const settle = (outcome: Progress<Value>) => {
        if (run === runs.current) setProgress(outcome);
      };
      setProgress({status: AsyncCallStatus.pending});
      try {
        const value = await operation(...args);
        settle({value, status: AsyncCallStatus.success});
        return value;
      } catch (error) {
        settle({error, status: AsyncCallStatus.error});
        return undefined;
      }
    },
    [operation],
  );

  useEffect(() => {
    if (immediate) execute();
  }, [immediate, execute]);

  return {...progress, execute};
}
