import {useState} from 'react';
import {useUsers} from '../user/UserContext';

/** Auto Delivery went off while the patient was here, as it does for an address out of its reach. */
export function useHasAutoDeliveryEnded(): boolean {
  const isActive = useUsers().userState.customer?.autoOrderingStatus === true;
  const [wasActive, setWasActive] = useState(isActive);
  const [hasEnded, setHasEnded] = useState(false);
  if (isActive !== wasActive) {
    setWasActive(isActive);
    if (wasActive) setHasEnded(true);
  }
  return hasEnded;
}
