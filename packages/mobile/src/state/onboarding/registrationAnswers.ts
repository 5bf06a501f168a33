import type {RegistrationDetails} from '@kelvo/model';

/** What a registration under way takes over from its record. */
export const mapCurrentRegistrationDetails = (record: RegistrationDetails) => ({
  familyNames: record.familyNames,
  givenNames: record.givenNames,
  agreedTermsAndConditions: record.agreedTermsAndConditions,
  mobile: record.mobile,
  landline: record.landline,
  gp: record.gp,
  gpOdsCode: record.gpOdsCode,
  nhsNumber: record.nhsNumber,
  agreedNomination: record.agreedNomination,
  dateOfBirth: record.dateOfBirth,
  addressLine1: record.addressLine1,
  addressLine2: record.addressLine2,
  addressLine3: record.addressLine3,
  addressPostTown: record.addressPostTown,
  addressPostcode: record.addressPostcode,
  addressLatitude: record.addressLatitude,
  addressLongitude: record.addressLongitude,
  proofOfIdentityFileId: record.proofOfIdentityFileId,
  exemptionCode: record.exemptionCode,
  exemptionUpdated: record.exemptionUpdated,
});
export type MappedRegistrationDetails = ReturnType<typeof mapCurrentRegistrationDetails>;
