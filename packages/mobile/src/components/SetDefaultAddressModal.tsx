import {useTranslation} from 'react-i18next';
import {useStores} from '../api/StoresContext';
import {failAddressChange, useAddressChange} from '../state/addresses/addressChange';
import {type AddressModalProps, AddressSheet} from './AddressSheet';

export function SetDefaultAddressModal({addressId, ...sheet}: AddressModalProps) {
  const {t} = useTranslation('profile', {keyPrefix: 'profile.addresses.addressDetails'});
  const {customers} = useStores();
  const showChange = useAddressChange();

  async function setDefault() {
    try {
      const deliveryAddresses = await customers.setDefaultAddress({addressId});
      showChange(customer => ({...customer, deliveryAddresses}), 'Address set as default');
    } catch (error) {
      failAddressChange('Failed to set the default address', error);
    }
  }

  return (
    <AddressSheet
      {...sheet}
      text={t('defaultDeliveryAddressModalBody')}
      confirmTitle={t('confirmSetDefault')}
      onConfirm={setDefault}
    />
  );
}
