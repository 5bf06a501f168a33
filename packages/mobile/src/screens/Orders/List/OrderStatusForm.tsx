import {memo} from 'react';
import {Pressable, type StyleProp, StyleSheet, type TextStyle, View} from 'react-native';
import {KelvoText} from '../../../components/KelvoText';
import {t} from '../../../i18n/i18n';
import {OrderStatusFilter} from '../../../state/orders/orderFilters';
import {Colours} from '../../../theme/colours';
import {useTextScaling} from '../../../theme/designTextStyles';
import {Fonts} from '../../../theme/fonts';
import {Sizing} from '../../../theme/sizing';

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: Sizing.MD, padding: 12, borderRadius: 4},
  chosenRow: {backgroundColor: Colours.BLUE_SIX},
  ring: {
    width: 25,
    height: 25,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: Colours.GREY_5,
    borderRadius: 13,
  },
  chosenRing: {borderColor: Colours.DARKER_BLUE},
  dot: {width: 16, height: 16, borderRadius: 8, backgroundColor: Colours.DARKER_BLUE},
});

type OrderStatusFieldProps = {
  enabled: boolean;
  title: string;
  titleStyle?: StyleProp<TextStyle>;
  field: OrderStatusFilter;
  onSelect: (field: OrderStatusFilter) => void;
};

const OrderStatusField = memo(
  ({enabled, title, titleStyle, field, onSelect}: OrderStatusFieldProps) => (
    <Pressable
      role="radio"
      aria-checked={enabled}
      onPress={() => onSelect(field)}
      style={[styles.row, enabled && styles.chosenRow]}
      testID={`order-status-field-${field}`}
    >
      <View style={[styles.ring, enabled && styles.chosenRing]}>{enabled && <View style={styles.dot} />}</View>
      <KelvoText color={Colours.BLACK_3} style={[Fonts.REG_BODY_3, titleStyle]}>
        {title}
      </KelvoText>
    </Pressable>
  ),
  (before, now) => before.enabled === now.enabled,
);

type OrderStatusFormProps = {
  currentStatus?: OrderStatusFilter;
  /** The rows keep the first one they are given. */
  handleSelect: (status: OrderStatusFilter) => void;
};

export function OrderStatusForm({currentStatus = OrderStatusFilter.all, handleSelect}: OrderStatusFormProps) {
  const {getScaledStyles} = useTextScaling();
  return (
    <View role="radiogroup" testID="order-status-form">
      {(['all', 'delivered', 'cancelled'] as const).map(name => (
        <OrderStatusField
          key={name}
          enabled={currentStatus === OrderStatusFilter[name]}
          title={t(`order:orders.filterModal.fields.status.states.${name}`)}
          titleStyle={getScaledStyles(14, 1.5)}
          field={OrderStatusFilter[name]}
          onSelect={handleSelect}
        />
      ))}
    </View>
  );
}
