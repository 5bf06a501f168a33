/** The files that customers upload. */
export const FileType = {
  ProofOfIdentity: 'proof_of_identity',
  ExemptionEvidence: 'exemption_evidence',
} as const;
/**
 * The union of the values, such as 'proof_of_identity', not of the keys.
 */
export type FileType = (typeof FileType)[keyof typeof FileType];

/**
 * The values are distinct states, so an upload has one at a time.
 */
export const CustomerUploadStatus = {
  Processing: 'processing',
  Complete: 'complete',
  Failed: 'failed',
} as const;
export type CustomerUploadStatus = (typeof CustomerUploadStatus)[keyof typeof CustomerUploadStatus];
