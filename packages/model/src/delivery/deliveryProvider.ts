export const DeliveryProvider = {
  Gophr: 'Gophr',
  RoyalMail: 'Royal Mail',
  UPS: 'UPS',
  DPD: 'DPD',
  SpecialistCourier: 'Specialist Courier',
  DX: 'DX',
  Kelvo: 'Kelvo',
  Packfleet: 'Packfleet',
} as const;
export type DeliveryProvider = (typeof DeliveryProvider)[keyof typeof DeliveryProvider];
export const validDeliveryProvider = Object.values(DeliveryProvider);
