import type {CheckoutDeliveryOption} from '@kelvo/model';
import {StyleSheet, View} from 'react-native';
import {ChoiceCard} from '../../../components/ChoiceCard';
import {KelvoText} from '../../../components/KelvoText';
import {useCheckoutCtx} from '../../../state/checkoutV3/CheckoutV3Context';
import {CheckoutV3ReducerActionType} from '../../../state/checkoutV3/checkoutV3Reducer';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {Pill} from '../Pill';

type DeliveryOptionProps = {
  option: CheckoutDeliveryOption;
  /** The card repeats what was chosen, where there is nothing else to choose. */
  neverStyleAsSelected?: boolean;
};

const styles = StyleSheet.create({
  // Pills that find no room beside the name stand above it.
  heading: {flexDirection: 'row', flexWrap: 'wrap-reverse', alignItems: 'center', columnGap: Sizing.SM, rowGap: 2},
  name: {flexGrow: 1},
  pills: {flexDirection: 'row', gap: Sizing.XS, marginLeft: 'auto'},
});

const FastestPill = () => (
  <Pill text="Fastest" icon="lightning-bolt" colour={Colours.NAVY_1000} backgroundColour={Colours.SUCCESS_100} />
);

const FlexiblePill = () => (
  <Pill text="Flexible" colour={Colours.WHITE} backgroundColour={Colours.PILLS.FLEXIBLE_BLUE} />
);

const PricePill = ({price, promoApplied}: {price: string; promoApplied?: boolean}) => (
  <Pill
    text={price}
    colour={promoApplied ? Colours.NAVY_1000 : Colours.WHITE}
    backgroundColour={promoApplied ? '#FFC802' : Colours.NAVY_700}
  />
);

export function DeliveryOption({option, neverStyleAsSelected = false}: DeliveryOptionProps) {
  const {checkoutState, dispatchCheckout} = useCheckoutCtx();
  const {name, subtitle, isFastest, isFlexible, cost} = option;

  function choose() {
    dispatchCheckout({
      type: CheckoutV3ReducerActionType.setSelectedDeliveryOption,
      payload: {selectedDeliveryOption: option},
    });
    dispatchCheckout({
      type: CheckoutV3ReducerActionType.setSelectedDeliveryDay,
      payload: {selectedDeliveryDay: undefined},
    });
  }

  return (
    <ChoiceCard
      isChosen={!neverStyleAsSelected && checkoutState.selectedDeliveryOption === option}
      onPress={neverStyleAsSelected ? undefined : choose}
      testID="delivery-option-container"
      frameTestID="delivery-option-container-styled-view"
    >
      <View style={styles.heading}>
        <KelvoText variation="T2" style={styles.name}>
          {name}
        </KelvoText>
        <View style={styles.pills}>
          {isFastest && <FastestPill />}
          {isFlexible && <FlexiblePill />}
          {cost.baseCost?.amountText && (
            <PricePill price={cost.baseCost.amountText} promoApplied={cost.isPromotionApplied} />
          )}
        </View>
      </View>
      {subtitle && <KelvoText variation="B2">{subtitle}</KelvoText>}
    </ChoiceCard>
  );
}
