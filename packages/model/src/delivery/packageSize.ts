import {array, integer, model, modelValidator, opaqueText, real, text, type Validated} from '@kelvo/validation';

const packageSizeModel = model({
  name: text(),
  sizeXCm: integer(),
  sizeYCm: integer(),
  sizeZCm: integer(),
  weightKg: real(),
});
export type PackageSize = Validated<typeof packageSizeModel>;
export const validateCreatePackageSize = modelValidator(packageSizeModel);

/** "Small (20cm x 15cm x 10cm - 0.5kg)" */
export const formatPackageSize = ({name, sizeXCm, sizeYCm, sizeZCm, weightKg}: PackageSize) =>
  `${name} (${sizeXCm}cm x ${sizeYCm}cm x ${sizeZCm}cm - ${weightKg}kg)`;

export const validateDeletePackageSizeQuery = modelValidator({ids: array(opaqueText())});
