import type {ApiClient} from './apiClient';

export class PatientFeedbackStore {
  constructor(readonly api: ApiClient) {}

  createClientFeedbackIssue({feedback}: {feedback: string}): Promise<unknown> {
    return this.api.create({url: '/patient-feedback/client-feedback', attributes: {feedback}});
  }
}
