import {t} from '../i18n/i18n';
import {useAddressChange} from '../state/addresses/addressChange';
import {useAppNavigation} from '../state/navigation/navigation';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {type AddressModalProps, AddressSheet} from './AddressSheet';

type DeleteAddressModalProps = AddressModalProps & {
  /** Of deliveries: the patient chooses another one first. */
  isDefaultAddress?: boolean;
};

export function DeleteAddressModal({addressId, isDefaultAddress, ...sheet}: DeleteAddressModalProps) {
  const {navigate} = useAppNavigation();
  const {change, remove, isChanging} = useAddressChange();

  function confirm() {
    if (!isDefaultAddress) return change(() => remove(addressId), 'Address deleted');
    sheet.onClose();
    navigate('Profile', {screen: 'UpdateDefaultAddress'});
  }

  return (
    <AddressSheet
      {...sheet}
      isBusy={isChanging}
      titleVariation="body1"
      text={t('profile:profile.addresses.addressDetails.deleteAddressModalBody')}
      bodyStyle={{marginBottom: Sizing.MD}}
      confirmTitle={t('profile:profile.addresses.addressDetails.confirmDelete')}
      confirmColour={Colours.ERROR_900}
      onConfirm={confirm}
    />
  );
}
