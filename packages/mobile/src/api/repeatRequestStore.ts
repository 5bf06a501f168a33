import type {CustomerRepeat} from '@kelvo/model';
import {type ApiClient, path} from './apiClient';

/** What the patient asked their GP for. Dates are ISO 8601 texts. */
export interface RepeatRequest {
  requestId: string;
  noOfItems: number;
  created: string;
  processed?: string | null;
  completed?: string | null;
  /** These two come with a single request only. */
  items?: {id: string; description: string}[];
  note?: string | null;
}

export interface NewRepeatRequest {
  items: Pick<CustomerRepeat, 'genericProductId' | 'brandedProductId'>[];
  /** For the GP. */
  note?: string;
}

export class RepeatRequestStore {
  constructor(readonly api: ApiClient) {}

  get(id: string): Promise<RepeatRequest> {
    return this.api.get({url: path`/repeat-requests/${id}`});
  }

  getRepeats(): Promise<RepeatRequest[]> {
    return this.api.getMultiple({url: '/repeat-requests', query: {sort: '-created'}});
  }

  createRequest(request: NewRepeatRequest): Promise<RepeatRequest> {
    return this.api.create({url: '/repeat-requests', attributes: {...request}});
  }
}
