import {array, email, model, modelValidator, opaqueText, optional, text, type Validated} from '@kelvo/validation';

// People who may become customers, known by their e-mail address.

export const createLeadModel = model({email: email()});
export type CreateLead = Validated<typeof createLeadModel>;
export const validateCreateLead = modelValidator(createLeadModel);

export const leadSearchModel = model({email: optional(text())});
export type LeadSearch = Validated<typeof leadSearchModel>;
export const validateLeadSearch = modelValidator(leadSearchModel);

export const sendInviteModel = model({email: text()});
export type SendInvite = Validated<typeof sendInviteModel>;
export const validateSendInvite = modelValidator(sendInviteModel);

export const getCampaignStatusValidationModel = model({
  campaignId: optional(opaqueText()),
  userEmails: array(email()),
});
export type GetCampaignStatus = Validated<typeof getCampaignStatusValidationModel>;
export const validateGetCampaignStatus = modelValidator(getCampaignStatusValidationModel);

/** Somebody lives where the pharmacy doesn't deliver yet. */
export const joinWaitingListModel = model({
  email: text(),
  postcode: text(),
});
export type JoinWaitingList = Validated<typeof joinWaitingListModel>;
export const validateJoinWaitingList = modelValidator(joinWaitingListModel);
