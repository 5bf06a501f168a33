/*
 * Defines the item that pricing works on and the ways to make one. Items come either from an order
 * item, whose prices are in pence already, or from the view in which staff price a prescription,
 * whose pounds are converted on the way. Both functions copy field by field, so a new field of the
 * model has to be added to each of them. A further model describes the product, quantity and
 * provider that a set price is for.
 */
import {bool, enumValue, model, modelValidator, optional, real, text, type Validated} from '@kelvo/validation';
import {CDType} from '../medicines/controlledDrug';
import {optionalOrNull} from '../validation/validators';

/** Prices are in pence. */
export const orderItemPricingModel = model({
  unit: text(),
  quantity: real(),
  isControlled: optional(bool()),
  cdType: optionalOrNull(enumValue(CDType)),
  isRefrigerated: optional(bool()),
  estimatedTariffPrice: optional(real()),
  costWholesale: optional(real()),
  costToCustomer: optional(real()),
  genericProductId: text(),
  brandedProductId: optionalOrNull(text()),
  setPrice: optional(real()),
});
export type OrderItemPricing = Validated<typeof orderItemPricingModel>;
export const validateOrderItemPricingModel = modelValidator(orderItemPricingModel);

/**
 * The branded product may be absent or null, as in the pricing model; the other fields are
 * required.
 */
export const setPriceOrderItemModel = model({
  genericProductId: text(),
  brandedProductId: optionalOrNull(text()),
  quantity: real(),
  unit: text(),
  healthcareProviderId: text(),
});
export type SetPriceOrderItem = Validated<typeof setPriceOrderItemModel>;
export const validateSetPriceOrderItemModel = modelValidator(setPriceOrderItemModel);

/** A price set by staff is not taken over. */
export const orderItemPricingModelFromOrderItem = (
  orderItem: Omit<OrderItemPricing, 'setPrice'>,
): OrderItemPricing => ({
  unit: orderItem.unit,
  quantity: orderItem.quantity,
  isControlled: orderItem.isControlled,
  cdType: orderItem.cdType,
  isRefrigerated: orderItem.isRefrigerated,
  estimatedTariffPrice: orderItem.estimatedTariffPrice,
  costWholesale: orderItem.costWholesale,
  costToCustomer: orderItem.costToCustomer,
  genericProductId: orderItem.genericProductId,
  brandedProductId: orderItem.brandedProductId,
});

/** An item as staff see it while they price a prescription: its prices are in pounds. */
export interface OrderItemPrescribableViewModel {
  unit?: string;
  quantity?: number;
  cdType?: CDType | null;
  isControlled?: boolean;
  isRefrigerated?: boolean;
  genericProductId: string;
  brandedProductId?: string | null;
  /**
   * The three prices can be texts as well as numbers, and an absent one means that no price is
   * known.
   */
  estimatedTariffPrice?: number | string;
  costWholesale?: number | string;
  costToCustomer?: number | string;
}

/**
 * Rounding is needed because pounds aren't exact in binary: 19.99 * 100 gives 1998.9999999999998,
 * which becomes 1999. Undefined is passed through, as Number would turn it into NaN.
 */
const toPence = (pounds: number | string | undefined) =>
  pounds === undefined ? undefined : Math.round(Number(pounds) * 100);

/**
 * The model requires a unit and a quantity while the view may lack them, so they become an empty
 * text and 0. Null for the brand or the drug type is kept, since the model allows it.
 */
export const orderItemPricingModelFromOrderItemPrescribableViewModel = (
  view: OrderItemPrescribableViewModel,
): OrderItemPricing => ({
  unit: view.unit ?? '',
  quantity: view.quantity ?? 0,
  cdType: view.cdType,
  isControlled: view.isControlled,
  isRefrigerated: view.isRefrigerated,
  genericProductId: view.genericProductId,
  brandedProductId: view.brandedProductId,
  estimatedTariffPrice: toPence(view.estimatedTariffPrice),
  costWholesale: toPence(view.costWholesale),
  costToCustomer: toPence(view.costToCustomer),
});
