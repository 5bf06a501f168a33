import {
  isAddressExcludedFromDPD,
  isBirminghamPostcode,
  isLondonPostcode,
  validateIsAddressServiceableLookup,
} from './postcodeAreas';

test('couriers know their areas', () => {
  const postcodes = [
    'SW1A 1AA',
    'EC1A 1BB',
    'BR1 1AA',
    'WD17 1AA',
    'SW',
    'B1 1AA',
    'WV1 1AA',
    'LS1 1AA',
    'sw1a 1aa',
    ' 1AA',
    '',
  ];
  expect(postcodes.filter(isLondonPostcode)).toEqual(['SW1A 1AA', 'EC1A 1BB', 'BR1 1AA', 'WD17 1AA', 'SW']);
  expect(postcodes.filter(isBirminghamPostcode)).toEqual(['B1 1AA', 'WV1 1AA']);
});

test('DPD leaves out the islands and the Highlands', () => {
  const excluded =
    'IV1 1AA,HS1 2AB,ZE1 0AA,JE2 3AB,IM1 1AA,GY1 1AA,BT1 1AA,AB55 5AA,AB36 8AA,PA20 1AA,PA78 1AA,PH19 1AA,PH26 1AA,PH50 1AA,KW17 1AA,KA27 1AA,FK17 1AA,IV11AA'.split(
      ',',
    );
  const served =
    'IV63 6AA,HS10 1AA,IM99 1AA,AB10 1AA,PA80 1AA,PA2 1AA,PH27 1AA,PH45 1AA,KW18 1AA,KA26 1AA,FK1 1AA,SW1A 1AA'.split(
      ',',
    );
  expect([...excluded, ...served].filter(postcode => isAddressExcludedFromDPD({postcode}))).toEqual(excluded);
});

test('a postcode is enough to ask whether a courier comes', () => {
  const ask = (value: unknown) => validateIsAddressServiceableLookup({value, options: {parse: true}});
  expect(ask({postcode: 'sw1a 1aa', line2: null, postTown: ''})).toEqual({
    value: {postcode: 'SW1A 1AA', line2: null, postTown: ''},
    errors: [],
  });
  expect(ask({line1: '1 The Mall'}).errors).toHaveLength(1);
});
