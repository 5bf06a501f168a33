import type {ComponentProps} from 'react';
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {ExpressCheckoutConfirmation} from '../../components/ExpressCheckoutConfirmation';
import {ExpressCheckoutContainer} from '../../components/ExpressCheckoutContainer';
import {FilterDropdown} from '../../components/FilterDropdown';
import {FreeDeliveryOfferBanner} from '../../components/FreeDeliveryOfferBanner';
import {FreeDeliveryPromotionModal} from '../../components/FreeDeliveryPromotionModal';
import {GPUpdatedBanner} from '../../components/GPUpdatedBanner';
import {NominationModal} from '../../components/NominationModal';
import {OrderBanner} from '../../components/OrderBanner';
import {OrderSummary} from '../../components/OrderSummary';
import {PaymentCard} from '../../components/PaymentCard';
import {ProgressBar} from '../../components/ProgressBar';
import {Colours} from '../../theme/colours';
import {Opens} from './Opens';

const nothing = () => {};

const styles = StyleSheet.create({
  spaceForList: {paddingBottom: 210},
});

const line = (primaryText: string, amountText: string, secondaryText?: string) => ({
  category: 'item',
  primaryText,
  secondaryText,
  cost: {amount: 0, amountText},
});

const paymentCard = (props: Partial<ComponentProps<typeof PaymentCard>>) => () => (
  <PaymentCard lastFourDigits="4242" expiryMonth="7" expiryYear="2030" {...props} />
);

const offer = (deliveriesRemaining: number, isBeforeOrder: boolean) => () => (
  <FreeDeliveryOfferBanner variation="offer" onPress={nothing} {...{deliveriesRemaining, isBeforeOrder}} />
);

const promotion = (deliveriesRemaining: number, handleScheduleDelivery?: () => void) => () => (
  <Opens>
    {(isOpen, close) => (
      <FreeDeliveryPromotionModal
        isOpen={isOpen}
        handleClose={close}
        {...{deliveriesRemaining, handleScheduleDelivery}}
      />
    )}
  </Opens>
);

const periods = [
  {value: 'ALL_TIME', label: 'All time', itemKey: 'all'},
  {value: 'LAST_7_DAYS', label: 'Last 7 days', itemKey: 'week'},
  {value: 'LAST_30_DAYS', label: 'Last 30 days', itemKey: 'month'},
];

function Dropdown({isOpen}: {isOpen?: boolean}) {
  const [open, setOpen] = useState(isOpen ?? false);
  const [currentValue, setValue] = useState<string | null>(isOpen ? 'LAST_7_DAYS' : null);
  return (
    <View style={isOpen && styles.spaceForList}>
      <FilterDropdown
        {...{open, setOpen, currentValue, setValue}}
        label="Date"
        placeholder="Choose a period"
        items={periods}
      />
    </View>
  );
}

export const orderWidgets = {
  OrderSummary: {
    'with a discount': () => (
      <OrderSummary
        summary={[
          line('Levothyroxine 100microgram gastro-resistant tablets', '£9.90', '28 tablets'),
          line('Same day delivery', '£4.99'),
          line('Free premium delivery', '-£4.99'),
        ]}
        orderTotal={{amount: 990, amountText: '£9.90'}}
      />
    ),
  },
  PaymentCard: {
    'of a known scheme': paymentCard({scheme: 'mastercard_debit'}),
    'of an unknown one': paymentCard({scheme: 'Diners Club'}),
    'without a scheme': paymentCard({}),
  },
  ProgressBar: {
    'a quarter': () => (
      <ProgressBar progressWidth="25%" progressBarColour={Colours.TEAL_800} barBackgroundColour={Colours.TEAL_50} />
    ),
  },
  OrderBanner: {
    info: () => <OrderBanner variation="info" title="Your order has changed" />,
    success: () => <OrderBanner variation="success" title="Your order is confirmed" />,
    error: () => <OrderBanner variation="error" title="Your payment failed" />,
    warning: () => (
      <OrderBanner variation="warning" title="Nomination removed" actionTitle="Activate now" onPress={nothing} />
    ),
    'in progress': () => (
      <OrderBanner variation="inProgress" title="NHS verification in progress" actionTitle="View" onPress={nothing} />
    ),
  },
  NominationModal: {
    'asks for the nomination': () => (
      <Opens>{(isOpen, close) => <NominationModal isOpen={isOpen} handleClose={close} />}</Opens>
    ),
  },
  GPUpdatedBanner: {
    'the new practice works with the pharmacy': () => <GPUpdatedBanner customer={{}} />,
    'it takes no requests from the pharmacy': () => <GPUpdatedBanner customer={{}} gp={{noThirdPartyRequests: true}} />,
    'it sends no electronic prescriptions': () => (
      <GPUpdatedBanner customer={{updatedGpNotEpsEnabled: true}} gp={{noThirdPartyRequests: true}} />
    ),
  },
  FreeDeliveryOfferBanner: {
    'above the orders, two left': offer(2, true),
    'above the orders, one left': offer(1, true),
    'in an order': offer(2, false),
    'for a delivery that uses it': () => <FreeDeliveryOfferBanner variation="on-us" deliveriesRemaining={1} />,
  },
  FreeDeliveryPromotionModal: {
    'two left, for an order': promotion(2, nothing),
    'one left': promotion(1),
    'three left': promotion(3),
  },
  ExpressCheckoutConfirmation: {'in an order': () => <ExpressCheckoutConfirmation />},
  ExpressCheckoutContainer: {
    off: () => <ExpressCheckoutContainer />,
    on: () => <ExpressCheckoutContainer autoOrderingStatus />,
  },
  FilterDropdown: {
    closed: () => <Dropdown />,
    open: () => <Dropdown isOpen />,
  },
};
