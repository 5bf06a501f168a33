import {model, modelValidator, opaqueText} from '@kelvo/validation';

/** Products, packs and units are each found by one text, taken as typed. */
export const prescribableFilterModel = model({
  q: opaqueText(),
});
export const prescribablePackFilterModel = prescribableFilterModel;
export const unitOfMeasureFilterModel = prescribableFilterModel;

export const validatePrescribableFilter = modelValidator(prescribableFilterModel);
export const validatePrescribablePackFilter = modelValidator(prescribablePackFilterModel);
export const validateUnitOfMeasureFilter = modelValidator(unitOfMeasureFilterModel);
