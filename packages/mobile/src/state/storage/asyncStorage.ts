import {logFailure} from '../../api/logFailure';
import {storage} from '../../platform/storage';

/**
 * The small things that the app keeps on the device from one start to the next, also over a sign-out. None of these
 * fails: the app goes on as if the write had happened, or as if nothing had been kept.
 */
export async function asyncStorageStoreData({key, value}: {key: string; value: string | object | null}): Promise<void> {
  try {
    await storage.set(key, typeof value === 'string' ? value : JSON.stringify(value));
  } catch (error) {
    logFailure(`Failed to store ${key} in the async store.`, error);
  }
}

export async function asyncStorageGetData(key: string): Promise<string | undefined> {
  try {
    return await storage.get(key);
  } catch (error) {
    logFailure(`Failed to get ${key} from the async store.`, error);
    return undefined;
  }
}

export async function asyncStorageRemoveItem(key: string): Promise<void> {
  try {
    await storage.remove(key);
  } catch (error) {
    logFailure(`Failed to remove ${key} from the async store.`, error);
  }
}
