import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {logFailure} from '../../../api/logFailure';
import {useStores} from '../../../api/StoresContext';
import SvgExpressCheckout from '../../../assets/illustrations/SvgExpressCheckout';
import {AutoDeliveryExplanation} from '../../../components/AutoDeliveryExplanation';
import {Button} from '../../../components/Button';
import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {useCheckout} from '../../../state/olderCheckout/CheckoutContext';
import {tellCheckoutFailure} from '../../../state/olderCheckout/useStepSave';
import {useUsers} from '../../../state/user/UserContext';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {CheckoutStep} from '../CheckoutStep';
import {stepAfterDelivery} from './stepAfterDelivery';

const styles = StyleSheet.create({
  picture: {alignSelf: 'center'},
  title: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Sizing.SM},
  pill: {paddingHorizontal: Sizing.SM, borderRadius: Sizing.XS, backgroundColor: Colours.TEAL_800},
});

function useAutoDeliveryOffer() {
  const {customers} = useStores();
  const {changeCustomer} = useUsers();
  const {checkoutDetails} = useCheckout().checkoutState;
  const {navigate, isFocused} = useAppNavigation();
  const [isActivating, setIsActivating] = useState(false);

  const goOn = () => navigate('Checkout', {screen: stepAfterDelivery(checkoutDetails)});

  return {
    isActivating,
    skip: goOn,
    async handleActivateAutoDeliveryButtonPress() {
      setIsActivating(true);
      try {
        await changeCustomer(
          () => customers.updateExpressCheckout({hasAutoOrderingStatus: true}),
          () => ({autoOrderingStatus: true}),
        );
        if (isFocused()) goOn();
      } catch (error) {
        logFailure('Failed to activate Auto Delivery', error);
        tellCheckoutFailure();
      } finally {
        setIsActivating(false);
      }
    },
  };
}

/** Offers that the pharmacy completes the patient's future orders by itself. */
export function ExpressCheckoutScreen() {
  const {isActivating, skip, handleActivateAutoDeliveryButtonPress} = useAutoDeliveryOffer();
  return (
    <CheckoutStep
      progress="50%"
      footer={
        <>
          <Button.Primary
            title={t('order:checkout.orderSummary.confirmPostal.expressCheckout.activateAutoDeliveryButtonText')}
            disabled={isActivating}
            inProgress={isActivating}
            handlePress={handleActivateAutoDeliveryButtonPress}
            testID="activate-auto-delivery-button"
          />
          <Button.Secondary
            title={t('order:checkout.orderSummary.confirmPostal.expressCheckout.skipButtonText')}
            disabled={isActivating}
            handlePress={skip}
            testID="skip-for-now-button"
          />
        </>
      }
    >
      <SvgExpressCheckout size={184} style={styles.picture} />
      <View style={styles.title}>
        <KelvoText role="heading" variation="header1" testID="auto-delivery-title">
          {t('order:checkout.orderSummary.confirmPostal.expressCheckout.title')}
        </KelvoText>
        <View style={styles.pill}>
          <KelvoText variation="header2" color={Colours.WHITE}>
            {t('order:checkout.orderSummary.confirmPostal.expressCheckout.new')}
          </KelvoText>
        </View>
      </View>
      <AutoDeliveryExplanation />
    </CheckoutStep>
  );
}
