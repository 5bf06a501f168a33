/*
 * Sends sample directory answers through the validator and then the conversion, the same two steps
 * a caller needs, and compares the practices that come out. The tests vary one complete sample
 * entry, in which Contacts and Metrics are JSON text because the model parses them from text.
 */
import {generalPracticesFromNhsServiceSearchResponse, validateNhsServiceSearchResponse} from './nhsServiceSearch';

const contact = (type: string, method: string, value: string) => ({
  OrganisationContactType: type,
  OrganisationContactMethodType: method,
  OrganisationContactValue: value,
  OrganisationContactAvailabilityType: 'Office hours',
});

/**
 * The secondary telephone number stands before the primary one, so a lookup that took the first
 * telephone would fail. LastUpdated isn't in the model and must raise no error.
 */
const riverside = {
  OrganisationID: '43012',
  OrganisationName: 'Riverside Practice',
  OrganisationType: 'GP',
  OrganisationSubType: 'GPB',
  OrganisationStatus: 'Visible',
  OrganisationAliases: ['Riverside', 'The Mill'],
  IsPimsManaged: true,
  Address1: '1 Mill Lane',
  City: 'Leeds',
  County: '',
  Postcode: 'LS1 1AA',
  Latitude: 53.8,
  Longitude: -1.5,
  NACSCode: 'B86001',
  CCG: ['15F', 'NHS Leeds'],
  URL: '',
  Contacts: JSON.stringify([
    contact('Secondary', 'Telephone', '0113 496 0999'),
    contact('Primary', 'Telephone', '0113 4960123'),
    contact('Primary', 'Email', 'hello@riverside.example'),
  ]),
  Metrics: JSON.stringify([{MetricID: 10051, Value: 'Yes', MetricName: 'EPS'}]),
  LastUpdated: 'today',
};

function practices(...organisations: object[]) {
  const {value, errors} = validateNhsServiceSearchResponse({
    value: {'@odata.context': 'search', '@odata.count': organisations.length, value: organisations},
  });
  // A malformed sample stops here and shows the validator's errors, before the conversion runs on
  // it.
  expect(errors).toEqual([]);
  return generalPracticesFromNhsServiceSearchResponse(value);
}

test('the NHS directory’s entry becomes a practice', () => {
  // The primary number '0113 4960123' loses its space, the first alias becomes gpPracticeName and
  // the second CCG entry becomes parentName.
  expect(practices(riverside)).toEqual([
    {
      id: 43012,
      name: 'Riverside Practice',
      gpPracticeName: 'Riverside',
      type: 'GP',
      subType: 'GPB',
      status: 'Visible',
      isPimsManaged: true,
      isEpsEnabled: true,
      address1: '1 Mill Lane',
      address2: '',
      address3: '',
      city: 'Leeds',
      postcode: 'LS1 1AA',
      latitude: 53.8,
      longitude: -1.5,
      odsCode: 'B86001',
      parentOdsCode: '',
      parentName: 'NHS Leeds',
      phone: '01134960123',
      email: 'hello@riverside.example',
      fax: '',
      emailOverride: '',
      phoneNumberOverride: '',
      noThirdPartyRequests: false,
    },
  ]);
});

test('a practice takes electronic prescriptions only where the directory says "Yes"', () => {
  // The right metric with "No", another metric with "Yes", and an empty list. With the untouched
  // sample first and an entry without Metrics last, five practices come out.
  const metrics = [[{MetricID: 10051, Value: 'No'}], [{MetricID: 10052, Value: 'Yes'}], []];
  const others = metrics.map(Metrics => ({...riverside, Metrics: JSON.stringify(Metrics)}));
  const found = practices(riverside, ...others, {...riverside, Metrics: undefined});
  expect(found.map(({isEpsEnabled}) => isEpsEnabled)).toEqual([true, false, false, false, false]);
});
