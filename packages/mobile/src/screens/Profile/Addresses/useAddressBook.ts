import {CustomerAddressType, type CustomerDeliveryAddress, getCustomerDeliveryAddress} from '@kelvo/model';
import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useEffect} from 'react';
import {useHasAutoDeliveryEnded} from '../../../state/addresses/useHasAutoDeliveryEnded';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useProfile} from '../../../state/profile/ProfileContext';
import {ProfileReducerActionType} from '../../../state/profile/profileReducer';
import {useUsers} from '../../../state/user/UserContext';
import {isInBook} from './isInBook';
import {useIsAutoDeliveryOffered} from './useIsAutoDeliveryOffered';

/** The default address first. */
function listAddresses(saved: CustomerDeliveryAddress[]): CustomerDeliveryAddress[] {
  const isDefault = ({addressType}: CustomerDeliveryAddress) => addressType === CustomerAddressType.Default;
  const others = saved.filter(address => isInBook(address) && !isDefault(address));
  return [...saved.filter(isDefault).reverse(), ...others];
}

export function useAddressBook() {
  const {userState, getCurrentStatus} = useUsers();
  const {profileState, dispatchProfile} = useProfile();
  const {navigate} = useAppNavigation();
  const {customer} = userState;
  const saved = customer?.deliveryAddresses;
  const defaultDeliveryAddress = getCustomerDeliveryAddress(customer ?? {}, CustomerAddressType.Default);

  useFocusEffect(useCallback(() => void getCurrentStatus(), [getCurrentStatus]));

  useEffect(() => {
    if (saved) dispatchProfile({type: ProfileReducerActionType.setSavedAddresses, payload: listAddresses(saved)});
  }, [saved, dispatchProfile]);

  return {
    customer,
    deliveryAddresses: profileState.savedAddresses ?? [],
    isLoading: Boolean(saved && !profileState.savedAddresses),
    homeAddress: getCustomerDeliveryAddress(customer ?? {}, CustomerAddressType.Home),
    defaultDeliveryAddress,
    showExpressCheckoutBanner: useIsAutoDeliveryOffered(defaultDeliveryAddress),
    showAutoDeliveryInactiveBanner: useHasAutoDeliveryEnded(),
    handleEditButtonPress: () =>
      navigate('Profile', {screen: 'EditDefaultDeliveryAddress', params: {editContext: 'profile'}}),
    handleAddRegisteredAddressPress: (address: CustomerDeliveryAddress) =>
      navigate('Profile', {screen: 'ConfirmAddressDetails', params: {address, shouldSetAsDefault: true}}),
    handleAddAddressPress: () => navigate('Profile', {screen: 'AddNewAddress', params: {isReplacingDefault: false}}),
  };
}
