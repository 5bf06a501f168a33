import type {CustomerDeliveryAddress} from '@kelvo/model';
import {useStores} from '../../../api/StoresContext';
import {t} from '../../../i18n/i18n';
import {failAddressChange, useAddressChange} from '../../../state/addresses/addressChange';
import {replacingAddress} from '../../../state/addresses/addressMappers';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useUsers} from '../../../state/user/UserContext';
import {AddressForm, type TypedAddress, useAddressForm} from './AddressForm';

/** What the address search once filled in names the old door: it doesn't outlive another line, town or postcode. */
function change(address: CustomerDeliveryAddress, {nickname, ...door}: TypedAddress): CustomerDeliveryAddress {
  const isSameDoor = Object.entries(door).every(
    ([field, text]) => (address[field as keyof typeof door] ?? '') === (text ?? ''),
  );
  return {...address, ...(isSameDoor ? {} : replacingAddress(door)), ...door, nickname};
}

export function EditAddress({route}: {route: {params: {address: CustomerDeliveryAddress}}}) {
  const {address} = route.params;
  const {customers} = useStores();
  const {customer} = useUsers().userState;
  const {navigate} = useAppNavigation();
  const showChange = useAddressChange();
  const form = useAddressForm(address);

  async function save() {
    if (!customer) return;
    const changed = {...change(address, form.getValues()), customerId: customer.id};
    try {
      if (!(await customers.updateAddress(changed))) throw new Error('The pharmacy has no such address');
      showChange(
        held => ({
          ...held,
          deliveryAddresses: held.deliveryAddresses?.map(saved => (saved.id === address.id ? changed : saved)),
        }),
        'Address successfully updated',
      );
    } catch (error) {
      failAddressChange('Failed to change an address', error);
    }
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
