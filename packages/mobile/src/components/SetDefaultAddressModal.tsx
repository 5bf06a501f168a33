import {useTranslation} from 'react-i18next';
import {useAddressChange} from '../state/addresses/addressChange';
import {type AddressModalProps, AddressSheet} from './AddressSheet';

export function SetDefaultAddressModal({addressId, ...sheet}: AddressModalProps) {
  const {t} = useTranslation('profile', {keyPrefix: 'profile.addresses.addressDetails'});
  const {change, setDefault, isChanging} = useAddressChange();
  return (
    <AddressSheet
      {...sheet}
      isBusy={isChanging}
      text={t('defaultDeliveryAddressModalBody')}
      confirmTitle={t('confirmSetDefault')}
      onConfirm={() => change(() => setDefault(addressId), 'Address set as default')}
    />
  );
}
