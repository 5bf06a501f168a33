import {useTranslation} from 'react-i18next';
import {useStores} from '../api/StoresContext';
import {failAddressChange, useAddressChange} from '../state/addresses/addressChange';
import {useAppNavigation} from '../state/navigation/navigation';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {type AddressModalProps, AddressSheet} from './AddressSheet';

type DeleteAddressModalProps = AddressModalProps & {
  /** Of deliveries: the patient chooses another one first. */
  isDefaultAddress?: boolean;
};

export function DeleteAddressModal({addressId, isDefaultAddress, ...sheet}: DeleteAddressModalProps) {
  const {t} = useTranslation('profile', {keyPrefix: 'profile.addresses.addressDetails'});
  const {customers} = useStores();
  const {navigate} = useAppNavigation();
  const showChange = useAddressChange();

  async function remove() {
    if (isDefaultAddress) {
      sheet.onClose();
      navigate('Profile', {screen: 'UpdateDefaultAddress'});
      return;
    }
    try {
      await customers.deleteAddress(addressId);
      showChange(
        customer => ({...customer, deliveryAddresses: customer.deliveryAddresses?.filter(({id}) => id !== addressId)}),
        'Address deleted',
      );
    } catch (error) {
      failAddressChange('Failed to delete an address', error);
    }
  }

  return (
    <AddressSheet
      {...sheet}
      titleVariation="body1"
      text={t('deleteAddressModalBody')}
      bodyStyle={{marginBottom: Sizing.MD}}
      confirmTitle={t('confirmDelete')}
      confirmColour={Colours.ERROR_900}
      onConfirm={remove}
    />
  );
}
