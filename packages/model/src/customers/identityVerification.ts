export const KnownUserIdentityVerificationProviderName = {
  Trulioo: 'Trulioo',
  NHSLogin: 'NHS Login',
} as const;
export type KnownUserIdentityVerificationProviderName =
  (typeof KnownUserIdentityVerificationProviderName)[keyof typeof KnownUserIdentityVerificationProviderName];

export const ExternalIdentityVerificationStatus = {
  Failed: 'Failed',
  Passed: 'Passed',
} as const;
export type ExternalIdentityVerificationStatus =
  (typeof ExternalIdentityVerificationStatus)[keyof typeof ExternalIdentityVerificationStatus];

export const externalIdentityVerificationStatusToNullOrBoolean = (status?: string | null): boolean | null =>
  status ? status === ExternalIdentityVerificationStatus.Passed : null;

/** What one source of the provider says of the person; a detail that it confirmed is true or filled. */
export interface IdentityMatch {
  givenNames?: unknown;
  familyNames?: unknown;
  dateOfBirth?: unknown;
  addressPostcode?: unknown;
}

export interface IdentityVerificationOperations<Input, Answer extends {results: IdentityMatch[]}> {
  verifyIdentityWithVerificationProvider: (input: Input) => Promise<Answer>;
  storeIdentityVerificationResult: (
    providerName: KnownUserIdentityVerificationProviderName,
    record: {userId: string; result: boolean; data: Answer},
  ) => Promise<unknown>;
}

/** Asks the provider, and stores its answer before giving the outcome. */
export async function verifyIdentity<Input, Answer extends {results: IdentityMatch[]}>(
  userId: string,
  input: Input,
  operations: IdentityVerificationOperations<Input, Answer>,
): Promise<boolean> {
  const data = await operations.verifyIdentityWithVerificationProvider(input);
  const confirmsNameAnd = (detail: 'dateOfBirth' | 'addressPostcode') =>
    data.results.some(match => match.givenNames && match.familyNames && match[detail]);
  const result = confirmsNameAnd('dateOfBirth') && confirmsNameAnd('addressPostcode');
  await operations.storeIdentityVerificationResult(KnownUserIdentityVerificationProviderName.Trulioo, {
    userId,
    result,
    data,
  });
  return result;
}
