import {FeatureFlags} from '@kelvo/feature-flags';
import {OrderState} from '@kelvo/model';
import type {ComponentProps} from 'react';
import type {PublicHolidayInformationFlagValue} from '../../api/activeFlags';
import {FeatureFlagProvider} from '../../api/FeatureFlagContext';
import {KelvoBanner} from '../../components/Banner';
import {Button} from '../../components/Button';
import {ExpressCheckoutSuggestionBanner} from '../../components/ExpressCheckoutSuggestionBanner';
import {FreeDeliveryBanner} from '../../components/FreeDeliveryBanner';
import {HolidayInfoBanner} from '../../components/HolidayInfoBanner';
import {Icon} from '../../components/Icon';
import {KelvoText} from '../../components/KelvoText';
import {MessagingBanner} from '../../components/MessagingBanner';
import {OrderCard, type OrderCardModel} from '../../components/OrderCard';
import {OrderItem} from '../../components/OrderItem';
import {Colours} from '../../theme/colours';

const nothing = () => {};

const card =
  (order: Partial<OrderCardModel>, props: Partial<ComponentProps<typeof OrderCard>> = {}) =>
  () => (
    <OrderCard
      order={{
        state: OrderState.Ordered,
        status: 'Order placed',
        numberOfItems: '2 items',
        customerGivenNames: 'Ann',
        customerFamilyNames: 'Lee',
        ...order,
      }}
      deliveryTimeSubtitle="Delivery time"
      isOrderForSharedAccount={false}
      onCardPress={nothing}
      {...props}
    />
  );

const Schedule = () => <Button.Primary title="Schedule delivery" onPress={nothing} />;
const Track = () => <Button.Primary title="Track order" onPress={nothing} />;
const View = () => <Button.Secondary title="View order details" onPress={nothing} />;
const FreeDeliveries = () => <FreeDeliveryBanner deliveriesRemaining={2} onPress={nothing} />;
const Reviewed = () => (
  <KelvoBanner variation="caution" hideLogo>
    <KelvoText variation="body2">Some of your requested items are being reviewed by the Pharmacy.</KelvoText>
  </KelvoBanner>
);

const Pill = () => <Icon name="pill" color={Colours.NAVY_100} />;
const levothyroxine = {
  description: 'Levothyroxine 100microgram tablets',
  itemQuantityText: '28 tablets',
  cost: {amountText: '£9.90'},
};

const item = (props: Partial<ComponentProps<typeof OrderItem>>) => () => (
  <OrderItem item={levothyroxine} Icon={Pill} showQuantity {...props} />
);

const holiday = (info: Partial<PublicHolidayInformationFlagValue>) => () => (
  <FeatureFlagProvider initialFlags={{[FeatureFlags.PublicHolidayInformation]: {enabled: true, ...info}}}>
    <HolidayInfoBanner />
  </FeatureFlagProvider>
);

export const orders = {
  OrderCard: {
    'ready to order': card(
      {state: OrderState.ReadyToOrder, status: 'Ready to order'},
      {subtitle: 'Processed Tue, 5 Mar 2024', Button: Schedule, Banner: FreeDeliveries},
    ),
    'for a patient with long names': card(
      {
        date: 'Tue 5 Mar by 14:30',
        customerGivenNames: 'Hubert Blaine',
        customerFamilyNames: 'Wolfeschlegelsteinhausenbergerdorff-Featherstonehaugh',
      },
      {showDeliveryTimes: true, isOrderForSharedAccount: true},
    ),
    'out for delivery': card(
      {state: OrderState.Collected, status: 'Arriving today by 14:30', contactlessDeliveryCode: '4821'},
      {showDeliveryTimes: true, Button: Track},
    ),
    'on hold': card({state: OrderState.OnHold, status: 'On hold'}, {Banner: Reviewed, Button: View}),
    delivered: card(
      {state: OrderState.Delivered, status: 'Delivered'},
      {subtitle: 'Delivered Tue, 5 Mar 2024', Button: View},
    ),
    cancelled: card(
      {state: OrderState.CancelledVisible, status: 'Cancelled'},
      {subtitle: 'Cancelled on Tue, 5 Mar 2024'},
    ),
  },
  OrderItem: {
    'with its cost': item({showCost: true}),
    'on hold until a date': item({
      onHold: true,
      item: {
        ...levothyroxine,
        onHoldDetails: {
          reason: 'Out of stock',
          description: 'The manufacturer has run out of these tablets. We are looking for another one.',
          expectedResolutionDate: {longText: 'Monday 11 March'},
        },
      },
    }),
    'on hold without a date, the last': item({
      onHold: true,
      showSeperator: false,
      item: {...levothyroxine, onHoldDetails: {reason: 'Waiting for your GP to confirm the prescribed quantity'}},
    }),
  },
  FreeDeliveryBanner: {
    one: () => <FreeDeliveryBanner deliveriesRemaining={1} onPress={nothing} />,
    several: FreeDeliveries,
  },
  ExpressCheckoutSuggestionBanner: {'leads to the address book': () => <ExpressCheckoutSuggestionBanner />},
  HolidayInfoBanner: {
    'with all texts': holiday({
      title: 'Easter opening hours',
      subtitle: 'We are closed from <b>Friday 29 March</b> to Monday 1 April.',
      repeatMedicationLastDate: 'Wednesday 20 March',
      scheduleDeliveryLastDate: 'Wednesday 27 March, 6pm',
      button: {url: 'https://example.com'},
    }),
    'without a text': holiday({}),
  },
  MessagingBanner: {
    'with a link': () => (
      <MessagingBanner
        type="caution"
        title="Deliveries are late today"
        body="Snow has closed many roads in the north of England. Your order is safe and will arrive as soon as it can."
        link="https://example.com"
      />
    ),
    'without its icon, in other colours': () => (
      <MessagingBanner
        hideLogo
        type="error"
        title="Your new GP doesn’t use electronic prescriptions"
        body="Please ask your GP for a paper prescription."
        link="https://example.com"
        color={Colours.ERROR_900}
        iconColour={Colours.ERROR_300}
      />
    ),
    'without a link': () => <MessagingBanner type="info" title="We are closed on Monday" body="Happy Easter!" />,
  },
};
