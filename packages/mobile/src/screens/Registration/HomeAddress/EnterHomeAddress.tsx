import type {AddressSuggestion} from '@kelvo/model';
import {useEffect, useState} from 'react';
import {Animated} from 'react-native';
import {Button} from '../../../components/Button';
import {Icon} from '../../../components/Icon';
import {SuggestedAddresses} from '../../../components/SuggestedAddresses';
import {TextInputAnimated} from '../../../components/TextInputAnimated';
import {t} from '../../../i18n/i18n';
import {mapAutocompleteAddressSubmission, replacingAddress} from '../../../state/addresses/addressMappers';
import {useAddressSearch} from '../../../state/addresses/useAddressSearch';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useOnboarding} from '../../../state/onboarding/OnboardingContext';
import {StepHeading, StepPage} from '../StepPage';
import {useRegistrationStep} from '../useRegistrationStep';
import {ConfirmHomeAddressModal} from './ConfirmHomeAddressModal';
import {useDeliveryCheck} from './useDeliveryCheck';

const Magnifier = () => <Icon name="magnify" size={20} />;

function useEnterHomeAddress() {
  const {onboardingState, postcodeChecker} = useOnboarding();
  const {isPrivate, save, isSaving} = useRegistrationStep('EnterHomeAddress');
  const {navigate} = useAppNavigation();
  const {address, addressSuggestions = [], fetchAddressSuggestions, fetchAddressDetails} = useAddressSearch();
  const {check, forget, sheet, close} = useDeliveryCheck();
  const [isLookingUp, setIsLookingUp] = useState(false);

  // What the patient types counts until an address is saved.
  const [typed, setTyped] = useState<string>();
  const searchText = typed ?? (onboardingState.addressPostcode || postcodeChecker.postcode || '');
  useEffect(() => {
    if (searchText) fetchAddressSuggestions(searchText);
  }, [searchText, fetchAddressSuggestions]);

  return {
    searchText,
    setSearchText: setTyped,
    addressSuggestions,
    isLookingUp,
    isSaving,
    async handleSuggestionPress({udprn, umprn}: AddressSuggestion) {
      setIsLookingUp(true);
      forget();
      const found = await fetchAddressDetails(udprn, umprn);
      if (found) await check(found);
      setIsLookingUp(false);
    },
    handleManualAddressPress: () =>
      isPrivate ? navigate('Private', {screen: 'EnterManualAddressPrivate'}) : navigate('EnterManualAddress'),
    sheet,
    async handleConfirm() {
      const isSaved = await save(replacingAddress(mapAutocompleteAddressSubmission(address)));
      if (isSaved && !isPrivate) setTyped(latest => (latest === typed ? undefined : latest));
      close();
    },
  };
}

/** The step at which the patient finds their home among the addresses that there are. */
export function EnterHomeAddress() {
  const {searchText, setSearchText, addressSuggestions, isLookingUp, isSaving, sheet, ...handle} =
    useEnterHomeAddress();
  const [label] = useState(() => new Animated.Value(0));
  return (
    <StepPage
      scrolls={false}
      footer={
        <Button.Secondary
          title={t('register:enterHomeAddress.enterManualAddress')}
          handlePress={handle.handleManualAddressPress}
          testID="enter-address-manually"
        />
      }
      isSaving={isSaving}
      testID="enter-home-address"
    >
      <SuggestedAddresses
        addresses={addressSuggestions}
        onPress={handle.handleSuggestionPress}
        loading={isLookingUp}
        heading={
          <StepHeading
            title={t('register:enterHomeAddress.title')}
            titleTestID="home-address-title"
            subtitle={t('register:enterHomeAddress.subtitle')}
          />
        }
      >
        <TextInputAnimated
          value={searchText}
          onChangeText={setSearchText}
          animatedIsFocused={label}
          Icon={Magnifier}
          label={t('register:enterHomeAddress.inputLabel')}
          subtitle={t('register:enterHomeAddress.inputPlaceholder')}
          returnKeyType="search"
          testID="search-address-field"
        />
      </SuggestedAddresses>
      {sheet && <ConfirmHomeAddressModal {...sheet} handleConfirm={handle.handleConfirm} />}
    </StepPage>
  );
}
