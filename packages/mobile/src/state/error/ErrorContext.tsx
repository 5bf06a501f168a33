import {createContext, type PropsWithChildren, useCallback, useEffect, useMemo} from 'react';
import {useProvided} from '../../api/useProvided';
import {useSession, useSessionState} from '../session/session';
import {useUsers} from '../user/UserContext';
import {
  type ErrorAction,
  ErrorContextActionTypes,
  type ErrorState,
  errorReducer,
  type FailedRequestFunction,
  noFailedRequest,
} from './errorReducer';

interface ErrorContextValue {
  errorState: ErrorState;
  dispatchError(action: ErrorAction): void;
}

export const ErrorContext = createContext<ErrorContextValue>({errorState: noFailedRequest, dispatchError() {}});

export function ErrorProvider({children}: PropsWithChildren) {
  const session = useSession();
  const {authorized} = useUsers().userState;
  const [errorState, setErrorState] = useSessionState(noFailedRequest);

  // Whoever signs in is not asked to repeat what somebody else tried before.
  useEffect(() => {
    if (authorized) setErrorState(noFailedRequest);
  }, [authorized, setErrorState]);

  // The request whose refusal ended the session fails just after it: its screen offers the next person nothing.
  const dispatchError = useCallback(
    (action: ErrorAction) => {
      if (!session.isOver) setErrorState(state => errorReducer(state, action));
    },
    [session, setErrorState],
  );

  const value = useMemo(() => ({errorState, dispatchError}), [errorState, dispatchError]);
  return <ErrorContext value={value}>{children}</ErrorContext>;
}

export const useError = () => useProvided(ErrorContext, 'Error');

export function useFailedRequest() {
  const {dispatchError} = useError();
  const openFailedRequestModal = useCallback(
    (failedRequestFunc: FailedRequestFunction) =>
      dispatchError({type: ErrorContextActionTypes.setFailedRequestFunction, payload: {failedRequestFunc}}),
    [dispatchError],
  );
  return {openFailedRequestModal};
}
