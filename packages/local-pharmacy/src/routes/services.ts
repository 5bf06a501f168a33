import {open} from '../routes';

/** What other companies' services do for the real pharmacy: push messages and feature flags. */
export const serviceRoutes = open({
  'POST /dev/push': ({body, pharmacy}) => pharmacy.tellDevices('push', body),
  'GET /dev/flags': ({pharmacy}) => pharmacy.records.flags,
  'PATCH /dev/flags': ({body, pharmacy}) => {
    const flags = Object.assign(pharmacy.records.flags, body);
    pharmacy.tellDevices('flags', flags);
    return flags;
  },
});
