import {validateOrderCheckoutAddress} from '@kelvo/model';
import {useState} from 'react';
import {Animated} from 'react-native';
import {Button} from '../../../components/Button';
import {KelvoText} from '../../../components/KelvoText';
import {TextInputAnimated} from '../../../components/TextInputAnimated';
import {t} from '../../../i18n/i18n';
import {useTextField} from '../../../state/forms/useTextField';
import {useValidatedForm} from '../../../state/forms/useValidatedForm';
import {Colours} from '../../../theme/colours';
import {CheckoutStep} from '../CheckoutStep';
import {useSaveAddress} from './useSaveAddress';

const noAddress = {line1: '', line2: '', line3: '', postTown: '', postcode: ''};

/** In the order of the fields. */
const fields = [
  {name: 'line1', text: 'line1', isRequired: true},
  {name: 'line2', text: 'line2', isRequired: false},
  {name: 'line3', text: 'line3', isRequired: false},
  {name: 'postTown', text: 'city', isRequired: true},
  {name: 'postcode', text: 'postcode', isRequired: true},
] as const;

function useEnterManualAddress() {
  const form = useValidatedForm(validateOrderCheckoutAddress, {mode: 'all', defaultValues: noAddress});
  const {saveAddress, isSaving} = useSaveAddress();
  return {
    form,
    handleSaveAddress: () => saveAddress(form.getValues()),
    isDisabled: !form.isValid || isSaving,
    inProgress: isSaving,
  };
}

type AddressFieldProps = (typeof fields)[number] & {form: ReturnType<typeof useEnterManualAddress>['form']};

function AddressField({form, name, text, isRequired}: AddressFieldProps) {
  const [labelPlace] = useState(() => new Animated.Value(0));
  return (
    <TextInputAnimated
      {...useTextField(form, name)}
      animatedIsFocused={labelPlace}
      label={t(`order:checkout.deliveryAddress.manualAddress.${text}.label`)}
      error={
        isRequired && form.errors[name] ? t(`order:checkout.deliveryAddress.manualAddress.${text}.error`) : undefined
      }
      autoCapitalize={name === 'postcode' ? 'characters' : 'words'}
      returnKeyType={name === 'postcode' ? 'done' : 'next'}
    />
  );
}

/** Where the patient types an address that the search doesn't know. */
export function EnterManualAddressScreen() {
  const {form, handleSaveAddress, isDisabled, inProgress} = useEnterManualAddress();
  return (
    <CheckoutStep
      progress="30%"
      title={t('order:checkout.deliveryAddress.manualAddress.title')}
      footer={
        <Button.Primary
          title={t('order:checkout.deliveryAddress.manualAddress.confirmButtonTitle')}
          disabled={isDisabled}
          inProgress={inProgress}
          handlePress={handleSaveAddress}
          containerStyle={{backgroundColor: Colours.TEAL_900}}
          disabledStyle={{backgroundColor: Colours.TEAL_800_DISABLED, opacity: 0.25}}
        />
      }
    >
      <KelvoText variation="title2">{t('order:checkout.deliveryAddress.manualAddress.subtitle')}</KelvoText>
      {fields.map(field => (
        <AddressField key={field.name} form={form} {...field} />
      ))}
    </CheckoutStep>
  );
}
