import type {ApiClient} from './apiClient';

export class SettingsStore {
  constructor(readonly api: ApiClient) {}

  getMapsSettings(): Promise<{mapApiKey: string}> {
    return this.api.get({url: '/settings/maps'});
  }

  getPaymentSettings(): Promise<{checkoutDotComPublicKey: string}> {
    return this.api.get({url: '/settings/payment'});
  }
}
