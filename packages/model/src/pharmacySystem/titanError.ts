import {isoDateTime, model, modelValidator, opaqueText, optional, text, type Validated} from '@kelvo/validation';
import {validateQueryOptions} from '../rest/queryOptions';

export const TitanErrorType = {
  PrescriptionCustomerNotFoundError: 'PrescriptionCustomerNotFoundError',
  PrescriptionExistsError: 'PrescriptionExistsError',
  PrescriptionItemValidationError: 'PrescriptionItemValidationError',
  TitanArrivedError: 'TitanArrivedError',
  TitanArrivedPrescribableNotFoundError: 'TitanArrivedPrescribableNotFoundError',
  TitanArrivedPrescriberNotCompleteError: 'TitanArrivedPrescriberNotCompleteError',
  TitanErrorAddPatientFailed: 'TitanErrorAddPatientFailed',
  TitanErrorUpdatePatientFailed: 'TitanErrorUpdatePatientFailed',
  TitanErrorNominatePatientFailed: 'TitanErrorNominatePatientFailed',
  UncaughtError: 'UncaughtError',
  CreateTitanPatientFailed: 'CreateTitanPatientFailed',
} as const;
export type TitanErrorType = (typeof TitanErrorType)[keyof typeof TitanErrorType];

export const titanErrorRequestValidationModel = model({
  errorType: opaqueText(),
  errorDetails: opaqueText(),
  errorTime: isoDateTime(),
  customerId: opaqueText(),
  /** Of the electronic prescription, when the error concerns one. */
  epsTokenId: optional(opaqueText()),
  /** The pharmacy branch, as the NHS numbers its organisations. */
  odsCode: opaqueText(),
});
export type TitanErrorRequest = Validated<typeof titanErrorRequestValidationModel>;

export const titanErrorListFilterModel = model({
  searchQuery: optional(text()),
  odsCode: optional(text()),
});
export const validateTitanErrorListFilter = modelValidator(titanErrorListFilterModel);
/** The list can't be sorted by any field. */
export const validateTitanErrorListQuery = validateQueryOptions(validateTitanErrorListFilter, '');
