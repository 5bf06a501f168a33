import {FeatureFlags} from '@kelvo/feature-flags';
import type {Records} from './records';
import {seedDeliveryOptions} from './seed/deliveryOptions';
import {seedPeople} from './seed/people';
import {seedAddresses, seedPractices} from './seed/places';
import {seedProviders} from './seed/providers';

/** What patients have today. The others (a forced update, a banner's words, an experiment) wait to be switched on. */
const features: FeatureFlags[] = [
  FeatureFlags.AutoCheckoutToggles,
  FeatureFlags.CheckoutPricingStylingV2,
  FeatureFlags.CheckoutV3,
  FeatureFlags.DefaultAddressSelectionUi,
  FeatureFlags.FreeDeliveryBannerWhenNoOrders,
  FeatureFlags.GooglePay,
  FeatureFlags.GPUnableToAcceptThirdPartyRequestsBanner,
  FeatureFlags.HRTPrePaymentCertificationExemption,
  FeatureFlags.InAppReviews,
  FeatureFlags.KelvoClinicMobileNav,
  FeatureFlags.PaymentMethods,
  FeatureFlags.PostcodeChecker,
  FeatureFlags.RedeliveryCharging,
  FeatureFlags.SelfServeContactDetails,
  FeatureFlags.SelfServeDeliveryAddresses,
  FeatureFlags.SelfServeGpUpdate,
  FeatureFlags.SelfServeUpdateEmail,
];

/** What the pharmacy knows when it opens. */
export function seed(): Records {
  const people = seedPeople();
  for (const [index, order] of people.flatMap(({orders}) => orders).entries()) order.number = `K-${100_001 + index}`;
  return {
    people,
    practices: seedPractices(),
    providers: seedProviders(),
    deliveryOptions: seedDeliveryOptions(),
    addresses: seedAddresses(),
    flags: {
      ...Object.fromEntries(features.map(feature => [feature, true])),
      // The prescribers without invoices: none.
      [FeatureFlags.PatientOrderInvoicing]: [],
    },
    signInLinks: new Map(),
    signInCodes: new Map(),
    mails: [],
    spentTokens: new Set(),
    photos: new Map(),
  };
}
