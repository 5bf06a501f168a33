/*
 * Defines the requests that look for practices, nearby or by text. The paging fields are declared
 * once and spread into the other two models, so a change to them reaches all three requests.
 */
import {integer, model, modelValidator, opaqueText, optional, text, type Validated} from '@kelvo/validation';

export const nearestGpRequestModel = model({
  count: optional(integer()),
  page: optional(integer()),
});
export type NearestGpRequest = Validated<typeof nearestGpRequestModel>;
export const validateNearestGpRequest = modelValidator(nearestGpRequestModel);

/**
 * A request without a postcode passes, so whoever handles it needs an answer for that case.
 */
export const nearestGpToPostcodeRequestModel = model({
  postcode: optional(text()),
  ...nearestGpRequestModel,
});
export type NearestGpToPostcodeRequest = Validated<typeof nearestGpToPostcodeRequestModel>;
export const validateNearestGpToPostcodeRequest = modelValidator(nearestGpToPostcodeRequestModel);

export const gpListRequestModel = model({
  /** The text to search for. */
  q: opaqueText(),
  ...nearestGpRequestModel,
});
export type GpListRequest = Validated<typeof gpListRequestModel>;
export const validateGpListRequest = modelValidator(gpListRequestModel);
