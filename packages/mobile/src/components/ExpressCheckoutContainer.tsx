import {useMutation} from '@tanstack/react-query';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {logFailure} from '../api/logFailure';
import {useStores} from '../api/StoresContext';
import SvgExpressCheckout from '../assets/illustrations/SvgExpressCheckout';
import {t} from '../i18n/i18n';
import {useUsers} from '../state/user/UserContext';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {AutoDeliveryExplanation} from './AutoDeliveryExplanation';
import {AutoDeliveryTitle} from './AutoDeliveryTitle';
import {Bold} from './Bold';
import {ConfirmSlider} from './ConfirmSlider';
import {KelvoText} from './KelvoText';

const styles = StyleSheet.create({
  card: {padding: Sizing.MD, gap: Sizing.MD, backgroundColor: Colours.BACKGROUND.LIGHT_BLUE, borderRadius: Sizing.XS},
  row: {flexDirection: 'row', gap: Sizing.MD},
  texts: {flex: 1, gap: Sizing.SM},
  consent: {
    borderTopWidth: Sizing.XXXS,
    borderTopColor: Colours.NAVY_100,
    borderRadius: 0,
    backgroundColor: 'transparent',
  },
  consentOn: {backgroundColor: 'transparent'},
  consentRow: {marginHorizontal: 0, marginBottom: 0},
});

function Consent() {
  return (
    <KelvoText variation="body2">
      {t('order:checkout.orderSummary.confirmPostal.expressCheckout.toggleTextOne')}
      <Bold>{t('order:checkout.orderSummary.confirmPostal.expressCheckout.toggleTextTwo')}</Bold>
      {t('order:checkout.orderSummary.confirmPostal.expressCheckout.toggleTextThree')}
    </KelvoText>
  );
}

/** Switches Auto Delivery on and off: the pharmacy then completes the checkouts of a patient's orders by itself. */
export function ExpressCheckoutContainer({autoOrderingStatus}: {autoOrderingStatus?: boolean}) {
  const {customers} = useStores();
  const {userState, changeCustomer} = useUsers();
  const {customer} = userState;
  // What the patient has chosen, until the pharmacy has answered.
  const [choice, setChoice] = useState<boolean>();

  const {mutate} = useMutation({
    // Of two changes the later one holds.
    scope: {id: 'auto-delivery'},
    mutationFn: (autoOrderingStatus: boolean) =>
      changeCustomer(
        () => customers.updateExpressCheckout({hasAutoOrderingStatus: autoOrderingStatus}),
        () => ({autoOrderingStatus}),
      ),
    onError: error => logFailure('Failed to change Auto Delivery', error),
  });

  function change(isOn: boolean) {
    setChoice(isOn);
    mutate(isOn, {onSettled: () => setChoice(undefined)});
  }

  return (
    <View style={styles.card} testID="express-checkout-banner">
      <View style={styles.row}>
        <SvgExpressCheckout />
        <View style={styles.texts}>
          <AutoDeliveryTitle />
          <AutoDeliveryExplanation />
        </View>
      </View>
      <ConfirmSlider
        Title={Consent}
        label={[
          t('order:checkout.orderSummary.confirmPostal.expressCheckout.toggleTextOne'),
          t('order:checkout.orderSummary.confirmPostal.expressCheckout.toggleTextTwo'),
          t('order:checkout.orderSummary.confirmPostal.expressCheckout.toggleTextThree'),
        ].join('')}
        value={choice ?? Boolean(customer ? customer.autoOrderingStatus : autoOrderingStatus)}
        onValueChange={change}
        style={styles.consent}
        enabledBackgroundStyle={styles.consentOn}
        contentContainerStyle={styles.consentRow}
        testID="express-checkout-switch"
      />
    </View>
  );
}
