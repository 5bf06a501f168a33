import {StyleSheet} from 'react-native';
import {Button} from '../../../components/Button';
import {ManualAddressFields} from '../../../components/ManualAddressFields';
import {t} from '../../../i18n/i18n';
import {useManualAddressForm} from '../../../state/addresses/useManualAddressForm';
import {Colours} from '../../../theme/colours';
import {CheckoutStep} from '../CheckoutStep';
import {useSaveAddress} from './useSaveAddress';

const styles = StyleSheet.create({
  button: {backgroundColor: Colours.TEAL_900},
  disabled: {backgroundColor: Colours.TEAL_800_DISABLED, opacity: 0.25},
});

/** Where the patient types an address that the search doesn't know. */
export function EnterManualAddressScreen() {
  const form = useManualAddressForm();
  const {saveAddress, isSaving} = useSaveAddress();
  return (
    <CheckoutStep
      progress="30%"
      title={t('order:checkout.deliveryAddress.title')}
      footer={
        <Button.Primary
          title={t('order:checkout.deliveryAddress.manualAddress.confirmButtonTitle')}
          disabled={!form.isValid || isSaving}
          inProgress={isSaving}
          handlePress={() => saveAddress(form.getValues())}
          containerStyle={styles.button}
          disabledStyle={styles.disabled}
        />
      }
    >
      <ManualAddressFields
        form={form}
        texts={{
          line1: {
            label: t('order:checkout.deliveryAddress.manualAddress.line1.label'),
            error: t('order:checkout.deliveryAddress.manualAddress.line1.error'),
          },
          line2: {label: t('order:checkout.deliveryAddress.manualAddress.line2.label')},
          line3: {label: t('order:checkout.deliveryAddress.manualAddress.line3.label')},
          postTown: {
            label: t('order:checkout.deliveryAddress.manualAddress.city.label'),
            error: t('order:checkout.deliveryAddress.manualAddress.city.error'),
          },
          postcode: {
            label: t('order:checkout.deliveryAddress.manualAddress.postcode.label'),
            error: t('order:checkout.deliveryAddress.manualAddress.postcode.error'),
          },
        }}
      />
    </CheckoutStep>
  );
}
