import {validateNewEmailAddress} from './newEmail';
import {calculateTimeLeft, isPasswordLockoutData} from './passwordLockout';

test.each([
  [{newEmail: 'ann@lee.uk', confirmNewEmail: ' ann@lee.uk '}, []],
  [{newEmail: 'ann@lee.uk', confirmNewEmail: 'Ann@lee.uk'}, ['Please ensure both email addresses match.']],
  [{newEmail: 'ann@lee.uk'}, ['Enter a valid email address', 'Please ensure both email addresses match.']],
  [{confirmNewEmail: 'ann@lee.uk'}, ['Enter a valid email address']],
])('a new e-mail address as %j: %j', (value, texts) => {
  const {errors} = validateNewEmailAddress()({value, options: {parse: true}});
  expect(errors.map(({text}) => text)).toEqual(texts);
});

test('the time left of a lock-out, in whole units', () => {
  jest.useFakeTimers({now: new Date('2024-03-05T10:00:00Z')});
  const later = new Date('2024-03-06T11:01:01.500Z');
  const expected = {days: 1, hours: 1, minutes: 1, seconds: 1};
  for (const moment of [later, later.toISOString(), later.getTime()]) {
    expect(calculateTimeLeft(moment)).toEqual(expected);
  }
  expect(calculateTimeLeft(Date.now())).toBeUndefined();
  expect(calculateTimeLeft('soon')).toBeUndefined();
  jest.useRealTimers();
});

test('a lock-out is known by its type', () => {
  expect(isPasswordLockoutData({type: 'password_lockout_data'})).toBe(true);
  expect(isPasswordLockoutData({type: 'other'})).toBe(false);
  expect(isPasswordLockoutData({})).toBe(false);
});
