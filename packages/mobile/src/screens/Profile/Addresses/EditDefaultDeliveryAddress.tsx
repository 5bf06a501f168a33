import {type Address, CustomerType} from '@kelvo/model';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {AddressFinder} from '../../../components/AddressFinder';
import {Button} from '../../../components/Button';
import {ConfirmDeliveryAddressModal} from '../../../components/ConfirmDeliveryAddressModal';
import {KelvoText} from '../../../components/KelvoText';
import {Page} from '../../../components/Page';
import {t} from '../../../i18n/i18n';
import {tellAddressFailure} from '../../../state/addresses/addressChange';
import {useAddressFinder} from '../../../state/addresses/useAddressFinder';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useUsers} from '../../../state/user/UserContext';
import {type EditContext, useChangeDefaultAddress} from './useChangeDefaultAddress';

const styles = StyleSheet.create({
  bold: {fontWeight: 'bold'},
});

function useEnterDefaultDeliveryAddress(editContext: EditContext) {
  const {navigate} = useAppNavigation();
  const [address, setAddress] = useState<Address>();
  const [isSheetVisible, setIsSheetVisible] = useState(false);
  const closeSheet = () => setIsSheetVisible(false);
  const finder = useAddressFinder(found => {
    if (!found) return tellAddressFailure();
    setAddress(found);
    setIsSheetVisible(true);
  });
  const update = useChangeDefaultAddress(editContext, [
    'Profile',
    {screen: 'ConfirmAddressDetails', params: {shouldSetAsDefault: false}},
  ]);

  return {
    address,
    finder,
    isSheetVisible,
    closeSheet,
    handleManualAddressPress: () => navigate('Profile', {screen: 'EnterManualDefaultAddress', params: {editContext}}),
    handleConfirm: async () => address && update(address, closeSheet),
  };
}

const OrdersKeepTheirAddress = () => (
  <View>
    <KelvoText variation="body2">
      {t('profile:profile.addresses.editDefaultDeliveryAddress.editWarningMessageChangingYourAddress')}
    </KelvoText>
    <KelvoText variation="body2" style={styles.bold}>
      {t('profile:profile.addresses.editDefaultDeliveryAddress.editWarningMessageWillNotChange')}
    </KelvoText>
    <KelvoText variation="body2">
      {t('profile:profile.addresses.editDefaultDeliveryAddress.editWarningMessageInProgress')}
    </KelvoText>
  </View>
);

/** Where the patient finds the address that shall take the default one's place. */
export function EditDefaultDeliveryAddress({route}: {route: {params: {editContext: EditContext}}}) {
  const {address, finder, ...sheet} = useEnterDefaultDeliveryAddress(route.params.editContext);
  const {customer} = useUsers().userState;
  return (
    <Page
      scrolls={false}
      footer={
        <Button.Secondary
          title={t('profile:profile.addresses.editDefaultDeliveryAddress.addManualAddressButton')}
          handlePress={sheet.handleManualAddressPress}
          testID="add-manual-address-button"
        />
      }
      testID="enter-default-address"
    >
      <AddressFinder
        {...finder}
        label={t('profile:profile.addresses.editDefaultDeliveryAddress.input.label')}
        subtitle={t('profile:profile.addresses.editDefaultDeliveryAddress.input.subtitle')}
      >
        <KelvoText role="heading" aria-level={2} variation="title2">
          {t('profile:profile.addresses.editDefaultDeliveryAddress.subtitle')}
        </KelvoText>
      </AddressFinder>
      {address && (
        <ConfirmDeliveryAddressModal
          isVisible={sheet.isSheetVisible}
          address={address}
          isGuest={customer?.customerType === CustomerType.GuestUser}
          AddressWarningMessage={<OrdersKeepTheirAddress />}
          handleClose={sheet.closeSheet}
          handleConfirm={sheet.handleConfirm}
        />
      )}
    </Page>
  );
}
