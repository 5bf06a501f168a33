export const CloudTaskQueues = {
  NhsPds: 'nhs-pds',
  Email: 'email',
  BasketTimer: 'basket-timer',
  TitanEvents: 'titan-events',
  CustomerImport: 'customer-import',
} as const;
export type CloudTaskQueues = (typeof CloudTaskQueues)[keyof typeof CloudTaskQueues];
