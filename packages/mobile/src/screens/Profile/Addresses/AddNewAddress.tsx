import {Button} from '../../../components/Button';
import {KelvoText} from '../../../components/KelvoText';
import {KelvoTextInput} from '../../../components/KelvoTextInput';
import {Page} from '../../../components/Page';
import {SuggestedAddresses} from '../../../components/SuggestedAddresses';
import {t} from '../../../i18n/i18n';
import {tellAddressFailure} from '../../../state/addresses/addressChange';
import {
  mapAutocompleteAddressSubmission,
  type RegistrationAddressFields,
} from '../../../state/addresses/addressMappers';
import {useAddressFinder} from '../../../state/addresses/useAddressFinder';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useFormerDefault} from './useFormerDefault';

function useAddNewAddress(isReplacingDefault: boolean) {
  const {navigate} = useAppNavigation();
  useFormerDefault(isReplacingDefault);

  const confirm = (address?: RegistrationAddressFields) =>
    navigate('Profile', {
      screen: 'ConfirmAddressDetails',
      params: {address, shouldSetAsDefault: false, isReplacingDefault},
    });

  const finder = useAddressFinder(found => {
    // The patient can still type it.
    if (!found) tellAddressFailure();
    confirm(mapAutocompleteAddressSubmission(found));
  });
  return {...finder, handleEnterAddressManually: () => confirm()};
}

/** Where the patient finds an address for the address book, or chooses to type one. */
export function AddNewAddress({route}: {route: {params: {isReplacingDefault: boolean}}}) {
  const {searchText, addressSuggestions, isLookingUp, ...handle} = useAddNewAddress(
    Boolean(route.params.isReplacingDefault),
  );
  return (
    <Page
      scrolls={false}
      footer={
        <Button.Secondary
          title={t('profile:profile.addresses.addNewAddress.buttonText')}
          handlePress={handle.handleEnterAddressManually}
          testID="enter-address-manually"
        />
      }
      testID="add-new-address"
    >
      <SuggestedAddresses
        isStreetApart
        addresses={addressSuggestions}
        onPress={handle.handleSuggestionPress}
        loading={isLookingUp}
        heading={
          <KelvoText role="heading" aria-level={2} variation="title2">
            {t('profile:profile.addresses.addNewAddress.title')}
          </KelvoText>
        }
      >
        <KelvoTextInput
          value={searchText ?? ''}
          onChangeText={handle.handleSearch}
          placeholder={t('profile:profile.addresses.addNewAddress.inputLabel')}
          helperText={t('profile:profile.addresses.addNewAddress.inputHelperText')}
          iconName="magnify"
          iconPosition="left"
          error={searchText?.trim() === ''}
          returnKeyType="search"
          testID="search-address-field"
        />
      </SuggestedAddresses>
    </Page>
  );
}
