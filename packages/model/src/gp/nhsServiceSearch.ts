/*
 * Checks an answer from the NHS's directory and turns each organisation in it into a
 * GeneralPractice. Validation has to come first: Contacts and Metrics arrive as JSON text, and the
 * conversion reads them as the arrays that the validator has parsed. The validators nest, so one
 * call on the whole answer also checks the organisations, their contacts and their metrics.
 */
import {
  array,
  bool,
  integer,
  json,
  model,
  opaqueText,
  optional,
  properties,
  real,
  type Validated,
} from '@kelvo/validation';
import type {GeneralPractice} from './generalPractice';

// The NHS's directory of health organisations. Its answers hold more than stands here.

export const nhsServiceSearchResponseValueContactModel = model({
  OrganisationContactType: opaqueText(),
  OrganisationContactMethodType: opaqueText(),
  OrganisationContactValue: opaqueText(),
});
/**
 * With true, fields that the model doesn't name raise no error: the tests pass a contact that also
 * has an availability type.
 */
export const validateNhsServiceSearchResponseValueContact = properties(nhsServiceSearchResponseValueContactModel, true);

export const nhsServiceSearchResponseValueMetricModel = model({
  MetricID: integer(),
  Value: opaqueText(),
});
export const validateNhsServiceSearchResponseValueMetric = properties(nhsServiceSearchResponseValueMetricModel, true);

/** One organisation. */
export const nhsServiceSearchResponseValueModel = model({
  OrganisationID: opaqueText(),
  OrganisationName: opaqueText(),
  OrganisationType: opaqueText(),
  OrganisationSubType: opaqueText(),
  OrganisationStatus: opaqueText(),
  OrganisationAliases: array(opaqueText()),
  IsPimsManaged: bool(),
  Address1: optional(opaqueText()),
  Address2: optional(opaqueText()),
  Address3: optional(opaqueText()),
  City: opaqueText(),
  County: optional(opaqueText(undefined, 0)),
  Postcode: opaqueText(),
  Latitude: real(),
  Longitude: real(),
  /** Its ODS code, by an earlier name. */
  NACSCode: opaqueText(),
  CCG: array(opaqueText()),
  URL: optional(opaqueText(undefined, 0)),
  Contacts: optional(json(array(validateNhsServiceSearchResponseValueContact))),
  Metrics: optional(json(array(validateNhsServiceSearchResponseValueMetric))),
});
export type NhsServiceSearchResponseValue = Validated<typeof nhsServiceSearchResponseValueModel>;
export const validateNhsServiceSearchResponseValue = properties(nhsServiceSearchResponseValueModel, true);

export const nhsServiceSearchResponseModel = model({
  '@odata.count': integer(),
  tracking: optional(opaqueText()),
  value: array(validateNhsServiceSearchResponseValue),
});
export type NhsServiceSearchResponse = Validated<typeof nhsServiceSearchResponseModel>;
export const validateNhsServiceSearchResponse = properties(nhsServiceSearchResponseModel, true);

/** Tells whether a practice sends prescriptions electronically. */
const EPS_METRIC = 10051;

/**
 * Takes the first contact that is both primary and of the given method. The default covers an
 * organisation without Contacts, and a failed search gives text as well, so the caller can go on
 * to replace without a check.
 */
const primaryContact = ({Contacts = []}: NhsServiceSearchResponseValue, method: 'Telephone' | 'Email' | 'Fax') =>
  Contacts.find(
    contact => contact.OrganisationContactType === 'Primary' && contact.OrganisationContactMethodType === method,
  )?.OrganisationContactValue ?? '';

/**
 * The id arrives as text, so '43012' becomes the number 43012. Aliases and CCG are read by
 * position: where the entry is absent, gpPracticeName or parentName is undefined, which the
 * practice model allows. The overrides and noThirdPartyRequests are fixed here and not read from
 * the directory, so writing the result over a stored practice would reset them.
 */
const toPractice = (organisation: NhsServiceSearchResponseValue): GeneralPractice => ({
  id: Number(organisation.OrganisationID),
  address1: organisation.Address1,
  address2: organisation.Address2 || '',
  address3: organisation.Address3 || '',
  city: organisation.City,
  county: organisation.County,
  postcode: organisation.Postcode,
  gpPracticeName: organisation.OrganisationAliases[0],
  name: organisation.OrganisationName,
  phone: primaryContact(organisation, 'Telephone').replace(' ', ''),
  email: primaryContact(organisation, 'Email'),
  fax: primaryContact(organisation, 'Fax').replace(' ', ''),
  latitude: organisation.Latitude,
  longitude: organisation.Longitude,
  odsCode: organisation.NACSCode,
  website: organisation.URL,
  type: organisation.OrganisationType,
  subType: organisation.OrganisationSubType,
  status: organisation.OrganisationStatus,
  isPimsManaged: organisation.IsPimsManaged,
  isEpsEnabled: !!organisation.Metrics?.some(({MetricID, Value}) => MetricID === EPS_METRIC && Value === 'Yes'),
  parentOdsCode: '',
  parentName: organisation.CCG[1],
  emailOverride: '',
  phoneNumberOverride: '',
  noThirdPartyRequests: false,
});

/**
 * Keeps the order and number of the organisations. It filters none out, whatever their type or
 * status.
 */
export const generalPracticesFromNhsServiceSearchResponse = ({value}: NhsServiceSearchResponse): GeneralPractice[] =>
  value.map(toPractice);
