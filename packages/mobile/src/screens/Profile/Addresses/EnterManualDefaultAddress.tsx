import {validateOrderCheckoutAddress} from '@kelvo/model';
import {useState} from 'react';
import {Animated, StyleSheet} from 'react-native';
import {Button} from '../../../components/Button';
import {Page} from '../../../components/Page';
import {TextInputAnimated} from '../../../components/TextInputAnimated';
import {t} from '../../../i18n/i18n';
import {useTextField} from '../../../state/forms/useTextField';
import {useValidatedForm} from '../../../state/forms/useValidatedForm';
import {type EditContext, useChangeDefaultAddress} from './useChangeDefaultAddress';

const styles = StyleSheet.create({disabled: {opacity: 0.25}});

const noAddress = {line1: '', line2: '', line3: '', postTown: '', postcode: ''};

const useManualAddressForm = () =>
  useValidatedForm(validateOrderCheckoutAddress, {mode: 'all', defaultValues: noAddress});

interface AddressFieldProps {
  form: ReturnType<typeof useManualAddressForm>;
  name: keyof typeof noAddress;
  next?: keyof typeof noAddress;
  label: string;
}

function AddressField({form, name, next, label}: AddressFieldProps) {
  const [labelPlace] = useState(() => new Animated.Value(0));
  const isRequired = name !== 'line2' && name !== 'line3';
  return (
    <TextInputAnimated
      {...useTextField(form, name)}
      animatedIsFocused={labelPlace}
      label={label}
      error={isRequired && form.errors[name] ? t('profile:profile.addresses.manualAddress.error') : undefined}
      autoCapitalize={name === 'postcode' ? 'characters' : 'words'}
      returnKeyType={next ? 'next' : 'done'}
      submitBehavior={next ? 'submit' : 'blurAndSubmit'}
      onSubmitEditing={() => next && form.setFocus(next)}
      testID={`default-address-${name}`}
    />
  );
}

/** Where the patient types the new default address. */
export function EnterManualDefaultAddress({route}: {route: {params: {editContext: EditContext}}}) {
  const form = useManualAddressForm();
  const update = useChangeDefaultAddress(route.params.editContext, ['Profile', {screen: 'AddressBook'}]);
  return (
    <Page
      title={t('profile:profile.addresses.manualAddress.title')}
      footer={
        <Button.Primary
          title={t('profile:profile.addresses.manualAddress.confirmButtonTitle')}
          disabled={!form.isValid}
          disabledStyle={styles.disabled}
          handlePress={() => update(form.getValues())}
          testID="confirm-default-address-button"
        />
      }
      testID="enter-manual-default-address"
    >
      <AddressField
        form={form}
        name="line1"
        next="line2"
        label={t('profile:profile.addresses.manualAddress.line1.label')}
      />
      <AddressField
        form={form}
        name="line2"
        next="line3"
        label={t('profile:profile.addresses.manualAddress.line2.label')}
      />
      <AddressField
        form={form}
        name="line3"
        next="postTown"
        label={t('profile:profile.addresses.manualAddress.line3.label')}
      />
      <AddressField
        form={form}
        name="postTown"
        next="postcode"
        label={t('profile:profile.addresses.manualAddress.city.label')}
      />
      <AddressField form={form} name="postcode" label={t('profile:profile.addresses.manualAddress.postcode.label')} />
    </Page>
  );
}
