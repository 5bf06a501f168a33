import {phoneScreen} from './phoneScreen';

/** The app store's own rating prompt, shown inside the app. */
export interface StoreReview {
  isAvailable(): Promise<boolean>;
  request(): Promise<void>;
}

export const storeReviewStandIn = {isAvailable: true};

export const storeReview: StoreReview = {
  isAvailable: async () => storeReviewStandIn.isAvailable,
  async request() {
    // The store tells nobody whether the patient rated the app.
    phoneScreen.ask({title: 'Enjoying this app?', answers: ['Rate it', 'Not now']});
  },
};
