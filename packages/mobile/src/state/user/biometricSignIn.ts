import {biometricKeys} from '../../platform/biometricKeys';
import {randomUuid} from '../../platform/randomUuid';
import {asyncStorageGetData, asyncStorageStoreData} from '../storage/asyncStorage';

/** Whether the device has a sensor that knows somebody. */
export const checkDeviceBiometricSupport = async (): Promise<{available: boolean}> => ({
  available: await biometricKeys.isSensorAvailable(),
});

const owner = 'biometricKeysOwner';

/** Whose finger the phone's key pair has signed for: while it is new, nobody's, and they may decline it after all. */
export const storeKeysOwner = (customerId?: string): Promise<void> =>
  asyncStorageStoreData({key: owner, value: customerId ?? 'nobody'});

/** Whether the phone can sign for this customer: its one key pair may be another's, who uses the phone too. */
export async function biometricKeysExist(customerId: string): Promise<boolean> {
  const known = await asyncStorageGetData(owner);
  return (!known || known === customerId) && biometricKeys.exist();
}

/** What the device signs for one sign-in: never the same text twice. */
export const formatSignaturePayload = (): string => `${Math.round(Date.now() / 1000)}-${randomUuid()}`;
