import type {DeliveryOptionRecord} from './deliveryOption';
import {mockNhsDeliveryOption, mockNhsPostalDeliveryOption} from './deliveryOptionFixtures';
import {DeliveryProvider} from './deliveryProvider';
import {beforeDeliveryProviderCutoffTime, getVirtualDeliveryOptions} from './virtualDeliveryOptions';

/** A postal option with the same cut-off every day. */
function postal(id: string, cutOff?: string, fields: Partial<DeliveryOptionRecord> = {}) {
  const day = {isDeliveryAvailable: true, lastBookingTimeForSameDayDispatch: cutOff};
  const deliveryConfiguration = {
    monday: day,
    tuesday: day,
    wednesday: day,
    thursday: day,
    friday: day,
    saturday: day,
    sunday: day,
  };
  const deliveryOption = {...mockNhsPostalDeliveryOption, id, name: id, deliveryConfiguration, ...fields};
  return {deliveryOption, availability: {isAvailable: true}};
}

type Request = Parameters<typeof getVirtualDeliveryOptions>[0];

const offer = (time: string, deliveryOptions: Request['deliveryOptions'], request: Partial<Request> = {}) =>
  getVirtualDeliveryOptions({
    deliveryOptions,
    orderItems: [],
    currentTime: new Date(`2024-03-05T${time}Z`),
    ...request,
  }).map(({deliveryOption, isExpress}) => `${deliveryOption.id}: ${deliveryOption.name}, ${isExpress}`);

const standard = (id: string) => `${id}: Standard delivery, false`;
const express = (id: string) => `${id}: Express delivery, true`;
const dpd = {provider: DeliveryProvider.DPD};
const paid = {standardCost: 395};
const withoutPrice = {standardCost: undefined};

test.each<[string, Parameters<typeof offer>, string[]]>([
  ['the earliest cut-off', ['14:00', [postal('B', '16:00'), postal('A', '15:00')]], [standard('A')]],
  ['the one still in time', ['15:30', [postal('A', '15:00'), postal('B', '16:00')]], [standard('B')]],
  ['at the cut-off, the next', ['15:00', [postal('A', '15:00'), postal('B', '16:00')]], [standard('B')]],
  ['with none in time, the earliest again', ['17:00', [postal('B', '16:00'), postal('A', '15:00')]], [standard('A')]],
  ['one with a cut-off before one without', ['15:30', [postal('C'), postal('A', '15:00')]], [standard('A')]],
  [
    'the lowest precedence, where 0 is none',
    [
      '14:00',
      [
        postal('A', '15:00', {precedence: 0}),
        postal('B', '15:00'),
        postal('C', '15:00', {precedence: 5}),
        postal('D', '15:00', {precedence: 2}),
      ],
    ],
    [standard('D')],
  ],
  ['the first of equals', ['14:00', [postal('A'), postal('B')]], [standard('A')]],
  [
    'the preferred carrier, in time or not',
    [
      '15:30',
      [postal('A', '16:00', dpd), postal('B', '15:00')],
      {deliveryOptionPrecedence: ['DX', 'Royal Mail', 'DPD']},
    ],
    [standard('B')],
  ],
  [
    'the earliest where no carrier is preferred',
    ['14:00', [postal('B', '16:00'), postal('A', '15:00')], {deliveryOptionPrecedence: null as never}],
    [standard('A')],
  ],
  ['a free and a paid one', ['14:00', [postal('A', '15:00', paid), postal('B')]], [standard('B'), express('A')]],
  ['one without a price as paid', ['14:00', [postal('A', '15:00', withoutPrice)]], [express('A')]],
  [
    'with free post, a paid one at its own price',
    ['14:00', [postal('A', '15:00'), postal('B', '16:00', paid)], {discountType: 'postal_delivery'}],
    [standard('A'), express('B')],
  ],
  [
    'with free post, no free one as paid',
    ['14:00', [postal('A', '16:00'), postal('B', '15:00', paid)], {discountType: 'postal_delivery'}],
    [standard('B')],
  ],
  ['one of a shared id', ['14:00', [postal('A'), postal('A', '15:00', paid)]], [standard('A')]],
])('post offers %s', (_what, request, expected) => {
  expect(offer(...request)).toEqual(expected);
});

test('couriers come first, and what isn’t available not at all', () => {
  const courier = {deliveryOption: mockNhsDeliveryOption, availability: {isAvailable: true}};
  const unavailable = {...postal('A'), availability: {isAvailable: false}};
  expect(
    offer('14:00', [unavailable, postal('B'), courier, {...courier, ...{availability: {isAvailable: false}}}]),
  ).toEqual([`${mockNhsDeliveryOption.id}: 4 Hour Timeslot, undefined`, standard('B')]);
});

// The cut-off is what the clocks show, also on the days when they change.
test.each([
  ['2023-06-21T12:59:59Z', true],
  ['2023-06-21T13:00Z', false],
  ['2023-06-20T23:30Z', true],
  ['2024-03-31T12:59Z', true],
  ['2024-03-31T13:00Z', false],
  ['2024-10-27T13:59Z', true],
  ['2024-10-27T14:00Z', false],
])('at %s it is before two in London: %s', (now, expected) => {
  expect(beforeDeliveryProviderCutoffTime(new Date(now), postal('A', '14:00'))).toBe(expected);
});
