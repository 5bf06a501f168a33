import {type AddressSuggestion, CustomerType} from '@kelvo/model';
import {useState} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import {Button} from '../../../components/Button';
import {ConfirmDeliveryAddressModal} from '../../../components/ConfirmDeliveryAddressModal';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {Page} from '../../../components/Page';
import {SuggestedAddresses} from '../../../components/SuggestedAddresses';
import {TextInputAnimated} from '../../../components/TextInputAnimated';
import {t} from '../../../i18n/i18n';
import {tellAddressFailure} from '../../../state/addresses/addressChange';
import {useAddressSearch} from '../../../state/addresses/useAddressSearch';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useUsers} from '../../../state/user/UserContext';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {type EditContext, useChangeDefaultAddress} from './useChangeDefaultAddress';

const styles = StyleSheet.create({
  body: {paddingBottom: 0},
  results: {flex: 1, marginHorizontal: -Sizing.MD, borderTopWidth: 0.5, borderTopColor: Colours.NAVY_100},
  bold: {fontWeight: 'bold'},
});

function useEnterDefaultDeliveryAddress(editContext: EditContext) {
  const {navigate, isFocused} = useAppNavigation();
  const {address, addressSuggestions = [], fetchAddressSuggestions, fetchAddressDetails} = useAddressSearch();
  const [searchText, setSearchText] = useState('');
  const [isLookingUp, setIsLookingUp] = useState(false);
  const [isSheetVisible, setIsSheetVisible] = useState(false);
  const closeSheet = () => setIsSheetVisible(false);
  const update = useChangeDefaultAddress(editContext, [
    'Profile',
    {screen: 'ConfirmAddressDetails', params: {shouldSetAsDefault: false}},
  ]);

  return {
    address,
    addressSuggestions,
    searchText,
    isLookingUp,
    isSheetVisible,
    closeSheet,
    handleSearch(text: string) {
      setSearchText(text);
      if (text) fetchAddressSuggestions(text);
    },
    async handleSuggestionPress({udprn, umprn}: AddressSuggestion) {
      setIsLookingUp(true);
      const found = await fetchAddressDetails(udprn, umprn);
      setIsLookingUp(false);
      if (!isFocused()) return;
      if (found) setIsSheetVisible(true);
      else tellAddressFailure();
    },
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

const Magnifier = () => <Icon name="magnify" color={Colours.NAVY_100} />;

/** Where the patient finds the address that shall take the default one's place. */
export function EditDefaultDeliveryAddress({route}: {route: {params: {editContext: EditContext}}}) {
  const {address, addressSuggestions, ...search} = useEnterDefaultDeliveryAddress(route.params.editContext);
  const {customer} = useUsers().userState;
  const [label] = useState(() => new Animated.Value(0));
  return (
    <Page
      scrolls={false}
      bodyStyle={styles.body}
      footer={
        <Button.Secondary
          title={t('profile:profile.addresses.editDefaultDeliveryAddress.addManualAddressButton')}
          handlePress={search.handleManualAddressPress}
          testID="add-manual-address-button"
        />
      }
      testID="enter-default-address"
    >
      <KelvoText role="heading" aria-level={2} variation="title2">
        {t('profile:profile.addresses.editDefaultDeliveryAddress.subtitle')}
      </KelvoText>
      <TextInputAnimated
        value={search.searchText}
        onChangeText={search.handleSearch}
        animatedIsFocused={label}
        Icon={Magnifier}
        label={t('profile:profile.addresses.editDefaultDeliveryAddress.input.label')}
        subtitle={t('profile:profile.addresses.editDefaultDeliveryAddress.input.subtitle')}
        returnKeyType="search"
        testID="enter-delivery-address-input"
      />
      <View style={styles.results}>
        {addressSuggestions.length > 0 && (
          <SuggestedAddresses
            addresses={addressSuggestions}
            onPress={search.handleSuggestionPress}
            loading={search.isLookingUp}
          />
        )}
      </View>
      {address && (
        <ConfirmDeliveryAddressModal
          isVisible={search.isSheetVisible}
          address={address}
          isGuest={customer?.customerType === CustomerType.GuestUser}
          AddressWarningMessage={<OrdersKeepTheirAddress />}
          handleClose={search.closeSheet}
          handleConfirm={search.handleConfirm}
        />
      )}
    </Page>
  );
}
