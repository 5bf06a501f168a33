import {bool, enumValue, model, modelValidator, opaqueText, optional, type Validated} from '@kelvo/validation';

/** Whether the card's bank recognised the cardholder: yes, no, unavailable or attempted. */
export const Authentication3dsResponse = {
  Y: 'Y',
  N: 'N',
  U: 'U',
  A: 'A',
} as const;
export type Authentication3dsResponse = (typeof Authentication3dsResponse)[keyof typeof Authentication3dsResponse];

/** Whether the card takes part in 3-D Secure: yes, no or unavailable. */
export const Enrolled3dsResponse = {
  Y: 'Y',
  N: 'N',
  U: 'U',
} as const;
export type Enrolled3dsResponse = (typeof Enrolled3dsResponse)[keyof typeof Enrolled3dsResponse];

export const response3dsModel = model({
  authenticationResponse: enumValue(Authentication3dsResponse),
  cryptogram: optional(opaqueText()),
  downgraded: bool(),
  enrolled: enumValue(Enrolled3dsResponse),
  exemption: optional(opaqueText()),
  signatureValid: optional(opaqueText()),
  version: optional(opaqueText()),
  xid: optional(opaqueText()),
});
export type Response3ds = Validated<typeof response3dsModel>;
export const validateResponse3ds = modelValidator(response3dsModel);
