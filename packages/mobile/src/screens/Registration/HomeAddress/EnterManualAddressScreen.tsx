import {unlessBlank} from '@kelvo/utilities';
import {type ComponentProps, useState} from 'react';
import {Animated} from 'react-native';
import {TextInputAnimated} from '../../../components/TextInputAnimated';
import {t} from '../../../i18n/i18n';
import {replacingAddress} from '../../../state/addresses/addressMappers';
import {validateRegisterAddress} from '../../../state/forms/registrationForms';
import {useTextField} from '../../../state/forms/useTextField';
import {useValidatedForm} from '../../../state/forms/useValidatedForm';
import {StepButton} from '../StepButton';
import {StepPage} from '../StepPage';
import {useRegistrationStep} from '../useRegistrationStep';
import {ConfirmHomeAddressModal} from './ConfirmHomeAddressModal';
import {useDeliveryCheck} from './useDeliveryCheck';

const noAddress = {addressLine1: '', addressLine2: '', addressLine3: '', addressPostTown: '', addressPostcode: ''};

const useManualAddressForm = () => useValidatedForm(validateRegisterAddress, {mode: 'all', defaultValues: noAddress});
type ManualAddressForm = ReturnType<typeof useManualAddressForm>;

function useEnterManualAddress() {
  const {save, isSaving} = useRegistrationStep('EnterManualAddress');
  const {check, sheet, close} = useDeliveryCheck();
  const form = useManualAddressForm();
  return {
    form,
    isSaving,
    sheet,
    handleCheck() {
      const {addressLine1, addressLine2, addressLine3, addressPostTown, addressPostcode} = form.getValues();
      return check({
        line1: addressLine1,
        line2: addressLine2,
        line3: addressLine3,
        postTown: addressPostTown,
        postcode: addressPostcode,
      });
    },
    async handleConfirm() {
      await save(replacingAddress(form.getValues()));
      close();
    },
  };
}

interface AddressFieldProps extends Omit<ComponentProps<typeof TextInputAnimated>, 'animatedIsFocused' | 'form'> {
  form: ManualAddressForm;
  name: keyof typeof noAddress;
  next?: keyof typeof noAddress;
  isRequired?: boolean;
}

function AddressField({form, name, next, isRequired, ...props}: AddressFieldProps) {
  const [label] = useState(() => new Animated.Value(0));
  const field = useTextField(form, name);
  return (
    <TextInputAnimated
      {...field}
      onChangeText={text => field.onChangeText(unlessBlank(text))}
      animatedIsFocused={label}
      error={isRequired && form.errors[name] ? t('register:enterHomeAddress.manualAddress.error') : undefined}
      autoCapitalize="words"
      returnKeyType={next ? 'next' : 'done'}
      submitBehavior={next ? 'submit' : 'blurAndSubmit'}
      onSubmitEditing={() => next && form.setFocus(next)}
      {...props}
    />
  );
}

/** The step for a patient whose home the search doesn't find. */
export function EnterManualAddressScreen() {
  const {form, isSaving, sheet, handleCheck, handleConfirm} = useEnterManualAddress();
  return (
    <StepPage
      title={t('register:enterHomeAddress.manualAddress.title')}
      titleTestID="enter-manual-address-title"
      subtitle={t('register:enterHomeAddress.manualAddress.subtitle')}
      footer={
        <StepButton
          title={t('register:enterHomeAddress.manualAddress.confirm')}
          disabled={!form.isValid}
          handlePress={handleCheck}
          testID="confirm-manual-address-button"
        />
      }
      isSaving={isSaving}
    >
      <AddressField
        form={form}
        name="addressLine1"
        next="addressLine2"
        isRequired
        label={t('register:enterHomeAddress.manualAddress.line1')}
        autoComplete="address-line1"
        testID="manual-address-line1"
      />
      <AddressField
        form={form}
        name="addressLine2"
        next="addressLine3"
        label={t('register:enterHomeAddress.manualAddress.line2')}
        autoComplete="address-line2"
        testID="manual-address-line2"
      />
      <AddressField
        form={form}
        name="addressLine3"
        next="addressPostTown"
        label={t('register:enterHomeAddress.manualAddress.line3')}
        testID="manual-address-line3"
      />
      <AddressField
        form={form}
        name="addressPostTown"
        next="addressPostcode"
        isRequired
        label={t('register:enterHomeAddress.manualAddress.postTown')}
        textContentType="addressCity"
        testID="manual-address-postTown"
      />
      <AddressField
        form={form}
        name="addressPostcode"
        isRequired
        label={t('register:enterHomeAddress.manualAddress.postCode')}
        autoCapitalize="characters"
        autoComplete="postal-code"
        testID="manual-address-postCode"
      />
      {sheet && <ConfirmHomeAddressModal {...sheet} handleConfirm={handleConfirm} />}
    </StepPage>
  );
}
