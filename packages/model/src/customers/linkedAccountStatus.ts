export const LinkedAccountStatusTypes = {
  /** The account to which others are linked. */
  Primary: 'primary',
  Secondary: 'secondary',
  Unlinked: 'unlinked',
} as const;
export type LinkedAccountStatusTypes = (typeof LinkedAccountStatusTypes)[keyof typeof LinkedAccountStatusTypes];
