import {asyncStorageGetData, asyncStorageStoreData} from '../storage/asyncStorage';
import type {LastUserLoginDetails} from './lastLogin';

const key = 'lastUserLoginDetails';

/** Outlasts a sign-out, so that the login screen knows who comes back and how they signed in. */
export const storeLastLogin = ({id, username, method}: LastUserLoginDetails): Promise<void> =>
  asyncStorageStoreData({key, value: {id, username, method}});

export async function readLastLogin(): Promise<LastUserLoginDetails | undefined> {
  const text = await asyncStorageGetData(key);
  try {
    return text ? JSON.parse(text) : undefined;
  } catch {
    return undefined;
  }
}
