import {KnownHealthcareProviderId, OrderState} from '@kelvo/model';
import {type ComponentType, useState} from 'react';
import {type ColorValue, Pressable, type StyleProp, StyleSheet, View, type ViewStyle} from 'react-native';
import {t} from '../i18n/i18n';
import {Colours} from '../theme/colours';
import {Sizing} from '../theme/sizing';
import {KelvoText} from './KelvoText';
import {SecureDeliveryCode} from './SecureDeliveryCode';

/** An order in the words that its card shows. */
export interface OrderCardModel {
  state: OrderState;
  status: string;
  numberOfItems: string;
  date?: string;
  customerGivenNames: string;
  customerFamilyNames: string;
  healthcareProviderId?: string;
  contactlessDeliveryCode?: string;
}

type OrderCardProps<Order extends OrderCardModel> = {
  order: Order;
  subtitle?: string;
  /** Stands above the date of the delivery. */
  deliveryTimeSubtitle: string;
  /** Shows when the order arrives in place of the subtitle. */
  showDeliveryTimes?: boolean;
  /** Names the patient, for those who also order for others. */
  isOrderForSharedAccount: boolean;
  onCardPress: () => void;
  Button?: ComponentType<{order: Order}>;
  Banner?: ComponentType<{order: Order}>;
  style?: StyleProp<ViewStyle>;
};

const styles = StyleSheet.create({
  card: {
    gap: Sizing.MD,
    marginBottom: Sizing.MD,
    padding: Sizing.MD,
    backgroundColor: Colours.WHITE,
    borderWidth: 0.5,
    borderColor: Colours.NAVY_100,
    borderRadius: 4,
  },
  pressed: {opacity: 0.75},
  title: {letterSpacing: -0.4, marginBottom: Sizing.XS},
  subtitle: {marginTop: Sizing.XXS},
  deliveryTime: {marginTop: Sizing.XS},
  date: {fontWeight: '700'},
});

const titleColours: Partial<Record<OrderState, ColorValue>> = {
  [OrderState.Delivered]: Colours.SUCCESS_900,
  [OrderState.CancelledVisible]: Colours.ERROR_900,
};

export function OrderCard<Order extends OrderCardModel>({
  order,
  subtitle,
  deliveryTimeSubtitle,
  showDeliveryTimes,
  isOrderForSharedAccount,
  onCardPress,
  Button,
  Banner,
  style,
}: OrderCardProps<Order>) {
  const [isPressed, setIsPressed] = useState(false);
  const press = {
    onPress: () => onCardPress(),
    onPressIn: () => setIsPressed(true),
    onPressOut: () => setIsPressed(false),
  };

  const {state, date, contactlessDeliveryCode} = order;
  const isOutForDelivery = state === OrderState.Collected;
  const deliveryTime =
    showDeliveryTimes && !isOutForDelivery && order.healthcareProviderId !== KnownHealthcareProviderId.DodiV21 && date;

  // A screen reader can't reach into a button, so it meets the summary as one and the list's own button beside it.
  return (
    <Pressable accessible={false} tabIndex={-1} {...press} style={[styles.card, isPressed && styles.pressed, style]}>
      <Pressable role="button" {...press}>
        <KelvoText
          variation="header2"
          color={titleColours[state] ?? Colours.NAVY_900}
          style={styles.title}
          testID="order-card-title"
        >
          {order.status}
        </KelvoText>
        {isOrderForSharedAccount && (
          <KelvoText variation="body1">
            {t('order:linkedAccounts.textWithPatientName', {
              name: `${order.customerGivenNames} ${order.customerFamilyNames}`,
            })}
          </KelvoText>
        )}
        <KelvoText variation="body2">{order.numberOfItems}</KelvoText>
        {!showDeliveryTimes && subtitle && (
          <KelvoText variation="body2" color={Colours.NAVY_400} style={styles.subtitle}>
            {subtitle}
          </KelvoText>
        )}
        {deliveryTime && (
          <View style={styles.deliveryTime}>
            <KelvoText variation="body2">{deliveryTimeSubtitle}</KelvoText>
            <KelvoText variation="title1" color={Colours.TEAL_800} style={styles.date}>
              {deliveryTime}
            </KelvoText>
          </View>
        )}
      </Pressable>
      {isOutForDelivery && contactlessDeliveryCode && (
        <SecureDeliveryCode code={contactlessDeliveryCode} orderState={state} />
      )}
      {Banner && <Banner order={order} />}
      {Button && <Button order={order} />}
    </Pressable>
  );
}
