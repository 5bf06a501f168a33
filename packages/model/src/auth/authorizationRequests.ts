import {
  bool,
  enumValue,
  model,
  modelValidator,
  opaqueText,
  optional,
  partialProps,
  text,
  type Validated,
} from '@kelvo/validation';
import {referralFields} from '../registration/referralFields';
import {DelegatedAuthIdentityProvider} from './identityProvider';

/** Begins a sign-in: by a link sent to `username`, or with the identity provider. */
export const beginAuthRequestModel = model({
  client_id: opaqueText(),
  identity_provider: optional(enumValue(DelegatedAuthIdentityProvider)),
  redirect_uri: opaqueText(),
  scope: opaqueText(),
  state: optional(opaqueText()),
  username: optional(text()),
  welcome: optional(bool()),
  /** The address given at registration, which NHS login may not know. */
  registrationEmail: optional(text()),
  referrerId: optional(text()),
  ...referralFields,
});
export type BeginAuthRequest = Validated<typeof beginAuthRequestModel>;
export const validateBeginAuthRequest = modelValidator(beginAuthRequestModel);

export const completeAuthQueryModel = model({
  code: optional(opaqueText()),
  state: opaqueText(),
  linktype: optional(opaqueText()),
});
export type CompleteAuthQuery = Validated<typeof completeAuthQueryModel>;
/** Identity providers add parameters of their own. */
export const validateCompleteAuthQuery = partialProps(completeAuthQueryModel);
