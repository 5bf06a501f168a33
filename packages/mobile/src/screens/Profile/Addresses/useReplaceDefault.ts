import type {CustomerDeliveryAddress} from '@kelvo/model';
import {logFailure} from '../../../api/logFailure';
import {useStores} from '../../../api/StoresContext';

interface Replacement {
  /** The address book as the pharmacy has it now. */
  deliveryAddresses: CustomerDeliveryAddress[];
  isFormerDeleted: boolean;
}

/** Makes a saved address the default one and deletes the former. Fails only when nothing has changed. */
export function useReplaceDefault() {
  const {customers} = useStores();
  return async (former: CustomerDeliveryAddress, addressId: string): Promise<Replacement> => {
    const deliveryAddresses = await customers.setDefaultAddress({addressId});
    try {
      await customers.deleteAddress(former.id);
      return {deliveryAddresses: deliveryAddresses.filter(({id}) => id !== former.id), isFormerDeleted: true};
    } catch (error) {
      logFailure('Failed to delete the former default address', error);
      return {deliveryAddresses, isFormerDeleted: false};
    }
  };
}
