import {OrderState} from '@kelvo/model';
import {useCallback} from 'react';
import {StyleSheet} from 'react-native';
import {logFailure} from '../../api/logFailure';
import {KelvoBanner} from '../../components/Banner';
import {Button} from '../../components/Button';
import {Icon} from '../../components/Icon';
import {KelvoText} from '../../components/KelvoText';
import {OrderItems} from '../../components/OrderItems';
import {OrderPatient} from '../../components/OrderPatient';
import {t} from '../../i18n/i18n';
import {AsyncCallStatus, useAsync} from '../../state/async/useAsync';
import {useAppNavigation} from '../../state/navigation/navigation';
import {useCheckout} from '../../state/olderCheckout/CheckoutContext';
import {isWaitingForPatient} from '../../state/orders/orderRules';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';
import {CheckoutStep} from './CheckoutStep';

const styles = StyleSheet.create({
  // The panels reach from edge to edge.
  panels: {marginHorizontal: -Sizing.MD},
});

/** The first step: loads the record that all others work from. */
export function ReviewItems({route}: {route: {params: {id: string}}}) {
  const {navigate} = useAppNavigation();
  const {checkoutDetails} = useCheckout().checkoutState;
  const {items, isLoading, tryAgain} = useOrderToCheckOut(route.params.id);
  return (
    <CheckoutStep
      progress="15%"
      title={t('order:checkout.reviewItems.title')}
      isLoading={isLoading}
      tryAgain={tryAgain}
      footer={
        <Button.Primary
          title={t('order:checkout.reviewItems.continueButtonTitle')}
          handlePress={() => navigate('Checkout', {screen: 'EnterDeliveryAddress'})}
          testID="review-items-continue-button"
        />
      }
      testID="review-items"
    >
      {checkoutDetails?.data.state === OrderState.ReadyToRedeliver && (
        <KelvoBanner variation="info">
          <KelvoText variation="title2" color={Colours.INFO_700}>
            {t('order:checkout.reviewItems.weMissedYouBanner.title')}
          </KelvoText>
          <KelvoText variation="body2" color={Colours.INFO_700}>
            {t('order:checkout.reviewItems.weMissedYouBanner.subtitle')}
          </KelvoText>
        </KelvoBanner>
      )}
      <KelvoText variation="title2">{t('order:checkout.reviewItems.subtitle')}</KelvoText>
      <OrderPatient name={checkoutDetails?.meta.customer?.fullName} style={styles.panels} />
      {items && <OrderItems showCost items={items} titleVariation="title2" ItemIcon={Pill} style={styles.panels} />}
    </CheckoutStep>
  );
}

const Pill = () => <Icon name="pill" color={Colours.NAVY_100} />;

function useOrderToCheckOut(id: string) {
  const {openCheckout} = useCheckout();
  const {goBack, isFocused} = useAppNavigation();

  const load = useCallback(async () => {
    try {
      return await openCheckout(id);
    } catch (error) {
      logFailure('Failed to load the order to check out', error);
      throw error;
    }
  }, [openCheckout, id]);
  const {status, value, execute} = useAsync(load);

  async function loadAgain() {
    if (!(await execute()) && isFocused()) goBack();
  }

  // One that is over shows by its details.
  const isOver = value !== undefined && !isWaitingForPatient(value.data.state);
  return {
    items: value?.data.items,
    isLoading: isOver || status === AsyncCallStatus.idle || status === AsyncCallStatus.pending,
    tryAgain: status === AsyncCallStatus.error && loadAgain,
  };
}
