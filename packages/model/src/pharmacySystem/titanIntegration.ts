export const TitanCreationMethod = {
  Integration: 'Integration',
  /** Entered by hand in Titan. */
  Manual: 'Manual',
} as const;
export type TitanCreationMethod = (typeof TitanCreationMethod)[keyof typeof TitanCreationMethod];

export const TitanIntegrationStatus = {
  NotTriggered: 'NotTriggered',
  PendingValidation: 'PendingValidation',
  Validated: 'Validated',
  ValidationFailed: 'ValidationFailed',
  Succeeded: 'Succeeded',
  Failed: 'Failed',
} as const;
export type TitanIntegrationStatus = (typeof TitanIntegrationStatus)[keyof typeof TitanIntegrationStatus];
