import type {OrderCheckoutData} from '@kelvo/model';
import type {DeliveryMethodOption} from './deliveryMethods';
import {mapPostalDeliveryMethodOptions, priceTexts} from './deliveryOptions';

/**
 * The delivery that the order will have, at its price of now: another one than the patient chose if the pharmacy has
 * changed it since, or if the browser's forward button led to the summary.
 */
export function deliveryNow(
  {deliveryOptions, selectedDeliveryOptionId}: Pick<OrderCheckoutData, 'deliveryOptions' | 'selectedDeliveryOptionId'>,
  chosen?: DeliveryMethodOption,
): DeliveryMethodOption | undefined {
  const option = deliveryOptions?.find(({id}) => id === selectedDeliveryOptionId);
  if (!option) return chosen;
  if (option.id === chosen?.id) return {...chosen, ...priceTexts(option)};
  return {...mapPostalDeliveryMethodOptions(option, option.id), category: option.category};
}
