import type {OrderCheckoutDeliveryOption} from '@kelvo/model';
import {StyleSheet, View} from 'react-native';
import {DeliveryOptionCostPill} from '../../../components/DeliveryOptionCostPill';
import {KelvoText} from '../../../components/KelvoText';
import {useCheckout} from '../../../state/olderCheckout/CheckoutContext';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';

interface DeliveryHeadingProps {
  title: string;
  /** Whose price stands beside the title. */
  option?: OrderCheckoutDeliveryOption;
  freeDeliveryPromotion: boolean;
}

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'flex-start', gap: Sizing.SM},
  title: {flex: 1},
});

/** Names the chosen delivery and its price. */
export function DeliveryHeading({title, option, freeDeliveryPromotion}: DeliveryHeadingProps) {
  const {discountedRtdDeliveryEnabled} = useCheckout();
  const {cost, previousCost} = option ?? {};
  return (
    <View style={styles.row}>
      <KelvoText role="heading" variation="header1" style={styles.title}>
        {title}
      </KelvoText>
      {cost && discountedRtdDeliveryEnabled && (
        <DeliveryOptionCostPill
          cost={cost.amountText}
          previousCost={previousCost?.amountText}
          size="lg"
          freeDeliveryPromotion={freeDeliveryPromotion}
        />
      )}
      {cost && !discountedRtdDeliveryEnabled && (
        <KelvoText variation="header2" color={Colours.NAVY_700}>
          {cost.amountText}
        </KelvoText>
      )}
    </View>
  );
}
