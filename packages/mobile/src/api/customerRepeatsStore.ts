import {type CustomerRepeat, sortRepeatsByDueFirst} from '@kelvo/model';
import type {ApiClient} from './apiClient';

export class CustomerRepeatsStore {
  constructor(readonly api: ApiClient) {}

  async list(): Promise<CustomerRepeat[]> {
    return sortRepeatsByDueFirst(await this.api.getMultiple<CustomerRepeat>({url: '/customer-repeats'}));
  }
}
