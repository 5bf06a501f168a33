/*
 * Shows a sheet whose visibility and destination are both read from the checkout state. Staying
 * and leaving share one dispatch that closes the sheet; leaving then also navigates to the
 * destination that this render has read.
 */
import {StyleSheet} from 'react-native';
import {Bold} from '../../components/Bold';
import {Button} from '../../components/Button';
import {KelvoText} from '../../components/KelvoText';
import {Sheet} from '../../components/Sheet';
import {t} from '../../i18n/i18n';
import {useCheckoutCtx} from '../../state/checkoutV3/CheckoutV3Context';
import {CheckoutV3ReducerActionType, ExitCheckoutScreen} from '../../state/checkoutV3/checkoutV3Reducer';
import {useAppNavigation} from '../../state/navigation/navigation';
import {Sizing} from '../../theme/sizing';

const styles = StyleSheet.create({
  sheet: {padding: Sizing.MD, paddingTop: Sizing.LG, gap: Sizing.MD},
});

/** Asks before a checkout is left. */
export function ExitCheckoutModal() {
  const {checkoutState, dispatchCheckout} = useCheckoutCtx();
  const {isExitCheckoutModalVisible, leavingCheckoutScreen} = checkoutState;
  const {navigate} = useAppNavigation();

  // Sends OrderMain as the destination even when the sheet was opened on the way to MedicalInfo.
  const close = () =>
    dispatchCheckout({
      type: CheckoutV3ReducerActionType.setExitCheckoutModalVisibility,
      payload: {leavingCheckoutScreen: ExitCheckoutScreen.OrderMain},
    });

  function leave() {
    // Closing first doesn't lose the destination: leavingCheckoutScreen is a constant of this
    // render, which a dispatch can't change. With MedicalInfo, close sends OrderMain, yet the
    // second check below still matches and opens the profile's screen. A value that matches
    // neither check just closes the sheet.
    close();
    if (leavingCheckoutScreen === ExitCheckoutScreen.OrderMain) navigate('Main', {screen: 'OrdersMain'});
    if (leavingCheckoutScreen === ExitCheckoutScreen.MedicalInfo) navigate('Profile', {screen: 'MedicalInfo'});
  }

  return (
    <Sheet isVisible={isExitCheckoutModalVisible} onClose={close} style={styles.sheet} testID="exit-checkout-modal">
      <KelvoText role="heading" variation="H3">
        {t('checkout:exitCheckoutModal.title')}
      </KelvoText>
      <KelvoText variation="B1">
        {t('checkout:exitCheckoutModal.subtitle')}
        <Bold>{t('checkout:exitCheckoutModal.subtitle2')}</Bold>
      </KelvoText>
      <Button.Primary
        title={t('checkout:exitCheckoutModal.leaveCheckout')}
        handlePress={leave}
        testID="leave-checkout"
      />
      <Button.Secondary title={t('checkout:needHelpModal.closeButton')} handlePress={close} />
    </Sheet>
  );
}
