import {createPublicKey, verify} from 'node:crypto';
import * as library from '@sbaiahmed1/react-native-biometrics';
import {Platform} from 'react-native';
import {biometricKeys} from './biometricKeys';
import {biometricKeys as phoneKeys} from './biometricKeys.native';
import {phoneScreen} from './phoneScreen';

jest.mock('@sbaiahmed1/react-native-biometrics', () => ({
  deleteKeys: jest.fn(async () => ({success: true})),
  signWithOptions: jest.fn(),
}));

test('a text is signed with the created key once the patient touches the sensor, and not when they cancel', async () => {
  const publicKey = await biometricKeys.create();
  const request = {text: '1785312000-8b6f', prompt: 'Sign in'};

  const signing = biometricKeys.sign(request);
  await shown('Sign in');
  phoneScreen.press('Touch the sensor');
  const signature = Buffer.from((await signing) ?? '', 'base64');
  const key = createPublicKey({key: Buffer.from(publicKey, 'base64'), format: 'der', type: 'spki'});
  expect(verify('sha256', Buffer.from(request.text), key, signature)).toBe(true);

  const refused = biometricKeys.sign(request);
  await shown('Sign in');
  phoneScreen.press('Cancel');
  expect(await refused).toBeUndefined();

  expect(await biometricKeys.remove()).toBe(true);
  expect(await biometricKeys.exist()).toBe(false);
  expect(await biometricKeys.sign(request)).toBeUndefined();
});

test.each([
  ['android', 'SIGNATURE_CREATION_FAILED', 1],
  ['android', 'USER_CANCELED', 0],
  // It gives the same answer for much else.
  ['ios', 'SIGNATURE_CREATION_FAILED', 0],
] as const)('on %s, keys that answer %s are deleted %i times', async (phone, errorCode, times) => {
  jest.replaceProperty(Platform, 'OS', phone);
  jest.mocked(library.deleteKeys).mockClear();
  jest.mocked(library.signWithOptions).mockResolvedValue({success: false, errorCode});
  expect(await phoneKeys.sign({text: '1785312000-8b6f', prompt: 'Sign in'})).toBeUndefined();
  expect(library.deleteKeys).toHaveBeenCalledTimes(times);
  jest.restoreAllMocks();
});

async function shown(words: string) {
  while (!phoneScreen.words().includes(words)) await new Promise(resolve => setImmediate(resolve));
}
