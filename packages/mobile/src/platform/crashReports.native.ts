import {captureException, init, setUser, wrap} from '@sentry/react-native';
import type {CrashReports} from './crashReports';

/** Addresses carry sign-in codes in their query, and e-mail addresses and (for the feature flags) names in their path. */
const withoutSecrets = (url: string) => url.replace(/[?#].*/, '').replace(/[^/]*(@|%40)[^/]*|[^/]{40,}/g, '...');

// An iPhone notes each request a second time by itself, with its query.
const onIPhone = {enableNetworkBreadcrumbs: false};

export const crashReports: CrashReports = {
  start({dsn, environment, release, distribution}) {
    init({
      dsn,
      environment,
      release,
      dist: distribution,
      ...onIPhone,
      beforeBreadcrumb: crumb =>
        typeof crumb.data?.url === 'string'
          ? {...crumb, data: {...crumb.data, url: withoutSecrets(crumb.data.url)}}
          : crumb,
    });
  },
  wrapRoot: wrap,
  report: captureException,
  setCustomer: customerId => setUser(customerId ? {username: customerId} : null),
};
