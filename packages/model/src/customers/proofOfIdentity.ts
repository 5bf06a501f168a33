import {enumValue, isoDateTime, modelValidator, opaqueText} from '@kelvo/validation';

export const IdentityType = {
  Passport: 'PASSPORT',
  DriversLicence: 'DRIVERSLICENCE',
  IdentityCard: 'IDENTITYCARD',
} as const;
export type IdentityType = (typeof IdentityType)[keyof typeof IdentityType];

/** Why staff turn down a photo of an identity document. */
export const RejectPhotoIdReason = {
  PoorImageQuality: 'POOR_IMAGE_QUALITY',
  IncorrectDetails: 'INCORRECT_DETAILS',
  WrongTypeOfId: 'WRONG_TYPE_OF_ID',
} as const;
export type RejectPhotoIdReason = (typeof RejectPhotoIdReason)[keyof typeof RejectPhotoIdReason];
export const validRejectIdReasons = Object.values(RejectPhotoIdReason);

export const RejectPhotoIdReasonDisplayNames: Readonly<Record<RejectPhotoIdReason, string>> = {
  POOR_IMAGE_QUALITY: 'Poor image quality',
  INCORRECT_DETAILS: 'Incorrect details',
  WRONG_TYPE_OF_ID: 'Wrong type of ID',
};

export const validateProofOfIdentityRejection = modelValidator({
  id: opaqueText(),
  customerId: opaqueText(),
  proofOfIdentityFileId: opaqueText(),
  /** The user id of a member of staff. */
  rejectedBy: opaqueText(),
  rejectedAt: isoDateTime(),
  rejectionReason: enumValue(RejectPhotoIdReason),
});

export const validateRejectProofOfIdentity = modelValidator({rejectionReason: enumValue(RejectPhotoIdReason)});
