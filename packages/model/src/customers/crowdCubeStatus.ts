/**
 * Offers the single status as constant, type and list.
 */
export const CrowdCubeStatus = {
  Interested: 'INTERESTED',
} as const;

export type CrowdCubeStatus = (typeof CrowdCubeStatus)[keyof typeof CrowdCubeStatus];

export const validCrowdCubeStatus = Object.values(CrowdCubeStatus);
