import {model, modelValidator, text} from '@kelvo/validation';

/** A customer's interest in owning a share of the pharmacy through the crowdfunding platform. */
export const CrowdCubeStatus = {
  Interested: 'INTERESTED',
} as const;
export type CrowdCubeStatus = (typeof CrowdCubeStatus)[keyof typeof CrowdCubeStatus];
export const validCrowdCubeStatus = Object.values(CrowdCubeStatus);

export const registerCrowdCubeInterestedModel = model({email: text()});
export const validateRegisterCrowdCubeInterested = modelValidator(registerCrowdCubeInterestedModel);
