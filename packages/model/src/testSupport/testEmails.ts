/*
 * Checks two email requests for tests; dateFrom is taken as text, not checked as a date.
 */
import {email, modelValidator, optional, text} from '@kelvo/validation';

export const validateTestGpEmailUpdateRequest = modelValidator({
  gpName: text(),
  email: optional(email()),
});

export const validateConfirmEmailSent = modelValidator({
  customerEmail: email(),
  dateFrom: text(),
  emailSubject: text(),
});
