import {useCallback, useEffect, useEffectEvent, useRef} from 'react';
import {getNavigationFromPath} from '../state/navigation/getNavigationFromPath';
import {useUsers} from '../state/user/UserContext';
import {UserActionTypes} from '../state/user/userReducer';

/**
 * Takes where a notification leads whose patient has been signed out as they tapped it. It opens once they have signed
 * in again, in whichever way; if somebody else does, it is forgotten.
 */
export function useMissedPlace(): (path: string) => void {
  const {userState, dispatchUsers} = useUsers();
  const {customer, magicLinkPath = ''} = userState;
  const customerId = userState.authorized ? customer?.id : undefined;
  const missed = useRef<{path: string; customerId?: string}>(undefined);

  const openOwn = useEffectEvent((customerId: string) => {
    const {current: place} = missed;
    missed.current = undefined;
    // The link by which they signed in may lead elsewhere.
    if (place?.customerId !== customerId || getNavigationFromPath(magicLinkPath)) return;
    dispatchUsers({type: UserActionTypes.UpdateStatus, payload: {magicLinkPath: place.path}});
  });
  useEffect(() => {
    if (customerId) openOwn(customerId);
  }, [customerId]);

  return useCallback(
    path => {
      missed.current = {path, customerId};
    },
    [customerId],
  );
}
