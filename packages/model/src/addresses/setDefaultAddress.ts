import {model, modelValidator, text, type Validated} from '@kelvo/validation';

export const setDefaultAddressModel = model({addressId: text()});
export type SetDefaultAddress = Validated<typeof setDefaultAddressModel>;
export const validateSetDefaultAddress = modelValidator(setDefaultAddressModel);
