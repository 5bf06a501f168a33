import {StyleSheet} from 'react-native';
import {Button} from '../../../components/Button';
import {ManualAddressFields} from '../../../components/ManualAddressFields';
import {Page} from '../../../components/Page';
import {t} from '../../../i18n/i18n';
import {useManualAddressForm} from '../../../state/addresses/useManualAddressForm';
import {type EditContext, useChangeDefaultAddress} from './useChangeDefaultAddress';

const styles = StyleSheet.create({disabled: {opacity: 0.25}});

/** Where the patient types the new default address. */
export function EnterManualDefaultAddress({route}: {route: {params: {editContext: EditContext}}}) {
  const form = useManualAddressForm();
  const update = useChangeDefaultAddress(route.params.editContext, ['Profile', {screen: 'AddressBook'}]);
  const isRequired = t('profile:profile.addresses.manualAddress.error');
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
      <ManualAddressFields
        form={form}
        texts={{
          line1: {label: t('profile:profile.addresses.manualAddress.line1.label'), error: isRequired},
          line2: {label: t('profile:profile.addresses.manualAddress.line2.label')},
          line3: {label: t('profile:profile.addresses.manualAddress.line3.label')},
          postTown: {label: t('profile:profile.addresses.manualAddress.city.label'), error: isRequired},
          postcode: {label: t('profile:profile.addresses.manualAddress.postcode.label'), error: isRequired},
        }}
        testID="default-address"
      />
    </Page>
  );
}
