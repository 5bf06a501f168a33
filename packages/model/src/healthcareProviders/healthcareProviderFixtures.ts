/*
 * Builds sample healthcare providers that differ in their order, pricing, delivery and
 * notification settings. All but the NHS and the generic provider go through one helper, which
 * fills in the common fields, so each call states just what is particular to it. Several fixtures
 * hold the very same nested objects, such as the orders or the markup pricing: changing one in
 * place would change the others, so copy before altering.
 */
import {OrderDiscountReason} from '../pricing/orderDiscount';
import type {HealthcareProvider} from './healthcareProvider';
import {getHealthcareProviderBranding} from './healthcareProviderBranding';
import {HealthcareProviderAccessScope, OrderCostCalculationMethod} from './healthcareProviderConfiguration';
import {KnownHealthcareProviderId} from './knownHealthcareProviderId';
import {KnownPharmacyBranchIds} from './pharmacyBranch';

/** Some leave out what a valid provider needs, as old records do. */
export interface HealthcareProviderFixture extends Omit<HealthcareProvider, 'configuration' | 'dateCreated'> {
  /**
   * Typed loosely so that incomplete configurations compile. The price is that the compiler won't
   * report a misspelt or missing setting in a fixture.
   */
  configuration: Record<string, unknown>;
  dateCreated?: Date;
}

/**
 * With || an empty variable counts as unset and the fallback applies. Expo fills in EXPO_PUBLIC_
 * variables where the full process.env name is written out, so don't read them through a computed
 * key.
 */
const pharmacyTel = process.env.EXPO_PUBLIC_PHARMACY_TEL || '+442079460000';
const partnerSite = process.env.EXPO_PUBLIC_PARTNER_SITE || 'https://partners.kelvo.example';
const clinicStreet = process.env.EXPO_PUBLIC_CLINIC_STREET || '1 Clinic Street';
const clinicPostcode = process.env.EXPO_PUBLIC_CLINIC_POSTCODE || 'EC1A 1BB';

/**
 * Taken once when the module loads, so the fixtures that use it have equal dates, but the date
 * differs from run to run.
 */
const dateCreated = new Date();

const getSupport = (providerId: string) => ({
  pharmacyTel,
  termsAndConditionsLink: `${partnerSite}/${providerId.toLowerCase()}/terms`,
});

/**
 * Configuration is taken out of the other fields so that it is merged with the support and
 * branding defaults and doesn't replace them. The merge is one level deep: a caller that passes
 * its own support replaces that whole section. The remaining fields are spread last, so they win
 * over the defaults, even when their value is undefined.
 */
const partner = (
  id: string,
  name: string,
  {configuration, ...fields}: Partial<HealthcareProviderFixture>,
): HealthcareProviderFixture => ({
  id,
  name,
  isPrivateProvider: true,
  isPartner: true,
  dateCreated,
  configuration: {support: getSupport(id), branding: getHealthcareProviderBranding(id), ...configuration},
  ...fields,
});

// The prescriber enters the address, the patient is told the price and chooses the delivery.
const orders = {
  orderCostCalculationMethod: OrderCostCalculationMethod.dynamicDuringOrder,
  isRepeatMedicationsAvailable: false,
  isDeliveryAddressEnteredOnOrderCreation: true,
  isDeliveryOptionEnteredOnOrderCreation: false,
};
/**
 * Adds two required flags that the plain orders above leave out.
 */
const ordersOfToday = {...orders, isAutoDeliveryEnabled: false, isPrescriptionProvidedExternally: false};

// The prescriber chooses the delivery as well.
const ordersWithDelivery = {
  ...orders,
  orderCostCalculationMethod: OrderCostCalculationMethod.overallCost,
  isDeliveryOptionEnteredOnOrderCreation: true,
};

const notifications = {sendOrderOnHoldNotification: true, suppressAllCommsToCustomer: false};

/**
 * Both price fields start as null and the given ones replace them: bundle(0, 300, {cost: 400}) has
 * cost 400 and markup null. An upperLimit of null leaves the range open. Where a list has several
 * bundles, each starts at the limit where the one before ends, so move both numbers together.
 */
