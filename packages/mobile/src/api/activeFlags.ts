import {FeatureFlags} from '@kelvo/feature-flags';

/** A banner whose words the pharmacy writes while the app is out. */
export interface MessagingFlagValue {
  title?: string;
  body?: string;
  /** The banner's variation, such as "info". */
  type?: string;
  /** Opens when the banner is tapped. */
  link?: string;
  enabled?: boolean;
  hideLogo?: boolean;
}

export interface PublicHolidayInformationFlagValue {
  enabled: boolean;
  title?: string;
  subtitle?: string;
  repeatMedicationLastDate?: string;
  scheduleDeliveryLastDate?: string;
  button?: {url: string};
}

interface JsonFlags {
  [FeatureFlags.Messaging]: MessagingFlagValue;
  [FeatureFlags.PublicHolidayInformation]: PublicHolidayInformationFlagValue;
  /** The prescribers without invoices; a record switches invoices off for all. */
  [FeatureFlags.PatientOrderInvoicing]: string[] | {enabled: boolean};
}

/** The flags whose value is more than on or off. */
export const knownFlagValueTypes = [
  FeatureFlags.Messaging,
  FeatureFlags.PublicHolidayInformation,
  FeatureFlags.PatientOrderInvoicing,
] as const satisfies (keyof JsonFlags)[];

/** What is on for the current user. A flag that isn't there is off. */
export type ActiveFlags = Partial<JsonFlags & Record<Exclude<FeatureFlags, keyof JsonFlags>, boolean>>;
