/*
 * Runs one prescription through both create validators and compares the faults that each reports.
 * The record has what a partner needs and breaks the NHS rules in several ways at once, so the
 * contrast between the two models shows in a single test.
 */
import {faults} from '../testing';
import {validateCreateNHSPrescriptionModel, validateCreatePrivatePrescriptionModel} from './createPrescription';

const prescription = {
  givenNames: 'Ada',
  familyNames: 'Jones (née Smith)',
  dateOfBirth: '1980-01-01',
  mobile: null,
  healthcareProviderId: 'zovi_clinic',
  prescriptionReferenceNumber: 'A1B2C3-D4E5F6-00001',
};

test('clinics and the NHS are held to different details of a prescription', () => {
  const parse = {parse: true};
  const byClinic = {...prescription, email: 'ada@example.com'};
  expect(faults(validateCreatePrivatePrescriptionModel, byClinic, parse)).toEqual([]);
  // The faults are sorted, so the order in which fields are checked doesn't matter. The brackets
  // in the surname pass as plain text but not as a legal name.
  expect(faults(validateCreateNHSPrescriptionModel, byClinic, parse).sort()).toEqual([
    'email UNKNOWN_FIELD',
    'externalPrescriptionId EXPECTED_STRING',
    'familyNames FORBIDDEN_SPECIAL_CHARACTERS',
    'healthcareProviderId EXPECTED_VALUE',
  ]);
});
