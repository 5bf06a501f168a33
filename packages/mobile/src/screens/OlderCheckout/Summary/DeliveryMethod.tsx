import {KnownHealthcareProviderId, OrderState} from '@kelvo/model';
import {FreeDeliveryOfferBanner} from '../../../components/FreeDeliveryOfferBanner';
import {t} from '../../../i18n/i18n';
import type {DeliveryMethodOption} from '../../../state/olderCheckout/deliveryMethods';
import {DeliveryOption} from '../DeliveryOption';
import {SummaryCard} from './SummaryCard';

interface DeliveryMethodProps {
  deliveryMethod?: DeliveryMethodOption;
  handleChangeDeliveryMethod(): void;
  discountedRtdDeliveryIsEnabled: boolean;
  freeDeliveriesRemaining: number;
  prescriberId?: string;
  orderState?: OrderState;
}

export function DeliveryMethod({
  deliveryMethod,
  handleChangeDeliveryMethod,
  discountedRtdDeliveryIsEnabled,
  freeDeliveriesRemaining,
  prescriberId,
  orderState,
}: DeliveryMethodProps) {
  const isFree =
    freeDeliveriesRemaining > 0 && Boolean(deliveryMethod?.previousCost) && orderState !== OrderState.ReadyToRedeliver;
  return (
    <SummaryCard
      title={t('order:checkout.orderSummary.deliveryMethod.title')}
      change={{
        title: t('order:checkout.orderSummary.deliveryMethod.changeTitle'),
        onPress: handleChangeDeliveryMethod,
        testID: 'change-delivery-method',
      }}
    >
      {deliveryMethod && (
        <DeliveryOption
          // A row that the patient has pressed was noted as it was before.
          option={{...deliveryMethod, selected: true}}
          discountedRtdDeliveryIsEnabled={discountedRtdDeliveryIsEnabled}
          freeDeliveryPromotion={isFree}
          hideExpectedArrivalDate={prescriberId === KnownHealthcareProviderId.DodiV21}
        />
      )}
      {isFree && <FreeDeliveryOfferBanner deliveriesRemaining={freeDeliveriesRemaining} variation="on-us" />}
    </SummaryCard>
  );
}
