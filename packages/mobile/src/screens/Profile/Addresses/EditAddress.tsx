import type {CustomerDeliveryAddress} from '@kelvo/model';
import {useStores} from '../../../api/StoresContext';
import {t} from '../../../i18n/i18n';
import {useAddressChange} from '../../../state/addresses/addressChange';
import {replacingAddress} from '../../../state/addresses/addressMappers';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useUsers} from '../../../state/user/UserContext';
import {AddressForm, type TypedAddress, typedPart, useAddressForm} from './AddressForm';
import {useSavedAddress} from './useSavedAddress';

/** What the address search once filled in names the old door: it doesn't outlive another line, town or postcode. */
function edit(address: CustomerDeliveryAddress, changes: Partial<TypedAddress>): CustomerDeliveryAddress {
  const {nickname, ...door} = {...typedPart(address), ...changes};
  const isSameDoor = Object.entries(door).every(
    ([field, text]) => (address[field as keyof typeof door] ?? '') === (text ?? ''),
  );
  return {...address, ...(isSameDoor ? {} : replacingAddress(door)), ...door, nickname};
}

export function EditAddress({route}: {route: {params: {address: CustomerDeliveryAddress}}}) {
  const address = useSavedAddress(route.params.address);
  const {customers} = useStores();
  const {changeCustomer} = useUsers();
  const {navigate} = useAppNavigation();
  const {change} = useAddressChange();
  const form = useAddressForm(address);
  const {dirtyFields} = form.formState;

  /** Sends the whole address: what the patient has changed, over what the record holds by then. */
  const send = (changes: Partial<TypedAddress>) =>
    changeCustomer(
      async held => {
        const saved = held?.deliveryAddresses?.find(({id}) => id === address.id) ?? address;
        const edited = {...edit(saved, changes), customerId: held?.id ?? address.customerId};
        if (!(await customers.updateAddress(edited))) throw new Error('The pharmacy has no such address');
        return edited;
      },
      (edited, {deliveryAddresses}) => ({
        deliveryAddresses: deliveryAddresses?.map(saved => (saved.id === edited.id ? edited : saved)),
      }),
    );

  function save() {
    const typed = Object.entries(form.getValues()).filter(([field]) => field in dirtyFields);
    return change(() => send(Object.fromEntries(typed)), 'Address successfully updated');
  }

  return (
    <AddressForm
      form={form}
      fieldsTestID="edit-address"
      saveTitle={t('profile:profile.addresses.confirmAddress.saveChanges')}
      handleSave={save}
      handleCancel={() => navigate('Profile', {screen: 'AddressDetails', params: {address}})}
    />
  );
}
