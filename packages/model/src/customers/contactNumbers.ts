import {mobilePhoneNumber, model, ukPhoneNumber} from '@kelvo/validation';
import {optionalOrNull} from '../validation/validators';

export const contactNumberFields = model({
  mobile: optionalOrNull(mobilePhoneNumber()),
  landline: optionalOrNull(ukPhoneNumber()),
});

/** Either number will do. Without one, both fields ask for it. */
export const needsContactNumber = ({mobile, landline}: {mobile?: string | null; landline?: string | null}) =>
  mobile || landline ? {} : {mobile: mobilePhoneNumber(), landline: ukPhoneNumber()};
