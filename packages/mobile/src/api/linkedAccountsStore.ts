import type {ApiClient} from './apiClient';

/** Someone for whom the patient also orders. The app only reads whether there is one. */
export type LinkedAccount = Record<string, unknown>;

export class LinkedAccountsStore {
  constructor(readonly api: ApiClient) {}

  getLinkedAccounts(): Promise<LinkedAccount[]> {
    return this.api.getMultiple({url: '/linked-accounts'});
  }
}
