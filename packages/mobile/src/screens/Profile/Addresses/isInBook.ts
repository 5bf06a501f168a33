import {CustomerAddressType, type CustomerDeliveryAddress} from '@kelvo/model';

/** The patient's home and the last address used are saved too, but for other purposes. */
export const isInBook = ({addressType}: CustomerDeliveryAddress): boolean =>
  addressType !== CustomerAddressType.Home && addressType !== CustomerAddressType.LastUsed;
