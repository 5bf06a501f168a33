import {model, modelValidator, nullable, real, type Validated} from '@kelvo/validation';

/** The cost of a delivery within one band of distance. Without an upper bound `maxDistance` is null. */
const deliveryCostMatrixModel = model({
  cost: real(),
  minDistance: real(),
  maxDistance: nullable(real()),
});
export type DeliveryCostMatrix = Validated<typeof deliveryCostMatrixModel>;
export const validateDeliveryCostMatrixModel = modelValidator(deliveryCostMatrixModel);
