/*
 * Defines the two requests that change a practice's contact details, one for the email address and
 * one for the UK phone number, each checked on its own.
 */
import {email, model, modelValidator, ukPhoneNumber, type Validated} from '@kelvo/validation';

export const updateGpEmailModel = model({email: email()});
export type UpdateGpEmail = Validated<typeof updateGpEmailModel>;
export const validateUpdateGpEmail = modelValidator(updateGpEmailModel);

export const updateGpPhoneNumberModel = model({phoneNumber: ukPhoneNumber()});
export type UpdateGpPhoneNumber = Validated<typeof updateGpPhoneNumberModel>;
export const validateUpdateGpPhoneNumber = modelValidator(updateGpPhoneNumberModel);
