import {enumValue, model, modelValidator, opaqueText, optional, type Validated} from '@kelvo/validation';
import {DateTime} from 'luxon';
import {DeliveryProvider} from './deliveryProvider';

export const isDeliveryManifestEnabledForDeliveryProvider: Readonly<Record<DeliveryProvider, boolean>> = {
  [DeliveryProvider.DPD]: false,
  [DeliveryProvider.DX]: false,
  [DeliveryProvider.Gophr]: false,
  [DeliveryProvider.RoyalMail]: true,
  [DeliveryProvider.SpecialistCourier]: false,
  [DeliveryProvider.UPS]: false,
  [DeliveryProvider.Kelvo]: false,
  [DeliveryProvider.Packfleet]: false,
};

/** Today at four and the weekday before it at four. Bank holidays count as weekdays. */
export function getCutoffTimesForDeliveryProviderManifest(deliveryProvider: DeliveryProvider) {
  if (deliveryProvider !== DeliveryProvider.RoyalMail) {
    throw new Error(`Cannot get manifest cutoff times for Delivery Provider: ${deliveryProvider}`);
  }
  const today = DateTime.local().startOf('day').set({hour: 16});
  let previous = today.minus({days: 1});
  while (previous.weekday > 5) previous = previous.minus({days: 1});
  return {todayCutoffTime: today.toJSDate(), previousCutoffTime: previous.toJSDate()};
}

const createManifestModel = model({
  deliveryProvider: enumValue(DeliveryProvider),
  pharmacyBranchId: optional(opaqueText()),
});
export type CreateManifestRequest = Validated<typeof createManifestModel>;
export const validateCreateManifestRequest = modelValidator(createManifestModel);
