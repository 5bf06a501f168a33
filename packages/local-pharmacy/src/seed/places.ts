import type {Address, GeneralPractice} from '@kelvo/model';

/** [line 1, town, postcode, latitude, longitude] */
type Place = [string, string, string, number, number];

const address = (udprn: number, [line1, postTown, postcode, latitude, longitude]: Place): Address => ({
  udprn,
  line1,
  postTown,
  postcode,
  latitude,
  longitude,
});

export const seedAddresses = (): Address[] => [
  // A courier delivers on the same day.
  address(1001, ['1 Rosebery Avenue', 'London', 'EC1R 4RN', 51.5246, -0.1087]),
  address(1002, ['2 Rosebery Avenue', 'London', 'EC1R 4RN', 51.5247, -0.1089]),
  address(1003, ['14 Mare Street', 'London', 'E8 4RP', 51.5386, -0.0574]),
  // Two flats at one delivery point.
  {...address(1004, ['Flat 1, 20 Tooley Street', 'London', 'SE1 2QL', 51.5053, -0.0829]), umprn: 51},
  {...address(1004, ['Flat 2, 20 Tooley Street', 'London', 'SE1 2QL', 51.5053, -0.0829]), umprn: 52},
  // The post delivers.
  address(1005, ['8 Canal Street', 'Manchester', 'M1 3HE', 53.4777, -2.2362]),
  address(1006, ['3 Bridge Road', 'Penzance', 'TR18 2LT', 50.1188, -5.5376]),
  // Not in England.
  address(1007, ['5 Royal Mile', 'Edinburgh', 'EH1 1SG', 55.9503, -3.1883]),
];

export const practiceIds = {usual: 1, refusesOthers: 2, withoutElectronicPrescriptions: 3};

const practice = (
  id: number,
  gpPracticeName: string,
  [address1, city, postcode, latitude, longitude]: Place,
  rest: Partial<GeneralPractice> = {},
): GeneralPractice => ({
  id,
  odsCode: `E8${String(id).padStart(4, '0')}`,
  type: 'GP',
  subType: 'Practice',
  status: 'Active',
  isPimsManaged: false,
  isEpsEnabled: true,
  name: gpPracticeName.toUpperCase(),
  gpPracticeName,
  address1,
  city,
  postcode,
  latitude,
  longitude,
  phone: '020 7946 0100',
  email: `practice-${id}@example.com`,
  ...rest,
});

export const seedPractices = (): GeneralPractice[] => [
  practice(practiceIds.usual, 'Clerkenwell Medical Practice', ['Finsbury Way', 'London', 'EC1R 0LP', 51.5262, -0.1096]),
  practice(
    practiceIds.refusesOthers,
    'Hackney Road Surgery',
    ['230 Hackney Road', 'London', 'E2 7SJ', 51.5301, -0.0686],
    {noThirdPartyRequests: true},
  ),
  practice(
    practiceIds.withoutElectronicPrescriptions,
    'Old Paper Surgery',
    ['9 Quill Lane', 'London', 'SE1 3XF', 51.4987, -0.0837],
    {isEpsEnabled: false},
  ),
  practice(4, 'Canal Street Health Centre', ['40 Canal Street', 'Manchester', 'M1 3WD', 53.4771, -2.2341]),
  practice(5, 'Harbour Surgery', ['1 Quay Street', 'Penzance', 'TR18 4BD', 50.1171, -5.5345]),
  // Enough of one name that a search has a second page.
  ...Array.from({length: 14}, (_, index) =>
    practice(10 + index, `Park Surgery ${index + 1}`, [
      `${index + 1} Park Road`,
      'London',
      'N8 8TE',
      51.5788 + index / 1000,
      -0.1235,
    ]),
  ),
];
