import {bool, enumValue, model, modelValidator, optional, text, type Validated} from '@kelvo/validation';

export const isNhsLoginAvailableModel = model({email: text()});
export const validateIsNhsLoginAvailableModel = modelValidator(isNhsLoginAvailableModel);

export const useNhsLoginMethodModel = model({shouldUseNhsLogin: bool()});
export const validateUseNhsLoginMethod = modelValidator(useNhsLoginMethodModel);

/** Why staff take NHS login off an account. */
export const NhsLoginRemovalReason = {
  DifficultToUse: 'DIFFICULT_TO_USE',
  PreferKelvoLogin: 'PREFER_KELVO_LOGIN',
  IssueWithNewGp: 'ISSUE_WITH_NEW_GP',
  Other: 'OTHER',
} as const;
export type NhsLoginRemovalReason = (typeof NhsLoginRemovalReason)[keyof typeof NhsLoginRemovalReason];

export const NhsLoginRemovalReasonDisplayNames: Readonly<Record<NhsLoginRemovalReason, string>> = {
  DIFFICULT_TO_USE: 'Struggling to use NHS login',
  PREFER_KELVO_LOGIN: 'Prefer to use normal Kelvo email + password login',
  ISSUE_WITH_NEW_GP: 'NHS login issue due to changing GP',
  OTHER: 'Other',
};

export const removeNhsLoginValidationModel = model({
  reason: enumValue(NhsLoginRemovalReason),
  note: optional(text()),
});
export type RemoveNhsLoginRequest = Validated<typeof removeNhsLoginValidationModel>;
export const validateRemoveNhsLoginRequest = modelValidator(removeNhsLoginValidationModel);
