import type {ApiClient} from './apiClient';

export interface MessagingRegistration {
  /** The device's address for push messages. */
  fcmKey: string;
  platform: 'android' | 'ios';
  deviceId: string;
  /** The customer's id. */
  userId: string;
}

export class CustomerMessagingStore {
  constructor(readonly api: ApiClient) {}

  saveToken(registration: MessagingRegistration): Promise<unknown> {
    return this.api.create({url: '/customers/me/messaging', attributes: registration});
  }
}
