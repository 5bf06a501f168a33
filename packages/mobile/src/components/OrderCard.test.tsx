import {KnownHealthcareProviderId, OrderState} from '@kelvo/model';
import {fireEvent, render, screen} from '@testing-library/react-native';
import {Button} from './Button';
import {OrderCard, type OrderCardModel} from './OrderCard';
import {OrderItem} from './OrderItem';

const order: OrderCardModel = {
  state: OrderState.Ordered,
  status: 'Order placed',
  numberOfItems: '2 items',
  date: 'Tue 5 Mar by 14:30',
  customerGivenNames: 'Ann',
  customerFamilyNames: 'Lee',
  contactlessDeliveryCode: '4821',
};
const texts = {deliveryTimeSubtitle: 'Delivery time', subtitle: 'Processed 1 Mar', isOrderForSharedAccount: false};

test.each<[string, Partial<OrderCardModel>, boolean, string[]]>([
  ['placed', {}, true, ['Delivery time', 'Tue 5 Mar by 14:30']],
  ['without a date', {date: undefined}, true, []],
  ['of a provider that names no times', {healthcareProviderId: KnownHealthcareProviderId.DodiV21}, true, []],
  ['out for delivery', {state: OrderState.Collected}, true, ['Secure delivery code', '4821']],
  ['ready to order', {state: OrderState.ReadyToOrder}, false, ['Processed 1 Mar']],
])('an order %s says when it comes in its own way', (_which, fields, showDeliveryTimes, expected) => {
  render(
    <OrderCard {...texts} order={{...order, ...fields}} showDeliveryTimes={showDeliveryTimes} onCardPress={() => {}} />,
  );
  const shown = screen.getAllByText(/./).map(({props}) => props.children);
  expect(shown).toEqual(['Order placed', '2 items', ...expected]);
});

const schedule = jest.fn();
const Schedule = () => <Button.Primary title="Schedule delivery" onPress={schedule} />;

test('a card and its button lead to different places', () => {
  const openOrder = jest.fn();
  render(<OrderCard {...texts} isOrderForSharedAccount order={order} onCardPress={openOrder} Button={Schedule} />);
  fireEvent.press(screen.getByRole('button', {name: 'Schedule delivery'}));
  expect([schedule, openOrder].map(({mock}) => mock.calls.length)).toEqual([1, 0]);
  fireEvent.press(screen.getByText('For Ann Lee'));
  expect([schedule, openOrder].map(({mock}) => mock.calls.length)).toEqual([1, 1]);
});

describe('an item on hold', () => {
  const item = {description: 'Levothyroxine', itemQuantityText: '28 tablets', cost: {}};
  const blocks = () => screen.queryAllByTestId(/^on-hold/).map(({props}) => props.testID);
  const all = {reason: 'Out of stock', description: 'None left', expectedResolutionDate: {longText: 'Monday 11 March'}};

  test.each([
    ['tells all it knows', true, all, ['on-hold-indicator', 'on-hold-info', 'on-hold-update'], 'Monday 11 March'],
    ['names the way around without a date', true, {}, ['on-hold-update'], /Ask your GP for an alternative/],
    ['says nothing in an order that is not', false, all, [], 'Levothyroxine'],
  ])('%s', (_what, onHold, onHoldDetails, expected, text) => {
    render(<OrderItem showCost item={{...item, onHoldDetails}} Icon={() => null} onHold={onHold} />);
    expect(blocks()).toEqual(expected);
    expect(screen.getByText(text)).toBeOnTheScreen();
  });
});
