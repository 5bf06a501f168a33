import {OrderState} from '@kelvo/model';
import type {ColorValue} from 'react-native';
import {StyleSheet, View} from 'react-native';
import {CloseButton} from '../../../components/CloseButton';
import {ProgressBar} from '../../../components/ProgressBar';
import {t} from '../../../i18n/i18n';
import {type ShownOrderState, toShownState} from '../../../state/orders/shownState';
import {Colours} from '../../../theme/colours';
import {Sizing} from '../../../theme/sizing';
import {DetailsHeader} from './DetailsHeader';

interface Progress {
  width: '25%' | '75%' | '100%';
  barColour: ColorValue;
  barBackgroundColour?: ColorValue;
}

type Header = {title?: () => string; progress?: Progress};

const onTheWay = {barColour: Colours.TEAL_500, barBackgroundColour: Colours.TEAL_50};
const failed: Progress = {width: '100%', barColour: Colours.ERROR_800};
const placed: Header = {
  title: () => t('order:orderDetails.header.orderPlaced'),
  progress: {width: '25%', ...onTheWay},
};

const headers: Record<ShownOrderState, Header> = {
  [OrderState.Ordered]: placed,
  [OrderState.Dispensed]: placed,
  [OrderState.ToBePacked]: placed,
  [OrderState.Packed]: placed,
  [OrderState.Collected]: {
    title: () => t('order:orderDetails.header.outForDelivery'),
    progress: {width: '75%', ...onTheWay},
  },
  [OrderState.Delivered]: {
    title: () => t('order:orderDetails.header.delivered'),
    progress: {width: '100%', barColour: Colours.SUCCESS_700},
  },
  [OrderState.DeliveryReturned]: {title: () => t('order:orderDetails.header.attempted'), progress: failed},
  [OrderState.CancelledVisible]: {title: () => t('order:orderDetails.header.cancelled'), progress: failed},
  [OrderState.CancellationRequested]: {title: () => t('order:orderDetails.header.cancellationRequested')},
  [OrderState.Refunded]: {title: () => t('order:orderDetails.header.refunded')},
  [OrderState.OnHold]: {title: () => t('order:orderDetails.header.onHold')},
  [OrderState.OrderCombined]: {title: () => t('order:orders.states.orderCombined')},
  [OrderState.CancelledHidden]: {},
  // An order that waits for the patient has a header of its own.
  [OrderState.ReadyToOrder]: {},
  [OrderState.ReadyToRedeliver]: {},
};

export const getStatusBorderStyles = (state: OrderState): Progress | undefined => headers[toShownState(state)].progress;

const styles = StyleSheet.create({
  rule: {paddingBottom: Sizing.SM, borderBottomWidth: 0.5, borderBottomColor: Colours.NAVY_100},
});

/** How far a placed order has come. */
export function OrderDetailsHeader({status, onBack}: {status: OrderState; onBack: () => void}) {
  const progress = getStatusBorderStyles(status);
  return (
    <View style={status === OrderState.OnHold && styles.rule}>
      <DetailsHeader title={headers[toShownState(status)].title?.()} onBack={onBack}>
        {status === OrderState.Ordered && (
          <CloseButton label="navigate back" size={22} onPress={onBack} testID="order-details-close-icon" />
        )}
      </DetailsHeader>
      <ProgressBar
        progressWidth={progress?.width}
        progressBarColour={progress?.barColour}
        barBackgroundColour={progress?.barBackgroundColour}
      />
    </View>
  );
}
