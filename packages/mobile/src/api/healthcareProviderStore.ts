import type {HealthcareProvider} from '@kelvo/model';
import type {ApiClient} from './apiClient';

export class HealthcareProviderStore {
  constructor(readonly api: ApiClient) {}

  getHealthcareProviders(): Promise<HealthcareProvider[]> {
    return this.api.getMultiple({url: '/healthcare-providers/sanitised'});
  }
}
