import {createPublicKey, verify} from 'node:crypto';
import {biometricKeys} from './biometricKeys';
import {phoneScreen} from './phoneScreen';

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

async function shown(words: string) {
  while (!phoneScreen.words().includes(words)) await new Promise(resolve => setImmediate(resolve));
}
