export const OrderBannerTypes = {
  info: 'INFO',
  error: 'ERROR',
  success: 'SUCCESS',
  warning: 'WARNING',
  inProgress: 'IN_PROGRESS',
} as const;
export type OrderBannerTypes = (typeof OrderBannerTypes)[keyof typeof OrderBannerTypes];
