export enum KelvoBannerTypes {
  info = 'INFO',
  error = 'ERROR',
  success = 'SUCCESS',
  itemStatus = 'ITEM_STATUS',
  caution = 'CAUTION',
  gpSuccessfullyUpdated = 'GP_SUCCESFULLY_UPDATED',
  gpEpsNotEnabled = 'GP_EPS_NOT_ENABLED',
}

/** What a banner takes: the key, never the value. */
export type BannerVariation = keyof typeof KelvoBannerTypes;
