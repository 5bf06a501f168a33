import {biometricKeys} from '../../platform/biometricKeys';
import {randomUuid} from '../../platform/randomUuid';

/** Whether the device has a sensor that knows somebody. */
export const checkDeviceBiometricSupport = async (): Promise<{available: boolean}> => ({
  available: await biometricKeys.isSensorAvailable(),
});

export const biometricKeysExist = (): Promise<boolean> => biometricKeys.exist();

/** What the device signs for one sign-in: never the same text twice. */
export const formatSignaturePayload = (): string => `${Math.round(Date.now() / 1000)}-${randomUuid()}`;
