import type {CreateRepeatRequest, RepeatRequest} from '@kelvo/model';
import {type ApiClient, path} from './apiClient';

export class RepeatRequestStore {
  constructor(readonly api: ApiClient) {}

  get(id: string): Promise<RepeatRequest> {
    return this.api.get({url: path`/repeat-requests/${id}`});
  }

  getRepeats(): Promise<RepeatRequest[]> {
    return this.api.getMultiple({url: '/repeat-requests', query: {sort: '-created'}});
  }

  createRequest(request: CreateRepeatRequest): Promise<RepeatRequest> {
    return this.api.create({url: '/repeat-requests', attributes: {...request}});
  }
}
