import {DeliveryCategory} from '@kelvo/model';
import {getDeliveryDetails} from './deliveryDates';

beforeEach(() => jest.useFakeTimers({now: new Date('2027-03-27T21:00:00Z')}));
afterEach(() => jest.useRealTimers());

// The clocks go forward in the night that follows.
test.each([
  [
    '2027-03-27T22:00:00Z',
    '2027-03-27T23:30:00Z',
    /^Arriving today by 23:30/,
    /^Saturday 27 March 2027 between 22:00 - 23:30/,
  ],
  ['2027-03-27T22:00:00Z', '2027-03-28T00:30:00Z', /^Arriving today by 0?0:30/, /^Saturday 27 March/],
  ['2027-03-28T09:00:00Z', '2027-03-28T11:00:00Z', /^Arriving tomorrow by 12:00/, /between 10:00 - 12:00$/],
  ['2027-03-29T09:00:00Z', '2027-03-29T11:00:00Z', /^Out for delivery$/, /^Monday 29 March/],
])('a courier from %s to %s', (start, end, title, timeslot) => {
  const attempt = {
    deliveryAttemptNumber: 1,
    type: DeliveryCategory.Realtime,
    realtimeEstimatedDeliveryTimes: {start, end},
  };
  expect(getDeliveryDetails(attempt)).toEqual({
    isRealtime: true,
    overviewDeliveryTitle: expect.stringMatching(title),
    deliveryTimeslot: expect.stringMatching(timeslot),
  });
});

test.each([
  [undefined, 'Tue 30 Mar 2027'],
  [{timestamp: '2027-04-01T09:00:00Z'}, 'Tue 30 - Thu 1 April 2027'],
])('the post until %p', (latest, deliveryTimeslot) => {
  const postalEstimatedDeliveryDates = {earliest: {timestamp: '2027-03-30T09:00:00Z'}, latest};
  const attempt = {deliveryAttemptNumber: 1, type: DeliveryCategory.Postal, postalEstimatedDeliveryDates};
  expect(getDeliveryDetails(attempt)?.deliveryTimeslot).toBe(deliveryTimeslot);
});
