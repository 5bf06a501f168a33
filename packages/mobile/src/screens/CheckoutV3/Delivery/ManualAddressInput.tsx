import type {Address} from '@kelvo/model';
import {unlessBlank} from '@kelvo/utilities';
import {postcode as postcodeValidator} from '@kelvo/validation';
import {createRef, useState} from 'react';
import {ScrollView, StyleSheet, type TextInput, View} from 'react-native';
import {Button} from '../../../components/Button';
import {ConfirmSlider} from '../../../components/ConfirmSlider';
import {KelvoText} from '../../../components/KelvoText';
import {KelvoTextInput} from '../../../components/KelvoTextInput';
import {useFieldAboveKeyboard} from '../../../components/useFieldAboveKeyboard';
import {t} from '../../../i18n/i18n';
import {useCheckoutCtx} from '../../../state/checkoutV3/CheckoutV3Context';
import {CheckoutV3ReducerActionType, type ManualAddress} from '../../../state/checkoutV3/checkoutV3Reducer';
import {useUsers} from '../../../state/user/UserContext';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';

const isPostcode = postcodeValidator();

const fields = [
  {name: 'line1', label: 'addressLine1', testID: 'address-line-1'},
  {name: 'line2', label: 'addressLine2', testID: 'address-line-2'},
  {name: 'line3', label: 'addressLine3', testID: undefined},
  {name: 'postTown', label: 'city', testID: 'address-post-town'},
  {name: 'postcode', label: 'postcode', testID: 'address-postcode'},
] as const;
type FieldName = (typeof fields)[number]['name'];

const LONGEST_POSTCODE = 8;

const styles = StyleSheet.create({
  form: {padding: Sizing.MD, gap: Sizing.MD},
  default: {gap: Sizing.SM},
  defaultBox: {borderColor: Colours.NAVY_100, backgroundColor: Colours.WHITE},
  disabled: {opacity: 0.25},
});

interface ManualAddressInputProps {
  /** What the search has found; without it the form starts empty. */
  selectedAddressSuggestion?: Address;
  searchAgain: () => void;
  closeModal: () => void;
}

export function ManualAddressInput({selectedAddressSuggestion, searchAgain, closeModal}: ManualAddressInputProps) {
  const {isGuest} = useUsers().userState;
  const {dispatchCheckout} = useCheckoutCtx();
  const aboveKeyboard = useFieldAboveKeyboard();
  const [inputs] = useState(() => fields.map(() => createRef<TextInput>()));
  const [address, setAddress] = useState<ManualAddress | undefined>(selectedAddressSuggestion);
  const [setDefaultAddress, setSetDefaultAddress] = useState(false);
  const [refusals, setRefusals] = useState(0);

  // What else the search has found names the door that it found, not the one that the patient now writes.
  const edit = (name: FieldName, text: string) =>
    setAddress(({line1 = '', line2, line3, postTown = '', postcode = ''} = {} as ManualAddress) => ({
      line1,
      line2,
      line3,
      postTown,
      postcode,
      [name]: unlessBlank(text),
    }));

  function save() {
    if (!address) return;
    const isRefused = isPostcode({value: address.postcode, options: {parse: true}}).errors.length > 0;
    setRefusals(isRefused ? refusals + 1 : 0);
    if (isRefused) return;
    const manualAddress = {...address, setDefaultAddress};
    dispatchCheckout({
      type: CheckoutV3ReducerActionType.setManualAddress,
      payload: {manualAddress, selectedAddress: manualAddress},
    });
    closeModal();
  }

  return (
    <ScrollView {...aboveKeyboard.scroll} contentContainerStyle={styles.form}>
      <KelvoText variation="T2">{t('checkout:delivery.addresses.addressDetails')}</KelvoText>
      {fields.map(({name, label, testID}, index) => {
        const isLast = index === fields.length - 1;
        return (
          <KelvoTextInput
            key={name}
            ref={inputs[index]}
            placeholder={t(`checkout:delivery.addresses.${label}`)}
            value={address?.[name] ?? ''}
            onChangeText={text => edit(name, text)}
            returnKeyType={isLast ? 'done' : 'next'}
            onSubmitEditing={() => inputs[index + 1]?.current?.focus()}
            {...(isLast && {
              maxLength: LONGEST_POSTCODE,
              autoCapitalize: 'characters',
              error: refusals > 0,
              refusals,
              errorMessage: t('checkout:delivery.addresses.postcodeError'),
            })}
            testID={testID}
          />
        );
      })}
      {!isGuest && (
        <View style={styles.default}>
          <ConfirmSlider
            Title={DefaultTitle}
            label={t('checkout:delivery.addresses.setAsDefaultAddress')}
            value={setDefaultAddress}
            onValueChange={setSetDefaultAddress}
            style={styles.defaultBox}
          />
          <KelvoText variation="ostrel-label">{t('checkout:delivery.addresses.manageDefaultAddress')}</KelvoText>
        </View>
      )}
      <Button.Primary
        title={t('checkout:delivery.addresses.useThisAddress')}
        handlePress={save}
        disabled={!(address?.line1 && address.postTown && address.postcode)}
        disabledStyle={styles.disabled}
        testID="use-this-address-button"
      />
      <Button.Secondary title={t('checkout:delivery.addresses.changeAddress')} handlePress={searchAgain} />
    </ScrollView>
  );
}

function DefaultTitle() {
  return <KelvoText variation="B2">{t('checkout:delivery.addresses.setAsDefaultAddress')}</KelvoText>;
}
