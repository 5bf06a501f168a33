/*
 * Tells the patient that the chosen timeslot has run out and leads them back to the Delivery step.
 * The parent decides through isOpen when the sheet shows. Its button drops the old choice, toggles
 * the modal's flag, moves the step back, has the delivery options fetched anew and then navigates.
 */
import {useQueryClient} from '@tanstack/react-query';
import {StyleSheet, View} from 'react-native';
import {Button} from '../../components/Button';
import {Icon} from '../../components/Icon';
import {KelvoText} from '../../components/KelvoText';
import {Sheet} from '../../components/Sheet';
import {t} from '../../i18n/i18n';
import {useCheckoutCtx} from '../../state/checkoutV3/CheckoutV3Context';
import {CheckoutV3ReducerActionType, CheckoutV3Step} from '../../state/checkoutV3/checkoutV3Reducer';
import {useAppNavigation} from '../../state/navigation/navigation';
import {ServerStateQueryKeys} from '../../state/queries/serverState';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';

/** Only its button closes it: without another timeslot there is no way on. */
export function ExpiredTimeslotModal({isOpen}: {isOpen: boolean}) {
  const {dispatchCheckout} = useCheckoutCtx();
  const {navigate} = useAppNavigation();
  const queries = useQueryClient();

  function chooseAgain() {
    // With options on display, the footer doesn't let the Delivery step be left without a selected
    // one, so clearing it makes the patient choose again.
    dispatchCheckout({
      type: CheckoutV3ReducerActionType.setSelectedDeliveryOption,
      payload: {selectedDeliveryOption: undefined},
    });
    dispatchCheckout({type: CheckoutV3ReducerActionType.toggleExpiredTimeslotModal});
    // The step in the state and the screen in the navigator are separate, and both must move: the
    // footer judges by activeStep, so navigating alone would leave it applying the rules of the
    // former step.
    dispatchCheckout({
      type: CheckoutV3ReducerActionType.setActiveStep,
      payload: {activeStep: CheckoutV3Step.Delivery},
    });
    // Marks the cached queries whose key starts with this entry as stale and refetches those in
    // use. It isn't awaited, so the navigation doesn't wait for the network.
    void queries.invalidateQueries({queryKey: [ServerStateQueryKeys.CheckoutDeliveryOptions]});
    navigate('CheckoutV3', {screen: 'Delivery'});
  }

  return (
    <Sheet isVisible={isOpen} onClose={() => {}} closesOnSwipe={false} style={styles.sheet} testID="expired-timeslot">
      <View style={styles.icon}>
        <Icon name="clock-outline" size={32} color={Colours.WARNING_700} />
      </View>
      <KelvoText center role="heading" variation="H3">
        {t('checkout:expiredTimeslotModal.title')}
      </KelvoText>
      <KelvoText center variation="B2">
        {t('checkout:expiredTimeslotModal.content')}
      </KelvoText>
      <KelvoText center variation="B2">
        {t('checkout:expiredTimeslotModal.contentTwo')}
      </KelvoText>
      <Button.Primary title={t('checkout:expiredTimeslotModal.close')} handlePress={chooseAgain} />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  sheet: {padding: Sizing.MD, gap: Sizing.MD},
  icon: {
    alignSelf: 'center',
    padding: Sizing.MD,
    borderRadius: Sizing.SM,
    borderWidth: 1,
    borderColor: Colours.WARNING_700,
    backgroundColor: Colours.WARNING_50,
  },
});
