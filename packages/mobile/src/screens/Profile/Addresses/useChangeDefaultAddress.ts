import {type Address, addressToDeliveryAddress, type Customer, CustomerAddressType} from '@kelvo/model';
import {useStores} from '../../../api/StoresContext';
import {t} from '../../../i18n/i18n';
import {showToast} from '../../../platform/toast';
import {failAddressChange} from '../../../state/addresses/addressChange';
import {type Place, useAppNavigation} from '../../../state/navigation/navigation';
import {useUsers} from '../../../state/user/UserContext';
import {UserActionTypes} from '../../../state/user/userReducer';

/** Who changes the address goes back to it: on the way to a request for medication, or in the account. */
export type EditContext = 'request' | 'profile';

type NewAddress = ReturnType<typeof addressToDeliveryAddress>;

function withDefault(customer: Customer, address: NewAddress): Customer {
  const saved = customer.deliveryAddresses ?? [];
  const former = saved.find(({addressType}) => addressType === CustomerAddressType.Default);
  const changed = {id: former?.id ?? '', customerId: customer.id, ...address};
  return {...customer, deliveryAddresses: [...saved.filter(other => other !== former), changed]};
}

/** Puts a new address in the default one's place and leads the patient on; in the account, to the given place. */
export function useChangeDefaultAddress(editContext: EditContext, nextInProfile: Place) {
  const {customers} = useStores();
  const {dispatchUsers, getCurrentStatus} = useUsers();
  const {navigate, isFocused} = useAppNavigation();

  /** `onChanged` runs before the patient is told. */
  return async (address: Address, onChanged?: () => void) => {
    const changed = addressToDeliveryAddress(address, CustomerAddressType.Default);
    try {
      await customers.updateCustomerDeliveryAddress(changed);
    } catch (error) {
      failAddressChange('Failed to change the default address', error);
      return;
    }
    dispatchUsers({type: UserActionTypes.SetCustomer, payload: customer => withDefault(customer, changed)});
    // The new address may have ended Auto Delivery.
    await getCurrentStatus();
    onChanged?.();
    showToast({type: 'success', text1: t('profile:profile.addresses.defaultAddressUpdatedToast')});
    if (!isFocused()) return;
    if (editContext === 'request') navigate('Medication', {screen: 'RequestDeliveryAddress'});
    else navigate(...nextInProfile);
  };
}
