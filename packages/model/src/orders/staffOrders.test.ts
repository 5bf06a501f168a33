import type {Validator} from '@kelvo/validation';
import {faults} from '../testing';
import {validateCreateOrder} from './createOrder';
import {validateEditOrder} from './editOrder';
import {
  filterOnHoldReasonsByFeatureFlag,
  getCustomerOnHoldReasonDisplayName,
  OnHoldReason,
  validOnHoldReasons,
} from './onHoldReason';
import {orderHasChangedDuringCheckout} from './orderChecks';
import {orderItemViewModelFromOrderItem, validateCreateOrderItem, validateEditOrderItem} from './orderItem';
import {validateOrderSummaryQuery} from './orderSummaryQuery';

const newOrder = {customerId: 'customer', healthcareProviderId: 'NHS', packageSize: 'small'};
const edit = {packageSize: 'small'};
const newItem = {genericProductId: 'generic', unit: 'tablet', quantity: 28};
const pricing = {pricingEngine: 'medication_bundle_cost_plus_delivery', orderItems: [newItem], bundles: []};

test.each<[string, Validator, unknown, string[]]>([
  ['a new order', validateCreateOrder, {...newOrder, items: [newItem], chargeableItems: 0}, []],
  ['a new order with its prices', validateCreateOrder, {...newOrder, orderPricingDetails: pricing}, []],
  [
    'a new order whose prices name no engine',
    validateCreateOrder,
    {...newOrder, orderPricingDetails: {...pricing, pricingEngine: undefined}},
    ['orderPricingDetails.pricingEngine EXPECTED_VALUE'],
  ],
  [
    'a new order whose prices lack the engine’s own',
    validateCreateOrder,
    {...newOrder, orderPricingDetails: {...pricing, bundles: undefined, pricingEngine: 'prescribable_charges'}},
    ['orderPricingDetails.prescriptionCharge EXPECTED_REAL'],
  ],
  [
    'a new order with less than no charge',
    validateCreateOrder,
    {...newOrder, chargeableItems: -1},
    ['chargeableItems IN_RANGE'],
  ],
  [
    'a new order with half a charge',
    validateCreateOrder,
    {...newOrder, chargeableItems: 2.5},
    ['chargeableItems EXPECTED_INTEGER'],
  ],
  ['an edited order, left as it is', validateEditOrder, {...edit, chargeableItems: -1, orderPricingDetails: {}}, []],
  [
    'a new item flagged as a stored one',
    validateCreateOrderItem,
    {...newItem, isRefrigerated: true},
    ['isRefrigerated UNKNOWN_FIELD'],
  ],
  ['the date that orders were created', validateOrderSummaryQuery, {sort: [{key: 'created_at'}]}, []],
  ['another sort key', validateOrderSummaryQuery, {sort: [{key: 'id'}]}, ['sort[0].key EXPECTED_VALUE']],
])('%s is checked', (_what, validate, value, expected) => {
  expect(faults(validate, value)).toEqual(expected);
});

test('null takes the expected date from an item on hold', () => {
  const value = {id: 'item', unit: 'tablet', quantity: 28, onHoldExpectedResolutionDate: null};
  expect(validateEditOrderItem({value})).toEqual({value, errors: []});
});

test('staff edit amounts as text', () => {
  const item = {unit: 'tablet', quantity: 28, costToCustomer: 0, estimatedTariffPrice: 1250, onHoldNote: 'Ask'};
  expect(orderItemViewModelFromOrderItem(item)).toEqual({
    unit: 'tablet',
    quantity: 28,
    costToCustomer: '0',
    estimatedTariffPrice: '1250',
  });
});

test('patients read why an item waits in fewer words than staff', () => {
  const names = validOnHoldReasons.map(getCustomerOnHoldReasonDisplayName);
  expect(names.slice(0, 4)).toEqual(['Awaiting stock', 'Under review', 'Discontinued', 'Awaiting stock']);
  expect(new Set(names.slice(3))).toEqual(new Set(['Awaiting stock']));
  expect(getCustomerOnHoldReasonDisplayName('toString')).toBeUndefined();
});

test.each([
  [true, [OnHoldReason.MCSShortTerm, OnHoldReason.MCSLongTerm]],
  [false, [OnHoldReason.MCS]],
])('with the split MCS reasons on (%s) staff choose from %s', (isSplit, offered) => {
  const reasons = validOnHoldReasons.filter(reason => filterOnHoldReasonsByFeatureFlag(reason, isSplit));
  expect(reasons.filter(reason => reason.startsWith('MCS'))).toEqual(offered);
  expect(reasons).toHaveLength(validOnHoldReasons.length - 3 + offered.length);
});

test.each([
  ['the same items, in any order', ['b', 'a', 'a'], 'ready_to_order', false],
  ['an item less', ['a'], 'ready_to_order', true],
  ['an item more', ['a', 'b', 'c'], 'ready_to_order', true],
  ['another item', ['a', 'c'], 'ready_to_order', true],
  ['another state', ['a', 'b'], 'ordered', true],
])('the checkout began with %s: %s in state %s, so the order has changed: %s', (_what, itemIds, state, hasChanged) => {
  const order = {items: [{id: 'a'}, {id: 'b'}], state: 'ready_to_order'};
  expect(orderHasChangedDuringCheckout(order, itemIds, state)).toBe(hasChanged);
});
