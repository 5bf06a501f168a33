import {CustomerType} from '../customers/customerType';
import type {AppType} from '../security/appType';
import type {AuditParams} from '../security/auditParams';

export enum UpdateUserPasswordError {
  UserDoesNotExist,
}

type Found<T> = Promise<T | null | undefined>;

export interface UpdateUserPasswordContext<User extends {id: string}> {
  getUserById: (userId: string) => Found<User>;
  /** A customer and their user have the same id. */
  getCustomerById: (userId: string) => Found<{customerType?: CustomerType}>;
  persistUserPasswordChange: (
    userId: string,
    password: string,
    isTemporary: boolean,
    accessTokenId?: string,
  ) => Promise<unknown>;
  persistCustomerUpdate: (change: {
    update: {id: string; customerType: CustomerType};
    auditParams: AuditParams;
  }) => Promise<unknown>;
}

/** A guest who sets a password becomes a full user. */
export async function updateUserPassword<User extends {id: string}>({
  userId,
  password,
  context,
  app,
  accessTokenId,
}: {
  userId: string;
  password: string;
  context: UpdateUserPasswordContext<User>;
  app: AppType;
  accessTokenId?: string;
}): Promise<User | UpdateUserPasswordError> {
  const user = await context.getUserById(userId);
  if (!user) return UpdateUserPasswordError.UserDoesNotExist;

  await context.persistUserPasswordChange(user.id, password, false, accessTokenId);

  const customer = await context.getCustomerById(userId);
  if (customer?.customerType === CustomerType.GuestUser) {
    await context.persistCustomerUpdate({
      update: {id: userId, customerType: CustomerType.FullUser},
      auditParams: {userResponsibleId: userId, app},
    });
  }
  return user;
}