const bundle = (lowerLimit: number, upperLimit: number | null, price: {cost?: number; markup?: number}) => ({
  lowerLimit,
  upperLimit,
  cost: null,
  markup: null,
  ...price,
});

/**
 * Follows the same pattern as the bundles: ranges join end to end and a maxDistance of null leaves
 * the last one open.
 */
const distance = (minDistance: number, maxDistance: number | null, cost: number | null) => ({
  minDistance,
  maxDistance,
  cost,
});

/**
 * The three numbers fit together: 900 with 50 per cent added is 1350, the base price. Changing one
 * alone breaks that match.
 */
const medicationPlusMarkup = {
  pricingEngine: 'medication_plus_markup',
  basePrice: 1350,
  basePriceBreakpoint: 900,
  markupPercentage: 50,
};

/**
 * Written out in full because the helper would mark it as a private partner and add branding.
 */
export const mockNhsHealthcareProvider: HealthcareProviderFixture = {
  id: KnownHealthcareProviderId.NHS,
  name: 'NHS',
  isPrivateProvider: false,
  isPartner: false,
  dateCreated,
  configuration: {
    orders: {
      orderCostCalculationMethod: OrderCostCalculationMethod.prescribableCharges,
      isRepeatMedicationsAvailable: true,
      isDeliveryAddressEnteredOnOrderCreation: false,
      isDeliveryOptionEnteredOnOrderCreation: false,
    },
    pricing: {pricingEngine: 'prescribable_charges'},
    support: getSupport(KnownHealthcareProviderId.NHS),
    notifications,
  },
};

/**
 * The empty price leaves both cost and markup null, in one bundle that covers the whole range from
 * 0.
 */
export const mockReveruHealthcareProvider = partner(KnownHealthcareProviderId.Reveru, 'Reveru', {
  configuration: {
    orders: {
      ...ordersOfToday,
      discountDetails: {
        discountNote: 'Reveru invoiced order (items & delivery)',
        discountType: 'invoice_paid',
        discountReason: OrderDiscountReason.PaymentFreeCheckout,
      },
    },
    pricing: {pricingEngine: 'medication_plus_markup_v2', bundles: [bundle(0, null, {})]},
    accessScope: [],
    notifications,
  },
});

/**
 * Its single bundle starts at 644, not 0, and sets cost and markup together.
 */
export const mockReveruAcuteHealthcareProvider = partner(KnownHealthcareProviderId.ReveruAcute, 'Reveru Acute', {
  patientFacingName: 'Reveru',
  configuration: {
    orders: {...orders, isAutoDeliveryEnabled: false},
    pricing: {pricingEngine: 'medication_plus_markup_v2', bundles: [bundle(644, null, {cost: 965, markup: 50})]},
    accessScope: [HealthcareProviderAccessScope.Portal],
    notifications,
  },
});

export const mockDidozerHealthcareProvider = partner(KnownHealthcareProviderId.Didozer, 'Didozer', {
  prescriptionMaxDispensesAllowed: 1,
  configuration: {
    orders: ordersWithDelivery,
    pricing: {
      pricingEngine: 'medication_bundle_cost_plus_delivery_v2',
      bundles: [bundle(0, 300, {cost: 400}), bundle(300, 351, {cost: 600}), bundle(351, null, {markup: 100})],
    },
    notifications: {sendOrderOnHoldNotification: false, suppressAllCommsToCustomer: false},
  },
});

/**
 * Has the same id as the Didozer fixture above, so a store keyed by id can hold just one of the
 * two. Unlike that one it sets no limit on dispenses, and its delivery range from 12 upwards has
 * no cost.
 */
export const mockDidozerHealthcareProviderNewConfig = partner(KnownHealthcareProviderId.Didozer, 'Didozer', {
  configuration: {
    orders: {...ordersWithDelivery, isAutoDeliveryEnabled: false, isPrescriptionProvidedExternally: false},
    pricing: {
      pricingEngine: 'medication_bundle_cost_plus_delivery_v2',
      bundles: [bundle(0, 400, {cost: 900}), bundle(400, 1999, {markup: 200}), bundle(1999, null, {markup: 150})],
      additionalFeeInPence: 100,
      deliveryCostMatrix: [distance(0, 12, 495), distance(12, null, null)],
    },
    accessScope: [],
    notifications,
    address: {line1: clinicStreet, postTown: 'London', postcode: clinicPostcode},
  },
});

