import {
  type CustomerPromotion,
  countRemainingUses,
  KnownHealthcareProviderId,
  OrderState,
  type OrderSummaryRecord,
} from '@kelvo/model';
import {memo, type ReactElement, type ReactNode, useCallback} from 'react';
import {FlatList, StyleSheet, View} from 'react-native';
import {Button} from '../../../components/Button';
import {KelvoText} from '../../../components/KelvoText';
import {OrderCard} from '../../../components/OrderCard';
import {RegisterForNHS} from '../../../components/RegisterForNHS';
import {t} from '../../../i18n/i18n';
import {RefreshControl} from '../../../platform/RefreshControl';
import {useAppNavigation} from '../../../state/navigation/navigation';
import type {OrderTypes} from '../../../state/orders/orderFilters';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {DeliveryStatusCard, isMissedDelivery} from './DeliveryStatusCard';
import {NoResults} from './NoResults';
import {describeOrder} from './orderCards';

export interface FreeDeliveryModalContext {
  open: boolean;
  orderId: string;
}

type CardProps = {
  /** Orders are named by their patient, for those who also order for others. */
  isPrimaryAccount: boolean;
  freeDeliveryPromotion?: CustomerPromotion;
  setFreeDeliveryModalContext?: (context: FreeDeliveryModalContext) => void;
};

type OrderListProps = CardProps & {
  type: OrderTypes;
  orders: OrderSummaryRecord[];
  handleRefresh: () => void;
  isUpdating?: boolean;
  /** The orders have never been loaded, and the last try failed. */
  hasFailed?: boolean;
  showRegisterForNhsPrompt?: boolean;
  isGuest?: boolean;
  /** Scrolls away with the cards, so that they have the whole screen. */
  Header?: ReactElement;
  Footer?: ReactNode;
};

const styles = StyleSheet.create({
  list: {flex: 1, backgroundColor: Colours.BACKGROUND.LIGHT_GREY},
  content: {flexGrow: 1, paddingBottom: Sizing.MD},
  item: {marginHorizontal: Sizing.MD},
  header: {marginBottom: Sizing.MD},
  footer: {marginHorizontal: Sizing.MD, gap: Sizing.MD},
  failed: {gap: Sizing.MD, marginVertical: Sizing.XL},
});

/** Scrolling asks for all the cards again and again: each is drawn once. */
const ListedOrderCard = memo(
  ({
    order,
    isPrimaryAccount,
    freeDeliveryPromotion,
    setFreeDeliveryModalContext,
  }: CardProps & {order: OrderSummaryRecord}) => {
    const {navigate} = useAppNavigation();
    const {id, state, items, customerGivenNames, customerFamilyNames} = order;
    if (isMissedDelivery(state)) {
      return (
        <DeliveryStatusCard
          orderId={id}
          variant={state}
          provider={order.healthcareProviderName ?? ''}
          patientName={isPrimaryAccount ? [customerGivenNames, customerFamilyNames].join(' ') : undefined}
          itemName={items[0]?.description ?? ''}
          totalItemQuantity={items.length}
        />
      );
    }

    const {card, ...rest} = describeOrder(order);
    const canUsePromotion =
      state === OrderState.ReadyToOrder && order.healthcareProviderId === KnownHealthcareProviderId.NHS;
    return (
      <OrderCard
        {...rest}
        order={{
          ...card,
          id,
          freeDeliveriesRemaining:
            canUsePromotion && freeDeliveryPromotion ? countRemainingUses(freeDeliveryPromotion) : 0,
          explainFreeDeliveries: () => setFreeDeliveryModalContext?.({open: true, orderId: id}),
        }}
        deliveryTimeSubtitle={t('order:orders.card.deliveryTime.subtitle')}
        isOrderForSharedAccount={isPrimaryAccount}
        onCardPress={() => navigate('Order', {screen: 'Details', params: {id}})}
        style={styles.item}
      />
    );
  },
);

const FailedToLoad = ({tryAgain}: {tryAgain: () => void}) => (
  <View style={styles.failed}>
    <KelvoText center variation="header2">
      {t('general:somethingWentWrong.title')}
    </KelvoText>
    <Button.Primary title={t('general:somethingWentWrong.tryAgain')} onPress={tryAgain} />
  </View>
);

export function OrderList({
  type,
  orders,
  handleRefresh,
  isUpdating = false,
  hasFailed,
  showRegisterForNhsPrompt = false,
  isGuest = false,
  Header,
  Footer,
  isPrimaryAccount,
  freeDeliveryPromotion,
  setFreeDeliveryModalContext,
}: OrderListProps) {
  const renderItem = useCallback(
    ({item}: {item: OrderSummaryRecord}) => (
      <ListedOrderCard order={item} {...{isPrimaryAccount, freeDeliveryPromotion, setFreeDeliveryModalContext}} />
    ),
    [isPrimaryAccount, freeDeliveryPromotion, setFreeDeliveryModalContext],
  );

  return (
    <FlatList
      testID={`order-list-${type}`}
      data={orders}
      keyExtractor={({createdAt, id}) => `${createdAt}-${id}`}
      renderItem={renderItem}
      // Two screens of cards above and below the one in sight; the usual ten make scrolling slow.
      windowSize={5}
      initialNumToRender={6}
      // In milliseconds: cards are drawn two screens ahead, so the list needn't hear of every frame.
      scrollEventThrottle={50}
      style={styles.list}
      contentContainerStyle={styles.content}
      refreshControl={<RefreshControl refreshing={isUpdating} onRefresh={handleRefresh} color={Colours.TEAL_800} />}
      ListHeaderComponent={Header}
      ListHeaderComponentStyle={styles.header}
      ListEmptyComponent={
        isUpdating ? null : (
          <View style={styles.item}>
            {hasFailed ? <FailedToLoad tryAgain={handleRefresh} /> : <NoResults type={type} />}
          </View>
        )
      }
      ListFooterComponent={
        <>
          {Footer}
          {showRegisterForNhsPrompt && <RegisterForNHS isGuest={isGuest} />}
        </>
      }
      ListFooterComponentStyle={styles.footer}
    />
  );
}
