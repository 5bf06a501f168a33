import {
  createKeys,
  deleteKeys,
  getKeyAttributes,
  isSensorAvailable,
  signWithOptions,
} from '@sbaiahmed1/react-native-biometrics';
import type {BiometricKeys} from './biometricKeys';

export const biometricKeys: BiometricKeys = {
  isSensorAvailable: async () => (await isSensorAvailable()).available,
  exist: async () => (await getKeyAttributes()).exists,
  create: async () => (await createKeys()).publicKey,
  remove: async () => (await deleteKeys()).success,
  async sign({text, prompt}) {
    const {success, signature} = await signWithOptions({
      data: text,
      promptTitle: prompt,
      cancelButtonText: 'Cancel',
      disableDeviceFallback: true,
    });
    return success ? signature : undefined;
  },
};
