import {
  type CustomerPromotion,
  countRemainingUses,
  DeliveryCategory,
  KnownHealthcareProviderId,
  type OrderCheckoutData,
  type OrderCheckoutMeta,
  OrderState,
} from '@kelvo/model';
import {useState} from 'react';
import {ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';
import {KelvoBanner} from '../../../components/Banner';
import {FreeDeliveryBanner} from '../../../components/FreeDeliveryBanner';
import {FreeDeliveryPromotionModal} from '../../../components/FreeDeliveryPromotionModal';
import {Icon} from '../../../components/Icon';
import {KelvoText} from '../../../components/KelvoText';
import {OrderItems} from '../../../components/OrderItems';
import {OrderPatient} from '../../../components/OrderPatient';
import {Panel} from '../../../components/Panel';
import {SafeView} from '../../../components/SafeView';
import {t} from '../../../i18n/i18n';
import {useAppNavigation} from '../../../state/navigation/navigation';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {DeliveryAddress} from './DeliveryAddress';
import {DetailsHeader} from './DetailsHeader';
import {getAttemptedDeliveryDate} from './deliveryDates';
import {OrderFooterActions} from './OrderFooterActions';

type ReadyToOrderDetailsProps = {
  order: OrderCheckoutData;
  orderCheckoutMeta?: OrderCheckoutMeta;
  handleBackPress: () => void;
  freeDeliveryPromotion?: CustomerPromotion;
};

const styles = StyleSheet.create({
  header: {borderBottomWidth: 0.5, borderBottomColor: Colours.NAVY_100},
  page: {backgroundColor: Colours.BACKGROUND.LIGHT_BLUE},
  body: {flexGrow: 1, gap: Sizing.MD, paddingBottom: Sizing.MD},
  overview: {gap: Sizing.MD, borderTopWidth: 0},
  attempt: {gap: Sizing.SM},
  date: {flexDirection: 'row', gap: Sizing.SM},
  text: {flex: 1},
  items: {backgroundColor: Colours.WHITE},
});

const ReadyPills = () => <Icon set="awesome" name="pills" size={20} color={Colours.SUCCESS_700} />;

/** An order that goes on once the patient has chosen a delivery, for the first time or after they were missed. */
export function ReadyToOrderDetails({
  order,
  orderCheckoutMeta,
  handleBackPress,
  freeDeliveryPromotion,
}: ReadyToOrderDetailsProps) {
  const {navigate} = useAppNavigation();
  const {height} = useWindowDimensions();
  const [isOfferExplained, setIsOfferExplained] = useState(false);

  const {id, number, state, prescriber, items, repeatRequestId} = order;
  const isFirstTime = state === OrderState.ReadyToOrder;
  const title = t(isFirstTime ? 'order:orders.states.readyToOrder' : 'order:orders.states.readyToRedeliver');
  const attempt = order.deliveryAttempts?.at(0);
  const attemptedDate =
    attempt &&
    getAttemptedDeliveryDate({
      isRealtime: attempt.type === DeliveryCategory.Realtime,
      realtimeDates: attempt.realtimeEstimatedDeliveryTimes,
      postalDeliveryDates: attempt.postalEstimatedDeliveryDates,
    });
  const isForNhs = prescriber?.id === KnownHealthcareProviderId.NHS;
  const freeDeliveries =
    isFirstTime && isForNhs && freeDeliveryPromotion ? countRemainingUses(freeDeliveryPromotion) : 0;

  const fromPrescriber = t('order:orderDetails.readyToOrder.overviewReadyToOrder', {
    prescriber: prescriber?.name ?? '',
  });

  const schedule = () => navigate('Checkout', {screen: 'ReviewItems', params: {id}});
  const closeOffer = () => setIsOfferExplained(false);

  return (
    <SafeView>
      <View style={styles.header}>
        <DetailsHeader title={title} onBack={handleBackPress} />
      </View>
      <ScrollView tabIndex={0} style={styles.page} contentContainerStyle={styles.body}>
        <Panel style={styles.overview} testID="ready-to-order-details">
          {!isFirstTime && (
            <KelvoText variation="label" color={Colours.NAVY_400}>
              {t('order:orderDetails.overview.orderNumber', {number})}
            </KelvoText>
          )}
          <KelvoText variation="header1">{title}</KelvoText>
          {isFirstTime && (
            <KelvoBanner variation="success">
              <KelvoText variation="body2">
                {repeatRequestId
                  ? t('order:orderDetails.readyToOrder.overviewGpApproval')
                  : // Without a name it is just "your prescription".
                    fromPrescriber.replace('  ', ' ')}
              </KelvoText>
            </KelvoBanner>
          )}
          {freeDeliveries > 0 && (
            <FreeDeliveryBanner deliveriesRemaining={freeDeliveries} onPress={() => setIsOfferExplained(true)} />
          )}
          {attemptedDate && (
            <View style={styles.attempt}>
              <KelvoText variation="title1">
                {t(
                  isFirstTime
                    ? 'order:orderDetails.readyToOrder.attemptedDeliverySubtitle'
                    : 'order:orderDetails.readyToOrder.rescheduleDeliverySubtitle',
                )}
              </KelvoText>
              <View style={styles.date}>
                <Icon set="awesome" name="exclamation-circle" size={20} color={Colours.ERROR_900} />
                <KelvoText variation="body1" color={Colours.ERROR_900} style={styles.text}>
                  {attemptedDate}
                </KelvoText>
              </View>
            </View>
          )}
        </Panel>
        {!isFirstTime && attempt && <DeliveryAddress deliveryAttempt={attempt} />}
        <OrderPatient name={orderCheckoutMeta?.customer?.fullName} />
        {items && (
          <ScrollView nestedScrollEnabled tabIndex={0} style={[styles.items, {height: height / 2}]}>
            <OrderItems
              items={items}
              showQuantity={false}
              prescriber={prescriber?.name}
              ItemIcon={isFirstTime ? ReadyPills : undefined}
            />
          </ScrollView>
        )}
      </ScrollView>
      <OrderFooterActions
        primaryActionTitle={t(
          isFirstTime
            ? 'order:orderDetails.footerActions.scheduleDelivery'
            : 'order:orderDetails.footerActions.rescheduleDelivery',
        )}
        handlePrimaryActionPress={schedule}
        secondaryActionTitle={t('order:orderDetails.footerActions.needHelp')}
        handleSecondaryActionPress={() => navigate('Order', {screen: 'Cancellation', params: {id}})}
      />
      <FreeDeliveryPromotionModal
        isOpen={isOfferExplained}
        handleClose={closeOffer}
        handleScheduleDelivery={() => {
          closeOffer();
          schedule();
        }}
        deliveriesRemaining={freeDeliveries}
      />
    </SafeView>
  );
}
