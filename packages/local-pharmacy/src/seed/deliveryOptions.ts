import {type DeliveryOptionRecord, mockDidozerDeliveryOption, mockNhsPostalDeliveryOption} from '@kelvo/model';

const costs = (cost: number) => ({
  standardCost: cost,
  refrigeratedCost: cost,
  scheduleThreeControlledCost: cost,
  nonSafeCustodyControlledCost: cost,
});

/** Records of their own each time: the shared rules rename what they offer. */
export const seedDeliveryOptions = (): DeliveryOptionRecord[] => [
  {...mockDidozerDeliveryOption, ...costs(499), id: 'courier', name: 'Courier'},
  {...mockNhsPostalDeliveryOption, ...costs(0), id: 'post'},
  {...mockNhsPostalDeliveryOption, ...costs(495), id: 'express-post', maxExpectedDeliveryTimeFrameInHours: 24},
];
