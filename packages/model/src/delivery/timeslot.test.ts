import {DateTime} from 'luxon';
import {createTimeslot, formatTimeslot, formatTimeslotDay, parseTimeslot} from './timeslot';

const inLondon = (text: string) => DateTime.fromISO(text, {zone: 'Europe/London'});

test.each([
  ['2023-06-20T10:00', 240, '2023-06-20T10:00:00+01:00#PT4H'],
  ['2022-12-20T10:00', 90, '2022-12-20T10:00:00Z#PT1H30M'],
  ['2022-12-20T10:00', 45, '2022-12-20T10:00:00Z#PT45M'],
  ['2022-12-20T10:00', 1500, '2022-12-20T10:00:00Z#PT25H'],
  ['2022-12-20T10:00', 0, '2022-12-20T10:00:00Z#P0D'],
])('%s for %d minutes is %s, which reads back', (start, minutes, id) => {
  const slot = createTimeslot(inLondon(start), minutes);
  expect(slot.id).toBe(id);
  expect(parseTimeslot(id)).toEqual(slot);
});

test.each([
  ['abc', 'Timeslot ID (abc) invalid - expected 2 parts but got 1 parts'],
  ['a#b#c', 'Timeslot ID (a#b#c) invalid - expected 2 parts but got 3 parts'],
  ['soon#PT4H', 'Start of timeslot (soon) invalid - moment unable to parse'],
  ['2023-06-20T10:00:00Z#long', 'Duration of timeslot (long) invalid - moment unable to parse'],
])('%s is no timeslot', (id, message) => {
  expect(() => parseTimeslot(id)).toThrow(message);
});

describe('on Tuesday 20th December 2022', () => {
  beforeAll(() => jest.useFakeTimers({now: new Date('2022-12-20T23:30Z')}));
  afterAll(() => jest.useRealTimers());

  test.each([
    ['2022-12-20T10:00:00+00:00#PT4H', {}, '10:00 – 14:00'],
    // As the clocks of the slot show it, wherever they are.
    ['2022-12-20T10:00:00+05:00#PT4H', {}, '10:00 – 14:00'],
    ['2022-12-20T10:00:00Z#PT4H', {verbose: true}, 'Tuesday 20th December 2022 between 10:00 and 14:00'],
    ['2022-12-21T10:00:00Z#PT4H', {verbose: true, relative: true}, 'Tomorrow between 10:00 and 14:00'],
  ])('%s with %j is "%s"', (id, options, label) => {
    expect(formatTimeslot(id, options)).toBe(label);
    expect(formatTimeslot(parseTimeslot(id), options)).toBe(label);
  });

  test.each([
    ['2022-12-20T00:00Z', {relative: true}, 'Today'],
    ['2022-12-21T23:59Z', {relative: true}, 'Tomorrow'],
    ['2022-12-22T00:00Z', {relative: true}, 'Thursday, 22nd December'],
    ['2022-12-19T23:59Z', {relative: true}, 'Monday, 19th December'],
    ['2022-12-21T10:00Z', {}, 'Wednesday 21st December 2022'],
    ['2022-12-21T10:00Z', {on: true}, 'on Wednesday 21st December 2022'],
    ['2022-12-23T10:00Z', {on: true}, 'Friday, 23rd December'],
  ])('the day of %s with %j is "%s"', (start, options, label) => {
    expect(formatTimeslotDay(new Date(start), options)).toBe(label);
    expect(formatTimeslotDay(inLondon(start), options)).toBe(label);
  });
});