export const mockZodozHealthcareProvider = partner(KnownHealthcareProviderId.Zodoz, 'Viroduzezuz Uziriduzure', {
  shortName: 'Zodoz',
  configuration: {orders, pricing: medicationPlusMarkup},
});

/**
 * Sets no pricing, so the configuration validator has no engine to look up.
 */
export const mockDodiV21HealthcareProvider = partner(KnownHealthcareProviderId.DodiV21, 'Dodi V21', {
  configuration: {orders},
});

export const mockViroriHealthcareProvider = partner(KnownHealthcareProviderId.Virori, 'Virori', {
  configuration: {orders},
});

/**
 * Has to be spread first in a configuration, so that the sections named after it win.
 */
const partnerOfToday = {orders: ordersOfToday, accessScope: [], notifications, dateCreated};

export const mockVazedazHealthcareProvider = partner(KnownHealthcareProviderId.Vazedaz, 'Vazedaz', {
  prescriptionMaxDispensesAllowed: 1,
  configuration: {...partnerOfToday, pricing: medicationPlusMarkup},
});

/**
 * Orders and notifications replace the shared sections whole, which is why orders spreads
 * ordersOfToday again before its changes. This is the one fixture with automatic delivery on and
 * all messages to the customer suppressed.
 */
export const mockRozorEraHealthcareProvider = partner(KnownHealthcareProviderId.RozorEra, 'Rozor Era', {
  configuration: {
    ...partnerOfToday,
    orders: {...ordersOfToday, isAutoDeliveryEnabled: true, pharmacyBranchId: KnownPharmacyBranchIds.Manchester},
    pricing: medicationPlusMarkup,
    notifications: {sendOrderOnHoldNotification: true, suppressAllCommsToCustomer: true},
  },
});

/**
 * The first two bundles nearly meet: 467 with 100 per cent added is 934, against the fixed cost of
 * 935 below that limit.
 */
export const mockVaredeZezaHealthCareProvider = partner(KnownHealthcareProviderId.VaredeZeza, 'VaredeZeza', {
  configuration: {
    ...partnerOfToday,
    pricing: {
      pricingEngine: 'medication_plus_markup_v2',
      bundles: [
        bundle(0, 467, {cost: 935}),
        bundle(467, 5000, {markup: 100}),
        bundle(5000, 10000, {markup: 50}),
        bundle(10000, null, {markup: 33}),
      ],
      deliveryCostMatrix: [distance(0, 12, 250), distance(12, 25, 500), distance(25, null, 750)],
    },
  },
});

/**
 * Here 623 with 50 per cent added is 934.5, again close to the fixed cost of 935.
 */
export const mockRozadiZivaduHealthCareProvider = partner(KnownHealthcareProviderId.RozadiZivadu, 'Rozadi Zivadu', {
  configuration: {
    ...partnerOfToday,
    pricing: {
      pricingEngine: 'medication_plus_markup_v2',
      bundles: [bundle(0, 623, {cost: 935}), bundle(623, null, {markup: 50})],
      deliveryCostMatrix: [distance(0, 12, 400), distance(12, 25, 750), distance(25, null, 900)],
    },
  },
});

/**
 * Built without the helper, so its configuration stays empty, with no support or branding, and it
 * has no creation date.
 */
export const mockGenericHealthcareProvider: HealthcareProviderFixture = {
  id: 'test_generic_hcp',
  name: 'Generic HCP',
  shortName: 'Generic HCP',
  isPrivateProvider: true,
  isPartner: false,
  configuration: {},
};

/**
 * A child of the Zodoz provider that has a configuration of its own. The explicit undefined
 * overrides the shared date in the helper's final spread; leaving the key out would keep the date.
 */
export const mockZuredorezuDevoHealthcareProvider = partner(
  KnownHealthcareProviderId.ZuredorezuDevo,
  'Zuredorezu Devo Clinic',
  {
    shortName: 'Zuredorezu Devo',
    parentId: KnownHealthcareProviderId.Zodoz,
    dateCreated: undefined,
    configuration: {orders, pricing: medicationPlusMarkup},
  },
);
