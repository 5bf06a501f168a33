import {model, modelValidator, opaqueText, type Validated} from '@kelvo/validation';

export const setTagModel = model({
  tag: opaqueText(),
  /** Of the record that gets the tag. */
  id: opaqueText(),
});
export type SetTag = Validated<typeof setTagModel>;
export const validateSetTag = modelValidator(setTagModel);
