import {
  type CustomerDeliveryAddress,
  type SavedAddressFields,
  validateAddCustomerAdditionalDeliveryAddressModel,
} from '@kelvo/model';
import {unlessBlank} from '@kelvo/utilities';
import type {ComponentProps, ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {Button} from '../../../components/Button';
import {KelvoText} from '../../../components/KelvoText';
import {KelvoTextInput} from '../../../components/KelvoTextInput';
import {Page} from '../../../components/Page';
import {t} from '../../../i18n/i18n';
import {useTextField} from '../../../state/forms/useTextField';
import {useValidatedForm} from '../../../state/forms/useValidatedForm';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';

const typedFields = [
  'nickname',
  'addressLine1',
  'addressLine2',
  'addressLine3',
  'addressPostTown',
  'addressPostcode',
] as const;

/** What the patient can type of a saved address. */
export type TypedAddress = Pick<CustomerDeliveryAddress, (typeof typedFields)[number]>;

export const typedPart = (address: Partial<SavedAddressFields>) =>
  Object.fromEntries(typedFields.map(field => [field, address[field]])) as TypedAddress;

/** As long as the patient has typed nothing in a field, it follows the address. */
export const useAddressForm = (address: Partial<SavedAddressFields> = {}) =>
  useValidatedForm(validateAddCustomerAdditionalDeliveryAddressModel, {
    mode: 'onChange',
    values: typedPart(address),
    resetOptions: {keepDirtyValues: true},
  });

type Form = ReturnType<typeof useAddressForm>;

const styles = StyleSheet.create({
  section: {gap: Sizing.MD},
  ruled: {paddingBottom: Sizing.LG, borderBottomWidth: 1, borderBottomColor: Colours.NAVY_50},
  bold: {fontWeight: 'bold'},
});

type FieldProps = Pick<ComponentProps<typeof KelvoTextInput>, 'placeholder' | 'iconName' | 'testID'> & {
  form: Form;
  name: keyof TypedAddress;
  isRequired?: boolean;
};

function Field({form, name, isRequired, ...props}: FieldProps) {
  const {value, error, ...field} = useTextField(form, name);
  return (
    <KelvoTextInput
      {...field}
      value={value ?? ''}
      onChangeText={text => field.onChangeText(unlessBlank(text))}
      error={error !== undefined}
      errorMessage={isRequired ? t('profile:profile.addresses.manualAddress.error') : undefined}
      iconPosition="left"
      autoCapitalize={name === 'addressPostcode' ? 'characters' : 'words'}
      returnKeyType={name === 'addressPostcode' ? 'done' : 'next'}
      {...props}
    />
  );
}

const Heading = ({title, children}: {title: string; children?: ReactNode}) => (
  <KelvoText role="heading" aria-level={2} variation="title2">
    <KelvoText style={styles.bold}>{title}</KelvoText>
    {children}
  </KelvoText>
);

interface AddressFormProps {
  form: Form;
  /** What the tests know its fields by. */
  fieldsTestID: 'manual-address' | 'edit-address';
  saveTitle: string;
  handleSave(): Promise<void>;
  handleCancel(): void;
  children?: ReactNode;
}

/** An address of the address book as the patient types it. */
export const AddressForm = ({form, fieldsTestID, saveTitle, handleSave, handleCancel, children}: AddressFormProps) => (
  <Page
    footer={
      <>
        <Button.Primary
          title={saveTitle}
          handlePress={form.handleSubmit(handleSave)}
          testID="address-book-submit-button"
        />
        <Button.Secondary
          title={t('profile:profile.addresses.confirmAddress.cancelButtonTitle')}
          handlePress={handleCancel}
          testID="address-book-cancel-button"
        />
      </>
    }
  >
    <View style={[styles.section, styles.ruled]}>
      <Heading title={t('profile:profile.addresses.confirmAddress.nickname')}>
        {t('profile:profile.addresses.confirmAddress.optional')}
      </Heading>
      <Field
        form={form}
        name="nickname"
        placeholder={t('profile:profile.addresses.manualAddress.nickname.label')}
        iconName="map-marker"
        testID="nickname-address-entry"
      />
    </View>
    <View style={styles.section}>
      <Heading title={t('profile:profile.addresses.confirmAddress.details')} />
      <Field
        form={form}
        name="addressLine1"
        isRequired
        placeholder={t('profile:profile.addresses.manualAddress.line1.label')}
        testID={`${fieldsTestID}-line1`}
      />
      <Field
        form={form}
        name="addressLine2"
        placeholder={t('profile:profile.addresses.manualAddress.line2.label')}
        testID={`${fieldsTestID}-line2`}
      />
      <Field
        form={form}
        name="addressLine3"
        placeholder={t('profile:profile.addresses.manualAddress.line3.label')}
        testID={`${fieldsTestID}-line3`}
      />
      <Field
        form={form}
        name="addressPostTown"
        isRequired
        placeholder={t('profile:profile.addresses.manualAddress.city.label')}
        testID={`${fieldsTestID}-postTown`}
      />
      <Field
        form={form}
        name="addressPostcode"
        isRequired
        placeholder={t('profile:profile.addresses.manualAddress.postcode.label')}
        testID={`${fieldsTestID}-postCode`}
      />
      {children}
    </View>
  </Page>
);
