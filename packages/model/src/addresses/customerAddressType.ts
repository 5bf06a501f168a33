export const CustomerAddressType = {
  Default: 'default',
  Home: 'home',
  LastUsed: 'last_used',
  Checkout: 'checkout',
  Additional: 'additional',
} as const;
export type CustomerAddressType = (typeof CustomerAddressType)[keyof typeof CustomerAddressType];
