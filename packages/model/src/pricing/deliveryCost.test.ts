/*
 * Checks the price of a delivery, first from an option's fixed costs and then with a courier's
 * quote. The first table crosses kinds of order with kinds of option and patient, and the test
 * after it covers options without a price. The last group adds quotes and redeliveries, including
 * the failure when a quote is needed but there is none.
 */
import {
  mockDidozerDeliveryOption,
  mockDidozerDeliveryOptionPackfleet,
  mockNhsDeliveryOption,
  mockNhsPostalDeliveryOption,
} from '../delivery/deliveryOptionFixtures';
import {calculateOrderDeliveryCost, calculateOrderDeliveryCostWithRealtimeQuotedCost} from './deliveryCost';

/**
 * Each cost differs from the others, so a result tells which field it was read from.
 */
const costs = {
  standardCost: 100,
  refrigeratedCost: 200,
  scheduleTwoControlledCost: 300,
  scheduleThreeControlledCost: 400,
  safeCustodyControlledCost: 500,
  nonSafeCustodyControlledCost: 600,
  acuteCost: 700,
};
const nhs = {...mockNhsDeliveryOption, ...costs};
const partner = {...mockDidozerDeliveryOption, ...costs};
const post = {...mockNhsPostalDeliveryOption, ...costs};

const refrigerated = {isRefrigerated: true};

// Acute patients pay 700 with the NHS courier whatever the order holds, except for schedule 1,
// which stays at the standard 100. With a partner's courier or by post, being acute changes
// nothing.
test.each([
  ['nothing special', [{}], {nhs: 100, acuteNhs: 700, acutePartner: 100, acutePost: 100}],
  ['a cold chain', [refrigerated], {nhs: 200, acuteNhs: 700, acutePartner: 200, acutePost: 200}],
  ['schedule 1', [{cdType: '1'}], {nhs: 100, acuteNhs: 100, acutePartner: 100, acutePost: 100}],
  ['schedule 2', [{cdType: '2'}], {nhs: 300, acuteNhs: 700, acutePartner: 300, acutePost: 300}],
  ['schedule 3', [{cdType: '3'}], {nhs: 400, acuteNhs: 700, acutePartner: 400, acutePost: 400}],
  ['safe custody', [{cdType: '2-3'}], {nhs: 500, acuteNhs: 700, acutePartner: 500, acutePost: 500}],
  ['schedule 4 or 5', [{cdType: '4-5'}], {nhs: 600, acuteNhs: 700, acutePartner: 600, acutePost: 600}],
] as const)('delivery of an order with %s costs', (_what, orderItems, expected) => {
  const isAcuteCustomer = true;
  expect({
    nhs: calculateOrderDeliveryCost({orderItems, deliveryOption: nhs}),
    acuteNhs: calculateOrderDeliveryCost({orderItems, deliveryOption: nhs, isAcuteCustomer}),
    acutePartner: calculateOrderDeliveryCost({orderItems, deliveryOption: partner, isAcuteCustomer}),
    acutePost: calculateOrderDeliveryCost({orderItems, deliveryOption: post, isAcuteCustomer}),
  }).toEqual(expected);
});

// The fixture has no acute cost, so the price is undefined. A postal discount leaves it so,
// because the option is a realtime one, whereas a discount on all delivery gives 0. Without an
// option there is nothing to charge for.
test('an option without a price for the order costs nothing only when the discount says so', () => {
  const acute = {orderItems: [], deliveryOption: mockNhsDeliveryOption, isAcuteCustomer: true};
  expect(calculateOrderDeliveryCost(acute)).toBeUndefined();
  expect(calculateOrderDeliveryCost({...acute, discountType: 'postal_delivery'})).toBeUndefined();
  expect(calculateOrderDeliveryCost({...acute, discountType: 'all_delivery'})).toBe(0);
  expect(calculateOrderDeliveryCost({orderItems: []})).toBe(0);
});

describe('with a quote', () => {
  // Has the same fixed costs as the others, to show that they are ignored when the courier quotes.
  const quoting = {...mockDidozerDeliveryOptionPackfleet, ...costs};
  type Request = Omit<Parameters<typeof calculateOrderDeliveryCostWithRealtimeQuotedCost>[0], 'orderItems'>;
  // The order is empty, which counts as a standard one: hence the fixed cost of 100 in the cases
  // below.
  const price = (deliveryOption: typeof nhs, quotedCost?: number, more?: Partial<Request>) =>
    calculateOrderDeliveryCostWithRealtimeQuotedCost({
      orderItems: [],
      deliveryOptionWithAvailability: {deliveryOption, availability: {isAvailable: true, quotedCost}},
      ...more,
    });
  const isRedelivery = true;

  // The prices are worked out while the table is built, before a test runs. For a redelivery the
  // pence of the quote are dropped and 95 added: 1200 and 1299 both give 1295, and 99 gives 95.
  // Post ignores the quote, the redelivery and the acute patient alike, even when its cost model
  // is dynamic.
  test.each<[string, number | undefined, number]>([
    ['a courier with fixed costs keeps to them', price(nhs, 1234), 100],
    ['also for acute patients', price(nhs, 1234, {isAcuteCustomer: true}), 700],
    ['another takes what it quoted', price(quoting, 1234), 1234],
    ['less the discount', price(quoting, 1234, {discountType: 'realtime_delivery'}), 0],
    [
      'post has its own price',
      price({...post, costModel: 'dynamic'}, 1234, {isRedelivery, isAcuteCustomer: true}),
      100,
    ],
    ['a redelivery costs whole pounds and 95p', price(nhs, 1200, {isRedelivery}), 1295],
    ['even below the quote', price(quoting, 1299, {isRedelivery}), 1295],
    ['also below a pound', price(quoting, 99, {isRedelivery}), 95],
    ['less the discount', price(nhs, 1450, {isRedelivery, discountType: 'realtime_delivery'}), 0],
    ['or, without a quote, the fixed cost', price(nhs, 0, {isRedelivery}), 100],
  ])('%s', (_rule, cost, expected) => {
    expect(cost).toBe(expected);
  });

  // A redelivery is no way round the missing quote: without one it is priced like any other
  // delivery, and this courier has no fixed costs to fall back on.
  test.each([0, undefined])('a quote of %s is none, and the order can’t be priced', quotedCost => {
    // Keeps the expected error out of the test output and records it for the check below.
    const log = jest.spyOn(console, 'error').mockImplementation();
    expect(() => price(quoting, quotedCost, {isRedelivery})).toThrow(
      'Expected quotedCost on deliveryOptionWithAvailability to be defined.',
    );
    expect(log).toHaveBeenCalledWith(
      expect.stringMatching(/^Could not find quoted cost for delivery option: {"deliveryOption":{.*"Packfleet"/),
    );
    // Otherwise the console would stay silenced for tests that follow.
    log.mockRestore();
  });
});
