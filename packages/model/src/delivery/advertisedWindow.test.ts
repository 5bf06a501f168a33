import {isPostalDeliveryAvailableToday} from './advertisedWindow';
import {mockNhsPostalDeliveryOption} from './deliveryOptionFixtures';

const {deliveryConfiguration} = mockNhsPostalDeliveryOption;

function isOffered(from: string | undefined, to: string | undefined, time: string) {
  const monday = {isDeliveryAvailable: true, timeAvailableForSelectionFrom: from, timeAvailableForSelectionTo: to};
  return isPostalDeliveryAvailableToday(
    {deliveryConfiguration: {...deliveryConfiguration, monday}},
    // A Monday in summer.
    new Date(`2023-06-19T${time}+01:00`),
  );
}

test.each([
  ['09:00', '17:00', {'08:59:59.999': false, '09:00': true, '16:59:59.999': true, '17:00': false}],
  ['09:00', '00:00', {'08:59': false, '23:59:59.999': true}],
  ['09:00', undefined, {'08:59': false, '23:59:59.999': true}],
  [undefined, '17:00', {'00:00': true, '17:00': false}],
  ['00:00', '00:00', {'00:00': true, '23:59': true}],
  ['09:00', '0:00', {'00:00': false, '12:00': false}],
  ['14:00', '10:00', {'09:00': false, '12:00': false, '15:00': false}],
  [undefined, undefined, {'12:00': false}],
])('from %s to %s an option is offered at %j', (from, to, expected) => {
  const times = Object.keys(expected);
  expect(Object.fromEntries(times.map(time => [time, isOffered(from, to, time)]))).toEqual(expected);
});

test('a window without length is reported', () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  expect(isOffered('10:00', '10:00', '10:00')).toBe(false);
  expect(log.mock.calls).toEqual([
    [
      'Misconfigured: expected start time of Advertised Window to be before end time, but got:\n          { startTime: "10:00", endTime: "10:00", day: "Monday" }',
    ],
  ]);
  log.mockRestore();
});
