import {type DeliveryAttempt, getAddressFromDeliveryAttempt} from './deliveryAttempt';
import {DeliveryProvider} from './deliveryProvider';

const royalMail = process.env.EXPO_PUBLIC_ROYAL_MAIL_TRACKING_HOST || 'www.royalmail.com';
const ups = process.env.EXPO_PUBLIC_UPS_TRACKING_HOST || 'www.ups.com';
const dpd = process.env.EXPO_PUBLIC_DPD_TRACKING_HOST || 'www.dpd.co.uk';
const dx = process.env.EXPO_PUBLIC_DX_TRACKING_HOST || 'my.dxdelivery.com';

/** The parcel's page on its carrier's own site. Couriers within a timeslot have none. */
export function generatePostalTrackingUrl(
  attempt: Partial<DeliveryAttempt>,
  trackingNumber: string,
): string | undefined {
  const address = getAddressFromDeliveryAttempt(attempt);
  if (!address) return undefined;
  const number = encodeURIComponent(trackingNumber);
  switch (attempt.deliveryProvider) {
    case DeliveryProvider.RoyalMail:
      return `https://${royalMail}/portal/rm/track?trackNumber=${number}`;
    case DeliveryProvider.UPS:
      return `https://${ups}/WebTracking?loc=en_GB&tracknum=${number}`;
    case DeliveryProvider.DPD:
      return `https://${dpd}/apps/tracking/?reference=${number}`;
    case DeliveryProvider.DX:
      // Its site writes the space within a postcode as "+".
      return `https://${dx}/?tn=${number}&tpc=${encodeURIComponent(address.postcode).replace('%20', '+')}`;
    default:
      return undefined;
  }
}
