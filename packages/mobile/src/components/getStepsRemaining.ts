import type {Customer} from '@kelvo/model';
import {PrivateToNhsSteps} from '../state/onboarding/onboardingTypes';

/** What a private patient has given towards NHS services, and how much is left to give. */
export function getStepsRemaining(customer: Partial<Customer> = {}) {
  const {addressLine1, addressPostTown, addressPostcode, mobile, landline, gp} = customer;
  const stepsCompleted = new Map<PrivateToNhsSteps, boolean>([
    [PrivateToNhsSteps.Address, Boolean(addressLine1 && addressPostTown && addressPostcode)],
    [PrivateToNhsSteps.Mobile, Boolean(mobile || landline)],
    [PrivateToNhsSteps.Gp, Boolean(gp)],
    [PrivateToNhsSteps.Exemption, Boolean(customer.exemptionUpdated)],
    [PrivateToNhsSteps.Nomination, customer.nominationConsent === true],
  ]);
  return {stepsCompleted, stepsRemaining: [...stepsCompleted.values()].filter(isDone => !isDone).length};
}
