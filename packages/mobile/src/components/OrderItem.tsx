import type {OrderCheckoutItem} from '@kelvo/model';
import type {ComponentType} from 'react';
import {StyleSheet, View} from 'react-native';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {KelvoText} from './KelvoText';

type OrderItemProps = {
  item: Pick<OrderCheckoutItem, 'description' | 'itemQuantityText' | 'onHoldDetails'> & {cost?: {amountText?: string}};
  Icon: ComponentType;
  /** Off for the last item of a list. */
  showSeperator?: boolean;
  showQuantity?: boolean;
  showCost?: boolean;
  /** The order is on hold: tells why this item is, and when there will be news. */
  onHold?: boolean;
};

const styles = StyleSheet.create({
  row: {flexDirection: 'row', paddingTop: Sizing.MD},
  separator: {paddingBottom: Sizing.MD, borderBottomWidth: 0.5, borderBottomColor: Colours.NAVY_100},
  texts: {flex: 1, marginLeft: 12, marginRight: Sizing.MD},
  bold: {fontWeight: 'bold'},
  reason: {
    alignSelf: 'flex-start',
    marginBottom: Sizing.XS,
    paddingVertical: 2,
    paddingHorizontal: 12,
    borderRadius: 50,
    backgroundColor: Colours.WARNING_100,
  },
  explanation: {
    marginVertical: Sizing.SM,
    padding: 12,
    paddingLeft: Sizing.SM,
    borderRadius: 4,
    backgroundColor: Colours.WARNING_50,
  },
  update: {marginTop: Sizing.SM},
});

export function OrderItem({
  item: {description, itemQuantityText, cost, onHoldDetails},
  Icon,
  showSeperator = true,
  showQuantity,
  showCost,
  onHold,
}: OrderItemProps) {
  const hold = onHold ? onHoldDetails : undefined;
  return (
    <View style={[styles.row, showSeperator && styles.separator]}>
      <Icon />
      <View style={styles.texts}>
        {hold?.reason && (
          <View style={styles.reason} testID="on-hold-indicator">
            <KelvoText variation="label" style={styles.bold}>
              {hold.reason}
            </KelvoText>
          </View>
        )}
        <KelvoText variation="body1">{description}</KelvoText>
        {showQuantity && (
          <KelvoText variation="body2" color={Colours.NAVY_200}>
            {itemQuantityText}
          </KelvoText>
        )}
        {showCost && cost?.amountText && (
          <KelvoText variation="title2" style={styles.bold}>
            {cost.amountText}
          </KelvoText>
        )}
        {hold?.description && (
          <View style={styles.explanation} testID="on-hold-info">
            <KelvoText variation="title2" color={Colours.NAVY_600} style={styles.bold}>
              {hold.description}
            </KelvoText>
          </View>
        )}
        {hold && (
          <View style={styles.update} testID="on-hold-update">
            {hold.expectedResolutionDate ? (
              <>
                <KelvoText variation="body2">An update on this item will be available on</KelvoText>
                <KelvoText variation="body2" color={Colours.NAVY_400} style={styles.bold}>
                  {hold.expectedResolutionDate.longText}
                </KelvoText>
              </>
            ) : (
              <KelvoText variation="body2" color={Colours.NAVY_200}>
                Don't want to wait? Ask your GP for an alternative.
              </KelvoText>
            )}
          </View>
        )}
      </View>
    </View>
  );
}
