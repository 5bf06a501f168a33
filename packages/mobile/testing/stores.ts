import {ApiClient} from '../src/api/apiClient';
import {Stores} from '../src/api/stores';

/** Stores of their own, whose requests carry the token and whose answers are opened, as in a session. */
export function openStores(): Stores {
  const api = new ApiClient('rna');
  const stores = new Stores(api);
  api.client.interceptors.request.use(request => {
    const {accessToken} = stores.auth;
    if (accessToken) request.headers.setAuthorization(`Bearer ${accessToken}`);
    return request;
  });
  api.client.interceptors.response.use(response =>
    response.config.method === 'delete' ? response : (response.data?.attributes ?? response.data),
  );
  return stores;
}
