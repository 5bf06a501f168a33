/*
 * Turns a guest customer into a full user. The checks run first and each refusal is logged and
 * returned as an enum value, not thrown; then the password is changed, and last the customer is
 * stored with the new type and the agreement. What the final write yields goes back to the caller.
 * The caller supplies all storage and logging through `context`.
 */
import {type UpdateUserPasswordContext, UpdateUserPasswordError, updateUserPassword} from '../auth/updateUserPassword';
import {CustomerType} from '../customers/customerType';
import type {AppType} from '../security/appType';
import type {AuditParams} from '../security/auditParams';

/**
 * The members are the numbers 0, 1 and 2. `CustomerDoesNotExist` is 0 and therefore falsy, so
 * compare an answer with the members instead of testing its truth.
 */
export enum CompleteGuestCustomerRegistrationContextError {
  CustomerDoesNotExist,
  TermsAndConditionsNotAgreed,
  CustomerIsAlreadyFullyRegistered,
}

/**
 * Texts for the log. The `Record` type forces a text for each new reason.
 */
const refusalTexts: Record<CompleteGuestCustomerRegistrationContextError, string> = {
  [CompleteGuestCustomerRegistrationContextError.CustomerDoesNotExist]: 'Customer does not exist.',
  [CompleteGuestCustomerRegistrationContextError.TermsAndConditionsNotAgreed]:
    'Customer has not agreed to the terms and conditions.',
  [CompleteGuestCustomerRegistrationContextError.CustomerIsAlreadyFullyRegistered]:
    'Customer is already fully registered.',
};

/**
 * Replaces the `persistCustomerUpdate` of the password change with one that also takes the
 * agreement to the terms, so the same context can serve both steps.
 */
interface Operations<User extends {id: string}, Updated>
  extends Omit<UpdateUserPasswordContext<User>, 'persistCustomerUpdate'> {
  persistCustomerUpdate: (change: {
    update: {id: string; customerType: CustomerType; agreedTermsAndConditions?: boolean};
    auditParams: AuditParams;
  }) => Promise<Updated>;
  logError: (fields: {userId: string}, message: string) => void;
}

/** The guest sets a password and agrees to the terms, and is a full user from then on. */
export async function completeGuestCustomerRegistration<User extends {id: string}, Updated>({
  userId,
  completeGuestCustomerRegistrationCmd: {password, agreedTermsAndConditions},
  context,
  app,
}: {
  userId: string;
  completeGuestCustomerRegistrationCmd: {password: string; agreedTermsAndConditions?: boolean};
  context: Operations<User, Updated>;
  app: AppType;
}): Promise<Updated | CompleteGuestCustomerRegistrationContextError> {
  // Logs and returns the reason in one go, so that no refusal below goes unlogged.
  const refuse = (reason: CompleteGuestCustomerRegistrationContextError) => {
    context.logError({userId}, refusalTexts[reason]);
    return reason;
  };

  const customer = await context.getCustomerById(userId);
  if (!customer) return refuse(CompleteGuestCustomerRegistrationContextError.CustomerDoesNotExist);
  // An omitted agreement counts as a refusal, just like false. This comes before the check for a
  // full user, so a full user who didn't agree gets this reason.
  if (!agreedTermsAndConditions) {
    return refuse(CompleteGuestCustomerRegistrationContextError.TermsAndConditionsNotAgreed);
  }
  // Must stay ahead of the password change, or a full user could have the password replaced
  // through this route.
  if (customer.customerType === CustomerType.FullUser) {
    return refuse(CompleteGuestCustomerRegistrationContextError.CustomerIsAlreadyFullyRegistered);
  }

  // The password comes before the agreement is stored, so a failure here leaves the agreement
  // unwritten.
  const user = await updateUserPassword({userId, password, context, app});
  // The customer was found but the user wasn't. Callers get the same reason as for a missing
  // customer.
  if (user === UpdateUserPasswordError.UserDoesNotExist) {
    return refuse(CompleteGuestCustomerRegistrationContextError.CustomerDoesNotExist);
  }
  // The customer is named as responsible for the change, since guests complete their own
  // registration.
  return context.persistCustomerUpdate({
    update: {id: userId, customerType: CustomerType.FullUser, agreedTermsAndConditions},
    auditParams: {userResponsibleId: userId, app},
  });
}
