import {
  createKeys,
  deleteKeys,
  getKeyAttributes,
  isSensorAvailable,
  signWithOptions,
} from '@sbaiahmed1/react-native-biometrics';
import {Platform} from 'react-native';
import type {BiometricKeys} from './biometricKeys';

export const biometricKeys: BiometricKeys = {
  async isSensorAvailable() {
    const {available, fallbackUsed} = await isSensorAvailable();
    // Some Androids know a face too loosely to guard a key with it.
    return available && !fallbackUsed;
  },
  exist: async () => (await getKeyAttributes()).exists,
  // The one kind that both phones keep in a chip of its own.
  create: async () => (await createKeys(undefined, 'ec256')).publicKey,
  remove: async () => (await biometricKeys.exist()) && (await deleteKeys()).success,
  async sign({text, prompt}) {
    const {success, signature, errorCode} = await signWithOptions({
      data: text,
      promptTitle: prompt,
      // Else Android shows a sentence of the library's.
      promptSubtitle: '',
      cancelButtonText: 'Cancel',
      disableDeviceFallback: true,
    });
    // A finger that was added has ended the key for good: it goes, or the app would count on it.
    if (Platform.OS === 'android' && errorCode === 'SIGNATURE_CREATION_FAILED') await deleteKeys();
    return success ? signature : undefined;
  },
};
