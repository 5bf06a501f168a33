import {storage} from '../../platform/storage';
import {formatSignaturePayload} from './biometricSignIn';
import {LoginMethod} from './lastLogin';
import {readLastLogin, storeLastLogin} from './lastLoginRecord';

test('the device remembers how the patient last signed in', async () => {
  await storeLastLogin({method: LoginMethod.nhs, username: 'ann@example.com', id: '7'});
  expect(await storage.get('lastUserLoginDetails')).toBe('{"id":"7","username":"ann@example.com","method":"NHS"}');
  expect(await readLastLogin()).toEqual({id: '7', username: 'ann@example.com', method: 'NHS'});
  await storage.set('lastUserLoginDetails', '{"id":');
  expect(await readLastLogin()).toBeUndefined();
});

test('each biometric sign-in signs a text of its own, timed to the nearest second', () => {
  jest.spyOn(Date, 'now').mockReturnValue(1_767_225_600_500);
  const payloads = [formatSignaturePayload(), formatSignaturePayload()];
  for (const payload of payloads)
    expect(payload).toMatch(/^1767225601-[\da-f]{8}-[\da-f]{4}-4[\da-f]{3}-[89ab][\da-f]{3}-[\da-f]{12}$/);
  expect(new Set(payloads).size).toBe(2);
});
