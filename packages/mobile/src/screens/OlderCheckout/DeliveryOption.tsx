import {DeliveryCategory} from '@kelvo/model';
import {Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {DeliveryOptionCostPill} from '../../components/DeliveryOptionCostPill';
import {Icon} from '../../components/Icon';
import {KelvoText} from '../../components/KelvoText';
import type {DeliveryMethodOption} from '../../state/olderCheckout/deliveryMethods';
import {Colours} from '../../theme/colours';
import {Sizing} from '../../theme/sizing';

interface DeliveryOptionProps {
  option: DeliveryMethodOption;
  /** Prices before a discount show beside those after it. */
  discountedRtdDeliveryIsEnabled: boolean;
  freeDeliveryPromotion: boolean;
  hideExpectedArrivalDate?: boolean;
  /** Chooses the option. Without it the row only shows it. */
  handlePress?(): void;
  style?: StyleProp<ViewStyle>;
}

const styles = StyleSheet.create({
  option: {gap: Sizing.XS, padding: Sizing.MD, borderWidth: 1, borderColor: Colours.NAVY_400, borderRadius: Sizing.XS},
  selected: {backgroundColor: Colours.TEAL_25, borderColor: Colours.TEAL_700},
  pressed: {opacity: 0.8},
  row: {flexDirection: 'row', alignItems: 'center', gap: Sizing.XS},
  text: {flex: 1},
});

function testIdOf({id, isFastest, isPreferred, isExpress}: DeliveryMethodOption) {
  const kind = (isFastest && 'fastest') || (isPreferred && 'preferred') || (isExpress && 'express') || id;
  return `delivery-option-${isFastest || isPreferred ? 'realtime' : 'postal'}-${kind}`;
}

const iconOf = ({category, isExpress}: DeliveryMethodOption) =>
  category === DeliveryCategory.Realtime ? 'moped' : isExpress ? 'truck' : 'truck-fast';

/** One way of delivery, to choose or as chosen. */
export function DeliveryOption({
  option,
  discountedRtdDeliveryIsEnabled,
  freeDeliveryPromotion,
  hideExpectedArrivalDate = false,
  handlePress,
  style,
}: DeliveryOptionProps) {
  const {expectedArrivalDay, cost, previousCost, title, subtitle, selected} = option;
  const look = [styles.option, style, selected && styles.selected];
  const content = (
    <>
      {!hideExpectedArrivalDate && (
        <View style={styles.row}>
          <Icon name={iconOf(option)} color={Colours.NAVY_100} />
          <KelvoText variation="title2" color={Colours.TEAL_700} style={styles.text}>
            {expectedArrivalDay}
          </KelvoText>
          {cost && discountedRtdDeliveryIsEnabled && (
            <DeliveryOptionCostPill
              cost={cost}
              previousCost={previousCost}
              freeDeliveryPromotion={freeDeliveryPromotion}
            />
          )}
          {!discountedRtdDeliveryIsEnabled && (
            <KelvoText variation="title2" color={Colours.NAVY_700}>
              {cost}
            </KelvoText>
          )}
        </View>
      )}
      <KelvoText variation="title1">{title}</KelvoText>
      {(subtitle || selected) && (
        <View style={styles.row}>
          <KelvoText variation="body2" color={Colours.NAVY_600} style={styles.text}>
            {subtitle}
          </KelvoText>
          {selected && <Icon name="check-circle-outline" color={Colours.TEAL_800} />}
        </View>
      )}
    </>
  );
  return handlePress ? (
    <Pressable
      role="radio"
      aria-checked={selected}
      onPress={handlePress}
      style={({pressed}) => [look, pressed && styles.pressed]}
      testID={testIdOf(option)}
    >
      {content}
    </Pressable>
  ) : (
    <View style={look} testID={testIdOf(option)}>
      {content}
    </View>
  );
}
