import {init, setUser, wrap} from '@sentry/react-native';
import type {CrashReports} from './crashReports';

export const crashReports: CrashReports = {
  start({dsn, environment, release, distribution}) {
    init({
      dsn,
      environment,
      release,
      dist: distribution,
      // Addresses of requests carry sign-in codes and e-mail addresses in their query.
      beforeBreadcrumb: crumb =>
        typeof crumb.data?.url === 'string'
          ? {...crumb, data: {...crumb.data, url: crumb.data.url.split('?')[0]}}
          : crumb,
    });
  },
  wrapRoot: wrap,
  setCustomer: customerId => setUser(customerId ? {username: customerId} : null),
};
