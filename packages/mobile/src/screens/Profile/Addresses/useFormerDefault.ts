import {CustomerAddressType, getCustomerDeliveryAddress} from '@kelvo/model';
import {useState} from 'react';
import {useUsers} from '../../../state/user/UserContext';
import {useLeadBack} from '../useLeadBack';

/**
 * The id of the default address that is being replaced. Once another one is the default, there is nothing to replace any
 * more: the next choice would delete the wrong address.
 */
export function useFormerDefault(isReplaced: boolean, isChanging = false): string | undefined {
  const {customer} = useUsers().userState;
  const current = getCustomerDeliveryAddress(customer ?? {}, CustomerAddressType.Default)?.id;
  const [former] = useState(current);
  useLeadBack('AddressBook', isReplaced && !isChanging && current !== former);
  return isReplaced ? former : undefined;
}
