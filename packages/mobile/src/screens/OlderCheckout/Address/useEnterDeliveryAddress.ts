import {FeatureFlags} from '@kelvo/feature-flags';
import {
  type Address,
  CustomerAddressType,
  type CustomerDeliveryAddress,
  customerDeliveryAddressToAddress,
} from '@kelvo/model';
import {useFocusEffect} from '@react-navigation/native';
import {useCallback, useState} from 'react';
import {useFeatureFlags} from '../../../api/FeatureFlagContext';
import {useAddressFinder} from '../../../state/addresses/useAddressFinder';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useCheckout} from '../../../state/olderCheckout/CheckoutContext';
import {tellCheckoutFailure} from '../../../state/olderCheckout/useStepSave';
import {useUsers} from '../../../state/user/UserContext';
import {type AddressSource, type ExistingAddress, listExistingAddresses} from './existingAddresses';
import {listSavedAddresses} from './savedAddresses';
import {useSaveAddress} from './useSaveAddress';

export function useEnterDeliveryAddress() {
  const {activeFlags} = useFeatureFlags();
  /** The patient chooses among their own addresses, not among those that the record suggests. */
  const isSavedAddressMode = Boolean(activeFlags[FeatureFlags.DefaultAddressSelectionUi]);
  const hasAddressBook = isSavedAddressMode && Boolean(activeFlags[FeatureFlags.SelfServeDeliveryAddresses]);
  const {checkoutDetails} = useCheckout().checkoutState;
  const {getCurrentStatus} = useUsers();
  const {navigate} = useAppNavigation();
  const {saveAddress, isSaving} = useSaveAddress();

  const [chosenSource, setChosenSource] = useState<AddressSource>();
  const [chosenSaved, setChosenSaved] = useState<CustomerDeliveryAddress>();
  const [hideSuggestedAddressResults, setHideSuggestedAddressResults] = useState(false);
  const existingAddresses =
    checkoutDetails && !isSavedAddressMode ? listExistingAddresses(checkoutDetails, chosenSource) : [];
  const customerDeliveryAddresses = isSavedAddressMode
    ? listSavedAddresses(checkoutDetails?.meta.deliveryAddresses ?? [], hasAddressBook, chosenSaved)
    : [];

  /** Stays while the sheet goes down. */
  const [addressToConfirm, setAddressToConfirm] = useState<Address>();
  const [isSheetShown, setIsSheetShown] = useState(false);
  function askToConfirm(address: Address) {
    setAddressToConfirm(address);
    setIsSheetShown(true);
  }
  // However the patient is led to another step, the sheet isn't open when they return.
  useFocusEffect(useCallback(() => () => setIsSheetShown(false), []));

  const finder = useAddressFinder(found => (found ? askToConfirm(found) : tellCheckoutFailure()));

  /** What wasn't accepted stays chosen. */
  async function save(address: Address, setDefaultAddress: boolean) {
    if (!(await saveAddress({...address, setDefaultAddress}))) return;
    setChosenSource(undefined);
    setChosenSaved(undefined);
    setHideSuggestedAddressResults(false);
  }

  return {
    existingAddresses,
    customerDeliveryAddresses,
    isSavedAddressMode,
    hasAddressBook,
    hideSuggestedAddressResults,
    finder,
    addressToConfirm,
    isSheetShown,
    inProgress: isSaving,
    handleSuggestedAddressPress: ({source}: ExistingAddress) => setChosenSource(source),
    handleCustomerDeliveryAddressPress: setChosenSaved,
    async handleConfirmSuggestedDeliveryAddress() {
      const existing = existingAddresses.find(({selected}) => selected);
      if (existing) return save(existing.address, false);
      const saved = customerDeliveryAddresses.find(({selected}) => selected);
      if (!saved) return;
      const address = customerDeliveryAddressToAddress(saved);
      if (saved.addressType === CustomerAddressType.Default) return save(address, true);
      askToConfirm(address);
    },
    async handleConfirm(isDefault: boolean) {
      if (!addressToConfirm) return;
      await save(addressToConfirm, isDefault);
      // The address book has changed with it, and Auto Delivery may have.
      if (isDefault) void getCurrentStatus();
    },
    handleClose: () => setIsSheetShown(false),
    onUseDifferentAddressPress: () => setHideSuggestedAddressResults(true),
    handleManualAddressPress: () => navigate('Checkout', {screen: 'EnterManualAddress'}),
  };
}
