export const DeliveryVehicleType = {
  Bike: 'bike',
  Motorbike: 'motorbike',
  Car: 'car',
  Van: 'van',
} as const;
export type DeliveryVehicleType = (typeof DeliveryVehicleType)[keyof typeof DeliveryVehicleType];
