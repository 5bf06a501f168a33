import type {TimeslotDay} from '@kelvo/model';
import {ScrollView, StyleSheet} from 'react-native';
import {ChoiceCard} from '../../../components/ChoiceCard';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';
import {useCheckoutCtx} from '../../../state/checkoutV3/CheckoutV3Context';
import {CheckoutV3ReducerActionType} from '../../../state/checkoutV3/checkoutV3Reducer';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {formatDeliveryDayName} from './formatDeliveryDayName';

const styles = StyleSheet.create({
  row: {flexGrow: 0, flexShrink: 0},
  days: {gap: Sizing.SM},
  day: {flexDirection: 'row', alignItems: 'center', gap: Sizing.SM},
});

export function DeliveryDaySelect({deliveryDays}: {deliveryDays: TimeslotDay[]}) {
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      role="radiogroup"
      aria-label={t('checkout:deliveryMethodModal.tomorrowSubtitle')}
      style={styles.row}
      contentContainerStyle={styles.days}
      testID="delivery-day-select"
    >
      {deliveryDays.map(day => (
        <DeliveryDay key={day.name} deliveryDay={day} />
      ))}
    </ScrollView>
  );
}

function DeliveryDay({deliveryDay}: {deliveryDay: TimeslotDay}) {
  const {checkoutState, dispatchCheckout} = useCheckoutCtx();
  const isChosen = checkoutState.selectedDeliveryDay === deliveryDay;

  function choose() {
    dispatchCheckout({
      type: CheckoutV3ReducerActionType.setSelectedDeliveryDay,
      payload: {selectedDeliveryDay: deliveryDay},
    });
    dispatchCheckout({
      type: CheckoutV3ReducerActionType.setSelectedDeliveryTimeslotId,
      payload: {selectedDeliveryTimeslotId: undefined},
    });
  }

  return (
    <ChoiceCard isChosen={isChosen} onPress={choose} style={styles.day} testID="delivery-day-container">
      <KelvoText variation="B1">{formatDeliveryDayName(deliveryDay.name)}</KelvoText>
      {isChosen && <Icon name="check-circle-outline" size={20} color={Colours.TEAL_900} />}
    </ChoiceCard>
  );
}
