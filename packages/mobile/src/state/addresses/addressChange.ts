import {CustomerAddressType, getCustomerDeliveryAddress} from '@kelvo/model';
import {useMutation} from '@tanstack/react-query';
import {logFailure} from '../../api/logFailure';
import {useStores} from '../../api/StoresContext';
import {t} from '../../i18n/i18n';
import {showToast} from '../../platform/toast';
import {type Place, useAppNavigation} from '../navigation/navigation';
import {useUsers} from '../user/UserContext';

/** An address couldn't be looked up or changed. */
export const tellAddressFailure = () =>
  showToast({type: 'warning', text1: t('profile:profile.addresses.changeFailed')});

/** How every screen and sheet changes the address book. */
export function useAddressChange() {
  const {customers} = useStores();
  const {changeCustomer} = useUsers();
  const {navigate, isFocused} = useAppNavigation();
  const {mutateAsync, isPending} = useMutation({
    // One after the other, also when a patient doesn't wait: an address is sent whole, and would undo a change before it.
    scope: {id: 'address-book'},
    mutationFn: (send: () => Promise<unknown>) => send(),
  });

  return {
    isChanging: isPending,
    /** Sends a change, which may take several requests, leads to the address book or another place, and tells. */
    async change(send: () => Promise<unknown>, done: string, next: Place = ['Profile', {screen: 'AddressBook'}]) {
      try {
        await mutateAsync(send);
      } catch (error) {
        logFailure('Failed to change the address book', error);
        tellAddressFailure();
        return;
      }
      // A patient who has gone on meanwhile stays where they are.
      if (isFocused()) navigate(...next);
      showToast({type: 'success', text1: done});
    },
    setDefault: (addressId: string) =>
      changeCustomer(
        () => customers.setDefaultAddress({addressId}),
        deliveryAddresses => ({deliveryAddresses}),
      ),
    remove: (id: string) =>
      changeCustomer(
        async held => {
          // A change that this one has waited for may have made it the default address, which needs another in its place.
          if (getCustomerDeliveryAddress(held ?? {}, CustomerAddressType.Default)?.id === id)
            throw new Error('The default address can’t be deleted');
          await customers.deleteAddress(id);
        },
        (_answer, {deliveryAddresses}) => ({deliveryAddresses: deliveryAddresses?.filter(saved => saved.id !== id)}),
      ),
  };
}
