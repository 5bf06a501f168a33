import {getExemptionStatusPharmacyDescription} from '@kelvo/model';
import {StyleSheet, View} from 'react-native';
import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';
import {useCheckoutCtx} from '../../../state/checkoutV3/CheckoutV3Context';
import {CheckoutV3ReducerActionType, ExitCheckoutScreen} from '../../../state/checkoutV3/checkoutV3Reducer';
import {useCustomer} from '../../../state/queries/useCustomer';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {EditTextButton} from '../EditTextButton';

const styles = StyleSheet.create({
  block: {paddingBottom: Sizing.MD, borderBottomWidth: 1, borderBottomColor: Colours.NAVY_50},
  heading: {flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between'},
});

/** Whether the patient pays for NHS prescriptions, which they must have seen before they order. */
export function ExemptionStatus() {
  const {dispatchCheckout} = useCheckoutCtx();
  const customer = useCustomer().data;
  if (!customer) return null;
  const exemption = getExemptionStatusPharmacyDescription().find(({value}) => value === customer.exemptionCode);
  const title = t('checkout:reviewOrder.exemptions.title');

  // It is changed in the account, outside the checkout.
  const edit = () =>
    dispatchCheckout({
      type: CheckoutV3ReducerActionType.setExitCheckoutModalVisibility,
      payload: {leavingCheckoutScreen: ExitCheckoutScreen.MedicalInfo},
    });

  return (
    <View style={styles.block}>
      <View style={styles.heading}>
        <KelvoText variation="T2">{title}</KelvoText>
        {exemption && <EditTextButton label={title} onEditButtonPress={edit} />}
      </View>
      <KelvoText variation="B2">
        {t(`checkout:reviewOrder.exemptions.${exemption ? 'exemption' : 'noExemption'}`)}
      </KelvoText>
      <KelvoText variation="B2" color={exemption && Colours.NAVY_700}>
        {exemption ? exemption.display : t('checkout:reviewOrder.exemptions.payForOwnPrescriptions')}
      </KelvoText>
    </View>
  );
}
