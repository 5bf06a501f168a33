// Without it nobody answers.
import './pharmacy';
import {ApiClient} from '../src/api/apiClient';
import {Stores} from '../src/api/stores';
import {installRequestStages} from '../src/state/session/requestStages';

/** Stores of their own, whose requests carry the token and whose answers are opened, as in the app. */
export function openStores(): Stores {
  const api = new ApiClient('rna');
  const stores = new Stores(api);
  installRequestStages(api.client, stores.auth, () => stores.auth.logout());
  return stores;
}
