import type {Customer} from '@kelvo/model';

/** A verified NHS patient no longer has their prescriptions sent to the pharmacy. */
export function showNominationRemoved(customer?: Customer): boolean {
  if (!customer) return false;
  const {nominationConsent, healthcareProviders, isNhsVerified} = customer;
  // A patient who was never asked has removed nothing.
  const isRemoved = nominationConsent !== undefined && nominationConsent !== true;
  const hasNhsProvider = healthcareProviders?.some(provider => !provider.isPrivateProvider) === true;
  return isRemoved && hasNhsProvider && isNhsVerified === true;
}

/** A private patient has asked to become an NHS patient too. */
export const showVerificationInProgressBanner = ({
  isPrivate,
  customer,
}: {
  isPrivate?: boolean;
  customer?: Customer;
}): boolean => isPrivate === true && customer?.nominationConsent === true && customer.isNhsVerified !== true;
