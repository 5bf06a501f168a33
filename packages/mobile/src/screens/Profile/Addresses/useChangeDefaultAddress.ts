import {type Address, addressToDeliveryAddress, type Customer, CustomerAddressType} from '@kelvo/model';
import {useStores} from '../../../api/StoresContext';
import {t} from '../../../i18n/i18n';
import {useAddressChange} from '../../../state/addresses/addressChange';
import {readAgain} from '../../../state/async/readAgain';
import type {Place} from '../../../state/navigation/navigation';
import {useUsers} from '../../../state/user/UserContext';

/** Who changes the address goes back to it: on the way to a request for medication, or in the account. */
export type EditContext = 'request' | 'profile';

type NewAddress = ReturnType<typeof addressToDeliveryAddress>;

function withDefault({id: customerId, deliveryAddresses}: Customer, address: NewAddress) {
  const saved = deliveryAddresses ?? [];
  const former = saved.find(({addressType}) => addressType === CustomerAddressType.Default);
  return [...saved.filter(other => other !== former), {id: former?.id ?? '', customerId, ...address}];
}

/** Puts a new address in the default one's place and leads the patient on; in the account, to the given place. */
export function useChangeDefaultAddress(editContext: EditContext, nextInProfile: Place) {
  const {customers} = useStores();
  const {changeCustomer, readCustomer} = useUsers();
  const {change} = useAddressChange();

  /** `onChanged` runs before the patient is told. */
  return (found: Address, onChanged?: () => void) => {
    const address = addressToDeliveryAddress(found, CustomerAddressType.Default);
    return change(
      async () => {
        await changeCustomer(
          () => customers.updateCustomerDeliveryAddress(address),
          (_answer, held) => ({deliveryAddresses: withDefault(held, address)}),
        );
        // The new address may have ended Auto Delivery.
        await readAgain(readCustomer());
        onChanged?.();
      },
      t('profile:profile.addresses.defaultAddressUpdatedToast'),
      editContext === 'request' ? ['Medication', {screen: 'RequestDeliveryAddress'}] : nextInProfile,
    );
  };
}
