import {open} from '../routes';

/** What other companies' services and the phone itself do for the app: push messages, feature flags, opened links. */
export const serviceRoutes = open({
  'POST /dev/push': ({body, pharmacy}) => pharmacy.tellDevices('push', body),
  'POST /dev/link': ({body, pharmacy}) => pharmacy.tellDevices('link', body),
  'GET /dev/flags': ({pharmacy}) => pharmacy.records.flags,
  'PATCH /dev/flags': ({body, pharmacy}) => {
    const flags = Object.assign(pharmacy.records.flags, body);
    pharmacy.tellDevices('flags', flags);
    return flags;
  },
});
