import type {GeneralPractice} from '@kelvo/model';
import {type ApiClient, type Page, path} from './apiClient';

export class GpStore {
  constructor(readonly api: ApiClient) {}

  autocomplete({
    query,
    count = 10,
    page = 1,
  }: {
    query: string;
    count?: number;
    page?: number;
  }): Promise<Page<GeneralPractice>> {
    return this.api.pagedList({url: '/general-practices/paginated', query: {q: query, count, page}});
  }

  get(id: number): Promise<GeneralPractice> {
    return this.api.get({url: path`/general-practices/${id}`});
  }

  getNearest(count = 10): Promise<GeneralPractice[]> {
    return this.api.getMultiple({url: '/general-practices/nearest', query: {count}});
  }

  getNearestToPostcode({postcode, count = 10}: {postcode: string; count?: number}): Promise<Page<GeneralPractice>> {
    return this.api.pagedList({url: '/general-practices/nearest-to-postcode', query: {postcode, count}});
  }
}
