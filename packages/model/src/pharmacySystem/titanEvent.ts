import {any, isoDateTime, model, modelValidator, opaqueText, type Validated} from '@kelvo/validation';
import {optionalOrNull} from '../validation/validators';

/** What Titan, the dispensing system, tells the pharmacy's server. */
export const TitanEventType = {
  Arrived: 'arrived',
  Error: 'error',
  AddPatientSuccess: 'add_patient_success',
  AddPatientFailed: 'add_patient_failed',
  UpdatePatientFailed: 'update_patient_failed',
  ClinicallyPackaged: 'clinically_packaged',
  ClinicallyLabelled: 'clinically_labelled',
  ClinicallyChecked: 'clinically_checked',
  NominatePatientFailed: 'nominate_patient_failed',
  Returned: 'returned',
} as const;
export type TitanEventType = (typeof TitanEventType)[keyof typeof TitanEventType];

export const titanEventValidationModel = model({
  /** Of the dispensing site. */
  sitekey: opaqueText(),
  /** Titan may send kinds that are not known here. */
  event_type: opaqueText(),
  event_id: opaqueText(),
  event_time: optionalOrNull(isoDateTime()),
  encrypted_payload: optionalOrNull(opaqueText()),
  payload: optionalOrNull(any()),
  reference: optionalOrNull(opaqueText()),
});
export type TitanEvent = Validated<typeof titanEventValidationModel>;
export const validateTitanEvent = modelValidator(titanEventValidationModel);
