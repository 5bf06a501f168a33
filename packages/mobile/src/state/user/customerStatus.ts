import {
  type Customer,
  CustomerType,
  isCustomerEnrolled,
  isCustomerNhsPatient,
  isCustomerNominated,
  isIdentificationUploadRequired,
  KnownHealthcareProviderId,
} from '@kelvo/model';

export interface CurrentCustomerStatus {
  customer: Customer;
  isEnrolled: boolean;
  isNominated: boolean;
  isGuest: boolean;
  isPrivate: boolean;
  idUploadRequired: boolean;
  awaitingVerification: boolean;
  shouldShowPrivateToNhs: boolean;
  customerHasNhsProvider: boolean;
}

/** A patient with any provider besides the NHS counts as neither nominated nor asked for proof of identity. */
export function getCurrentCustomerStatus(customer: Customer): CurrentCustomerStatus {
  const {customerType, isNhsVerified, nominationConsent} = customer;
  const healthcareProviders = customer.healthcareProviders ?? [];
  const hasOtherProvider = healthcareProviders.some(({id}) => id !== KnownHealthcareProviderId.NHS);
  const isEnrolled = isCustomerEnrolled(customer);
  const isGuest = customerType === CustomerType.GuestUser;
  const isPrivate = !isGuest && healthcareProviders.some(({isPrivateProvider}) => isPrivateProvider);
  return {
    customer,
    isEnrolled,
    isNominated: !hasOtherProvider && isCustomerNominated(customer),
    isGuest,
    isPrivate,
    idUploadRequired: !isEnrolled && !hasOtherProvider && isIdentificationUploadRequired(customer),
    awaitingVerification: !isEnrolled && nominationConsent === true && isNhsVerified !== true,
    shouldShowPrivateToNhs: isPrivate && nominationConsent !== true && isNhsVerified !== true,
    customerHasNhsProvider: isCustomerNhsPatient(customer),
  };
}

export const capitalizeCustomerNames = (names: string): string =>
  names
    .split(' ')
    .map(name => name.charAt(0).toUpperCase() + name.slice(1))
    .join(' ');
