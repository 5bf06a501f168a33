/*
 * Checks the validators of discounts, order items, engine configurations and priced orders, and
 * the conversion of order items into pricing items. A table runs one value through one validator
 * and compares the faults, each written as the path of the field and the id of the error. Separate
 * tests then cover which engine names a configuration accepts and how amounts become pence.
 */
import type {Validator} from '@kelvo/validation';
import {faults} from '../testing';
import {validateOrderDiscountDetails} from './orderDiscount';
import {
  orderItemPricingModelFromOrderItem,
  orderItemPricingModelFromOrderItemPrescribableViewModel,
  validateOrderItemPricingModel,
} from './orderItemPricing';
import {validatePricingEngineOrderItemModel, validatePricingEngineOrderModel} from './orderPricing';
import {pricingEngineOrder, pricingEngineOrderItem} from './pricingEngine';
import {
  medicationBundleCostPlusDeliveryPricingEngineConfigurationModel,
  medicationPlusMarkupPricingEngineConfigurationModel,
  validateMedicationPlusMarkupPricingEngineV2ConfigurationModel,
  validatePrescribableChargesPricingEngineConfigurationModel,
} from './pricingEngineConfiguration';

/**
 * The smallest item that passes, spread into the cases below so that each differs from it in one
 * respect.
 */
const item = {unit: 'tablet', quantity: 28, genericProductId: 'generic'};
/**
 * A single bundle without an upper limit; `markup` is left out because it is optional.
 */
const bundles = [{lowerLimit: 0, upperLimit: null, cost: 500}];

// Each row holds a title, the validator, the value and the expected faults; an empty list means
// that the value is accepted. `feeInPence` in the delivery cost row shows that a configuration
// tolerates a member it doesn't know.
test.each<[string, Validator, unknown, string[]]>([
  [
    'a discount without a note',
    validateOrderDiscountDetails,
    {discountType: 'half_price', discountReason: 'other', discountNote: ''},
    ['discountType EXPECTED_VALUE', 'discountNote STRING_TOO_SHORT'],
  ],
  ['an item without a schedule', validateOrderItemPricingModel, {...item, cdType: null}, []],
  ['an item of a known schedule', validateOrderItemPricingModel, {...item, cdType: '2-3'}, []],
  ['an item of an unknown schedule', validateOrderItemPricingModel, {...item, cdType: '6'}, ['cdType EXPECTED_VALUE']],
  [
    'a bundle without its lower limit',
    validateMedicationPlusMarkupPricingEngineV2ConfigurationModel,
    {pricingEngine: 'medication_plus_markup_v2', bundles: [{upperLimit: null, cost: 5}]},
    ['bundles[0].lowerLimit EXPECTED_REAL'],
  ],
  [
    'a band of delivery costs',
    validatePrescribableChargesPricingEngineConfigurationModel,
    {
      pricingEngine: 'prescribable_charges_v3',
      prescriptionCharge: 990,
      deliveryCostMatrix: [{cost: 495, minDistance: 0, maxDistance: null}],
      feeInPence: 100,
    },
    [],
  ],
  [
    'an order with its bundles',
    validatePricingEngineOrderModel,
    {pricingEngine: 'medication_bundle_cost_plus_delivery_v2', orderItems: [item], bundles},
    [],
  ],
  [
    'an order without its charge',
    validatePricingEngineOrderModel,
    {pricingEngine: 'prescribable_charges', orderItems: [item]},
    ['prescriptionCharge EXPECTED_REAL'],
  ],
  [
    'an order with the engine of an item',
    validatePricingEngineOrderModel,
    {pricingEngine: 'medication_plus_markup', orderItems: [item]},
    ['pricingEngine EXPECTED_VALUE'],
  ],
  [
    'an item with its bundles',
    validatePricingEngineOrderItemModel,
    {pricingEngine: 'medication_plus_markup_v2', orderItem: item, bundles},
    [],
  ],
  [
    'an item without its markup',
    validatePricingEngineOrderItemModel,
    {pricingEngine: 'medication_plus_markup', orderItem: item, basePrice: 1, basePriceBreakpoint: 2},
    ['markupPercentage EXPECTED_REAL'],
  ],
])('%s is checked', (_what, validate, value, expected) => {
  expect(faults(validate, value)).toEqual(expected);
});

// Guards the split of engine names between configurations: a name added to the engine lists must
// turn up under the right one.
test('each configuration accepts the names of its own engines only', () => {
  // The value holds nothing but the name, so other required members are reported too. Looking for
  // the one fault on `pricingEngine` keeps those out of the answer.
  const accepted = (configuration: Validator) =>
    [...pricingEngineOrder, ...pricingEngineOrderItem].filter(
      pricingEngine => !faults(configuration, {pricingEngine}).includes('pricingEngine EXPECTED_VALUE'),
    );
  // The comparison depends on the order of `pricingEngineOrder`: its first five names belong to
  // prescribable charges and the rest to bundle cost plus delivery.
  expect(accepted(validatePrescribableChargesPricingEngineConfigurationModel)).toEqual(pricingEngineOrder.slice(0, 5));
  expect(accepted(medicationBundleCostPlusDeliveryPricingEngineConfigurationModel)).toEqual(
    pricingEngineOrder.slice(5),
  );
  // The model is passed here without its `validate` counterpart, since it is a validator in its
  // own right.
  expect(accepted(medicationPlusMarkupPricingEngineConfigurationModel)).toEqual(['medication_plus_markup']);
  expect(accepted(validateMedicationPlusMarkupPricingEngineV2ConfigurationModel)).toEqual([
    'medication_plus_markup_v2',
  ]);
});

test('an item is priced in pence', () => {
  // `setPrice` and `state` must not reach the pricing item, and the 1999 is already in pence, so
  // it stays as it is.
  const orderItem = {...item, costToCustomer: 1999, setPrice: 5, state: 'packed'};
  expect(orderItemPricingModelFromOrderItem(orderItem)).toEqual({...item, costToCustomer: 1999});
  // These amounts are multiplied by a hundred, even when they arrive as text: '19.99' becomes
  // 1999. Rounding matters, because 1.15 * 100 is 114.99999999999999 in floating point and cutting
  // it off would give 114 instead of 115. A missing unit becomes an empty text and a missing
  // quantity 0.
  expect(
    orderItemPricingModelFromOrderItemPrescribableViewModel({
      genericProductId: 'generic',
      estimatedTariffPrice: 0.5,
      costWholesale: '19.99',
      costToCustomer: 1.15,
    }),
  ).toEqual({
    unit: '',
    quantity: 0,
    genericProductId: 'generic',
    estimatedTariffPrice: 50,
    costWholesale: 1999,
    costToCustomer: 115,
  });
});
