import {isFeatureEnabled} from './features';
import {generateHumanFriendlyReferenceNumber} from './referenceNumber';

test('the Easter messages ended with their last moment', () => {
  jest.useFakeTimers({now: new Date('2021-04-05T00:00:00Z')});
  expect(isFeatureEnabled('EasterMessaging')).toBe(true);
  jest.setSystemTime(new Date('2021-04-05T00:00:00.001Z'));
  expect(isFeatureEnabled('EasterMessaging')).toBe(false);
  jest.useRealTimers();
});

test('a reference number can be read out, and is new each time', async () => {
  const reference = await generateHumanFriendlyReferenceNumber();
  expect(reference).toMatch(/^\d{4}-\d{4}-\d{4}-\d{4}$/);
  expect(await generateHumanFriendlyReferenceNumber()).not.toBe(reference);
});
