/*
 * Defines the set of image addresses for a provider and builds it from the provider's id. Nothing
 * is fetched, so an address says nothing about whether its image exists.
 */
import {model, modelValidator, optional, text, type Validated} from '@kelvo/validation';
import {KnownHealthcareProviderId} from './knownHealthcareProviderId';

/** The addresses of a provider's images. */
export const BrandingConfigurationValidationModel = model({
  emailBanner: text(),
  logoImageLight: optional(text()),
  logoImageDark: optional(text()),
  logoLight: text(),
  logoDark: text(),
  logoSymbol: text(),
  holidayEmailBanner: optional(text()),
});
export type BrandingConfiguration = Validated<typeof BrandingConfigurationValidationModel>;
export const validateBrandingConfiguration = modelValidator(BrandingConfigurationValidationModel);

const imageStore = process.env.EXPO_PUBLIC_BRANDING_IMAGES || 'https://branding.kelvo.example';

export function getHealthcareProviderBranding(providerId: string): BrandingConfiguration {
  // The id is both folder and file prefix, so 'Abc' gives a stem ending in /abc/abc. Lowercasing
  // covers the store's address too, so the images must be stored under lowercase paths.
  const stem = `${imageStore}/${providerId}/${providerId}`.toLowerCase();
  // This provider has no drawn logos.
  const logoType = providerId === KnownHealthcareProviderId.Didozer ? 'png' : 'svg';
  // For Didozer logoDark and logoImageDark come out the same, as do the light pair.
  return {
    logoDark: `${stem}-dark.${logoType}`,
    logoLight: `${stem}-light.${logoType}`,
    logoImageDark: `${stem}-dark.png`,
    logoImageLight: `${stem}-light.png`,
    logoSymbol: `${stem}-symbol.svg`,
    emailBanner: `${stem}-email-banner.png`,
    holidayEmailBanner: `${stem}-holiday-email-banner.png`,
  };
}
