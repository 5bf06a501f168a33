import {
  array,
  bool,
  enumValue,
  isoDateTime,
  model,
  modelValidator,
  opaqueText,
  optional,
  real,
  text,
  type Validated,
} from '@kelvo/validation';
import {CDType} from '../medicines/controlledDrug';
import {validateDispensedPack} from '../medicines/dispensedPack';
import {optionalOrNull} from '../validation/validators';
import {OnHoldReason} from './onHoldReason';

const product = model({
  genericProductId: opaqueText(),
  brandedProductId: optionalOrNull(opaqueText()),
});

const cdType = optionalOrNull(enumValue(CDType));

/** Pence. */
const prices = model({
  estimatedTariffPrice: optional(real()),
  costWholesale: optional(real()),
  costToCustomer: optional(real()),
});

const onHold = model({
  isOnHold: optional(bool()),
  onHoldReason: optional(enumValue(OnHoldReason)),
  onHoldExpectedResolutionDate: optional(isoDateTime()),
  onHoldNote: optional(text()),
});

const prescribed = model({
  dosageInstructions: optional(text()),
  prescriberName: optional(text()),
  prescriberGmcNumber: optional(text()),
  prescriptionDate: optional(isoDateTime()),
  prescriptionId: optional(text()),
});

/** As the server keeps it. */
export const orderItemModel = model({
  id: opaqueText(),
  orderId: opaqueText(),
  description: text(),
  ...product,
  supplierName: optional(text()),
  unit: text(),
  quantity: real(),
  isControlled: optional(bool()),
  cdType,
  isRefrigerated: optional(bool()),
  dispensedPacks: optional(array(validateDispensedPack)),
  ...prices,
  undiscountedCostToCustomer: optional(real()),
  ...onHold,
  ...prescribed,
  refundStatus: optional(text()),
});
export type OrderItem = Validated<typeof orderItemModel>;
export const validateOrderItem = modelValidator(orderItemModel);

const createOrderItemModel = model({
  ...product,
  unit: opaqueText(),
  quantity: real(),
  controlled: optional(bool()),
  cdType,
  refrigerated: optional(bool()),
  ...prices,
  ...onHold,
  ...prescribed,
});
export type CreateOrderItem = Validated<typeof createOrderItemModel>;
export const validateCreateOrderItem = modelValidator(createOrderItemModel);

const editOrderItemModel = model({
  id: opaqueText(),
  unit: opaqueText(),
  quantity: real(),
  costToCustomer: optional(real()),
  isControlled: optional(bool()),
  isRefrigerated: optional(bool()),
  cdType,
  ...onHold,
  /** Null takes the date away. */
  onHoldExpectedResolutionDate: optionalOrNull(isoDateTime()),
  estimatedTariffPrice: optional(real()),
  costWholesale: optional(real()),
  dosageInstructions: optional(text()),
});
export type EditOrderItem = Validated<typeof editOrderItemModel>;
export const validateEditOrderItem = modelValidator(editOrderItemModel);

export const orderItemClassificationInfoModel = model({
  cdType,
  isRefrigerated: optional(bool()),
});
export type OrderItemClassificationInfo = Validated<typeof orderItemClassificationInfoModel>;
export const validateOrderItemClassificationInfo = modelValidator(orderItemClassificationInfoModel);

/** As staff edit it: amounts are text. */
export const OrderItemViewModelValidatorModel = model({
  unit: optional(opaqueText()),
  quantity: optional(real()),
  cdType,
  isControlled: optional(bool()),
  isRefrigerated: optional(bool()),
  estimatedTariffPrice: optional(opaqueText()),
  costWholesale: optional(opaqueText()),
  costToCustomer: optional(opaqueText()),
  ...onHold,
  dosageInstructions: optional(text()),
});
export type OrderItemViewModel = Validated<typeof OrderItemViewModelValidatorModel>;
export const validateOrderItemViewModelValidatorModel = modelValidator(OrderItemViewModelValidatorModel);

export const orderItemViewModelFromOrderItem = (orderItem: Partial<OrderItem>): OrderItemViewModel => ({
  unit: orderItem.unit,
  quantity: orderItem.quantity,
  cdType: orderItem.cdType,
  isControlled: orderItem.isControlled,
  isRefrigerated: orderItem.isRefrigerated,
  estimatedTariffPrice: orderItem.estimatedTariffPrice?.toString(),
  costWholesale: orderItem.costWholesale?.toString(),
  costToCustomer: orderItem.costToCustomer?.toString(),
});
