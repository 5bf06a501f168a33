import {useRef, useState} from 'react';
import {useTranslation} from 'react-i18next';
import {StyleSheet, View} from 'react-native';
import {logFailure} from '../api/logFailure';
import {useStores} from '../api/StoresContext';
import SvgExpressCheckout from '../assets/illustrations/SvgExpressCheckout';
import {useUsers} from '../state/user/UserContext';
import {UserActionTypes} from '../state/user/userReducer';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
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
  const {t} = useTranslation('order', {keyPrefix: 'checkout.orderSummary.confirmPostal.expressCheckout'});
  return (
    <KelvoText variation="body2">
      {t('toggleTextOne')}
      <Bold>{t('toggleTextTwo')}</Bold>
      {t('toggleTextThree')}
    </KelvoText>
  );
}

/** Switches Auto Delivery on and off: the pharmacy then completes the checkouts of a patient's orders by itself. */
export function ExpressCheckoutContainer({autoOrderingStatus = false}: {autoOrderingStatus?: boolean}) {
  const {t} = useTranslation('order', {keyPrefix: 'checkout.orderSummary.confirmPostal.expressCheckout'});
  const {customers} = useStores();
  const {userState, dispatchUsers} = useUsers();
  const {customer} = userState;
  // What the patient has chosen, until the pharmacy has answered.
  const [choice, setChoice] = useState<boolean>();
  const changes = useRef({sent: 0, accepted: 0});
  const isOn = choice ?? (customer ? Boolean(customer.autoOrderingStatus) : autoOrderingStatus);

  async function change(hasAutoOrderingStatus: boolean) {
    const thisChange = ++changes.current.sent;
    setChoice(hasAutoOrderingStatus);
    try {
      await customers.updateExpressCheckout({hasAutoOrderingStatus});
      // The answer to an earlier change may arrive last.
      if (thisChange > changes.current.accepted) {
        changes.current.accepted = thisChange;
        dispatchUsers({
          type: UserActionTypes.SetCustomer,
          payload: held => ({...held, autoOrderingStatus: hasAutoOrderingStatus}),
        });
      }
    } catch (error) {
      logFailure('Failed to change Auto Delivery', error);
    }
    if (thisChange === changes.current.sent) setChoice(undefined);
  }

  return (
    <View style={styles.card} testID="express-checkout-banner">
      <View style={styles.row}>
        <SvgExpressCheckout />
        <View style={styles.texts}>
          <AutoDeliveryTitle />
          <KelvoText variation="body2">{t('bodyText1')}</KelvoText>
          <KelvoText variation="body2">
            {t('bodyText2')}
            <Bold>{t('bodyTextBold1')}</Bold>
            {t('bodyText3')}
            <Bold>{t('bodyTextBold2')}</Bold>
            {t('bodyText4')}
          </KelvoText>
        </View>
      </View>
      <ConfirmSlider
        Title={Consent}
        label={`${t('toggleTextOne')}${t('toggleTextTwo')}${t('toggleTextThree')}`}
        value={isOn}
        onValueChange={change}
        style={styles.consent}
        enabledBackgroundStyle={styles.consentOn}
        contentContainerStyle={styles.consentRow}
        testID="express-checkout-switch"
      />
    </View>
  );
}
