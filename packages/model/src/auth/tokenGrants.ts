import {
  ExpectedValue,
  fail,
  is,
  joinIds,
  model,
  modelValidator,
  opaqueText,
  optional,
  text,
  type Validated,
  type Validator,
} from '@kelvo/validation';

export const GrantType = {
  AuthorizationCode: 'authorization_code',
  PasswordCredentials: 'password',
  RefreshToken: 'refresh_token',
} as const;
export type GrantType = (typeof GrantType)[keyof typeof GrantType];

export const authorizationCodeGrantRequestModel = model({
  grant_type: is(GrantType.AuthorizationCode),
  client_id: opaqueText(),
  redirect_uri: opaqueText(),
  code: opaqueText(),
});
export type AuthorizationCodeGrantRequest = Validated<typeof authorizationCodeGrantRequestModel>;
export const validateAuthorizationCodeGrantRequest = modelValidator(authorizationCodeGrantRequestModel);

export const passwordGrantRequestModel = model({
  grant_type: is(GrantType.PasswordCredentials),
  /** The e-mail address. */
  username: text(),
  password: opaqueText(),
  client_id: opaqueText(),
  /** Separated by spaces. */
  scope: optional(opaqueText()),
});
export type PasswordGrantRequest = Validated<typeof passwordGrantRequestModel>;
export const validatePasswordGrantRequest = modelValidator(passwordGrantRequestModel);

export const refreshGrantRequestModel = model({
  grant_type: is(GrantType.RefreshToken),
  client_id: opaqueText(),
  refresh_token: opaqueText(),
  scope: optional(opaqueText()),
});
export type RefreshGrantRequest = Validated<typeof refreshGrantRequestModel>;
export const validateRefreshTokenGrant = modelValidator(refreshGrantRequestModel);

export type TokenGrantRequest = AuthorizationCodeGrantRequest | PasswordGrantRequest | RefreshGrantRequest;

/** Takes the request as it was sent: nothing is trimmed, whatever the options say. */
export const validateTokenGrant: Validator<TokenGrantRequest> = ({value, field}) => {
  switch (Object(value).grant_type) {
    case GrantType.AuthorizationCode:
      return validateAuthorizationCodeGrantRequest({value, field});
    case GrantType.PasswordCredentials:
      return validatePasswordGrantRequest({value, field});
    case GrantType.RefreshToken:
      return validateRefreshTokenGrant({value, field});
    default:
      return fail({value, field: joinIds(field, 'grant_type')}, ExpectedValue, 'Unknown grant type');
  }
};
