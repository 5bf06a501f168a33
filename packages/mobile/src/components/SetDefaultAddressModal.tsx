import {t} from '../i18n/i18n';
import {useAddressChange} from '../state/addresses/addressChange';
import {type AddressModalProps, AddressSheet} from './AddressSheet';

export function SetDefaultAddressModal({addressId, ...sheet}: AddressModalProps) {
  const {change, setDefault, isChanging} = useAddressChange();
  return (
    <AddressSheet
      {...sheet}
      isBusy={isChanging}
      text={t('profile:profile.addresses.addressDetails.defaultDeliveryAddressModalBody')}
      confirmTitle={t('profile:profile.addresses.addressDetails.confirmSetDefault')}
      onConfirm={() => change(() => setDefault(addressId), 'Address set as default')}
    />
  );
}
