import {phoneScreen} from './phoneScreen';
import {storage} from './storage';

/** The phone's store of the app's one key pair, whose private key works only behind a fingerprint or a face. */
export interface BiometricKeys {
  isSensorAvailable(): Promise<boolean>;
  exist(): Promise<boolean>;
  /** Replaces the pair that exists and gives the new public key. */
  create(): Promise<string>;
  /** Whether there was anything to delete. */
  remove(): Promise<boolean>;
  /** Gives nothing when the patient cancels or isn't recognised. */
  sign(request: {text: string; prompt: string}): Promise<string | undefined>;
}

const algorithm = {name: 'RSASSA-PKCS1-v1_5', hash: 'SHA-256'};
const keptUnder = 'biometricKey';

export const biometricKeysStandIn = {isSensorAvailable: true};

/** Real signatures, so that the local pharmacy can check them; only the finger is a button. */
export const biometricKeys: BiometricKeys = {
  isSensorAvailable: async () => biometricKeysStandIn.isSensorAvailable,
  exist: async () => (await storage.get(keptUnder)) !== undefined,
  async create() {
    const {publicKey, privateKey} = await crypto.subtle.generateKey(
      {...algorithm, modulusLength: 2048, publicExponent: new Uint8Array([1, 0, 1])},
      true,
      ['sign', 'verify'],
    );
    await storage.set(keptUnder, JSON.stringify(await crypto.subtle.exportKey('jwk', privateKey)));
    return base64(await crypto.subtle.exportKey('spki', publicKey));
  },
  async remove() {
    const existed = await biometricKeys.exist();
    await storage.remove(keptUnder);
    return existed;
  },
  async sign({text, prompt}) {
    const kept = await storage.get(keptUnder);
    if (!kept) return undefined;
    const answer = await phoneScreen.ask({title: prompt, answers: ['Touch the sensor', 'Cancel']});
    if (answer === 'Cancel') return undefined;
    const key = await crypto.subtle.importKey('jwk', JSON.parse(kept), algorithm, false, ['sign']);
    return base64(await crypto.subtle.sign(algorithm, key, new TextEncoder().encode(text)));
  },
};

const base64 = (bytes: ArrayBuffer) => btoa(String.fromCharCode(...new Uint8Array(bytes)));
