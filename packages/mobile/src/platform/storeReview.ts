import {phoneScreen} from './phoneScreen';

/** The app store's own rating prompt, shown inside the app. */
export interface StoreReview {
  isAvailable(): Promise<boolean>;
  /** Whether the prompt was asked for. The store tells nobody whether it showed, or what the patient answered. */
  request(): Promise<boolean>;
}

export const storeReviewStandIn = {isAvailable: true, isAskedFor: true};

export const storeReview: StoreReview = {
  isAvailable: async () => storeReviewStandIn.isAvailable,
  async request() {
    if (storeReviewStandIn.isAskedFor) phoneScreen.ask({title: 'Enjoying this app?', answers: ['Rate it', 'Not now']});
    return storeReviewStandIn.isAskedFor;
  },
};
