import {model, modelValidator, text, type Validated} from '@kelvo/validation';

/** Somebody lives where the pharmacy doesn't deliver yet. */
export const joinWaitingListModel = model({
  email: text(),
  postcode: text(),
});
export type JoinWaitingList = Validated<typeof joinWaitingListModel>;
export const validateJoinWaitingList = modelValidator(joinWaitingListModel);
