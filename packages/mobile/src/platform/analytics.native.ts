import {getAnalytics, logEvent} from '@react-native-firebase/analytics';
import type {Analytics} from './analytics';

export const analytics: Analytics = {
  record: async (event, parameters) => logEvent(getAnalytics(), event, parameters),
};
