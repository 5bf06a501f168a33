import type {CustomerDeliveryAddress} from '@kelvo/model';
import {useUsers} from '../../../state/user/UserContext';
import {useLeadBack} from '../useLeadBack';

/** The address that a screen was opened with, as the patient's record holds it now. */
export function useSavedAddress(opened: CustomerDeliveryAddress): CustomerDeliveryAddress {
  const {customer} = useUsers().userState;
  const saved = customer?.deliveryAddresses?.find(({id}) => id === opened.id);
  useLeadBack('AddressBook', !saved);
  // While the screen goes, it still shows one.
  return saved ?? opened;
}
