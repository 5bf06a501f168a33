/*
 * Holds the states and change reasons of a delivery attempt and derives readable text, time order
 * and addresses from its fields. The formatting, checking and address functions leave their input
 * untouched, while the two lookups by time share a helper that reorders the list they are given.
 * An address can come from an attempt, which must have the essential parts, or from a customer,
 * where gaps are allowed. A small validated model carries the order id for voiding a shipment.
 */
import {model, modelValidator, opaqueText, type Validated} from '@kelvo/validation';
import type {Address} from '../addresses/address';
import type {Customer} from '../customers/customer';
import type {DeliveryCategory} from './deliveryCategory';
import type {DeliveryProvider} from './deliveryProvider';

export const DeliveryAttemptState = {
  Pending: 'pending',
  Booked: 'booked',
  Collected: 'collected',
  Delivered: 'delivered',
  AttemptFailed: 'attempt_failed',
  Cancelled: 'cancelled',
  Upgraded: 'upgraded',
} as const;
/**
 * The union of the values above, so a state added to the object is accepted by the type without a
 * second edit.
 */
export type DeliveryAttemptState = (typeof DeliveryAttemptState)[keyof typeof DeliveryAttemptState];

export const DeliveryAttemptChangeReason = {
  LowStock: 'LOW_STOCK',
  AwaitingAnotherOrder: 'AWAITING_ANOTHER_ORDER',
  LowCapacity: 'LOW_CAPACITY',
  SpecificBrand: 'SPECIFIC_BRAND',
  CourierMissed: 'COURIER_MISSED',
  FridgeLine: 'FRIDGE_LINE',
  Other: 'OTHER',
} as const;
export type DeliveryAttemptChangeReason =
  (typeof DeliveryAttemptChangeReason)[keyof typeof DeliveryAttemptChangeReason];

/**
 * Typed as a full Record, so a new change reason does not compile until it has a label here.
 */
export const deliveryAttemptChangeReasonLabel: Readonly<Record<DeliveryAttemptChangeReason, string>> = {
  LOW_STOCK: 'Shortage of stock',
  AWAITING_ANOTHER_ORDER: 'Awaiting another order',
  LOW_CAPACITY: 'No time to process order (capacity issue)',
  SPECIFIC_BRAND: 'Patient wants a specific brand',
  COURIER_MISSED: "Courier didn't pick up",
  FRIDGE_LINE: 'Fridge line',
  OTHER: 'Other',
};

/** What is read here of an attempt; the server's record holds more. */
export interface DeliveryAttempt {
  /** ISO 8601 */
  createdAt: string;
  deliveryOptionId?: string;
  deliveryOptionName?: string;
  deliveryProvider?: DeliveryProvider;
  deliveryCategory?: DeliveryCategory;
  deliveryLine1?: string;
  deliveryLine2?: string | null;
  deliveryLine3?: string | null;
  deliveryPostTown?: string;
  deliveryPostcode?: string;
  deliveryOrganisationName?: string;
  deliveryBuildingName?: string;
  deliverySubBuildingName?: string;
  deliveryStreetNumber?: string;
  deliveryStreetName?: string;
  deliveryLatitude?: number;
  deliveryLongitude?: number;
  distance?: number;
  setDefaultAddress?: boolean;
}

/**
 * Both parts must be present, since a template literal prints a missing one as the word undefined;
 * isDeliveryAttemptWithSpecifiedOption checks for them.
 */
export const formatDeliveryOption = (attempt: Partial<DeliveryAttempt>) =>
  `${attempt.deliveryProvider} - ${attempt.deliveryOptionName}`;

export function formatDeliveryAddress(attempt: Partial<DeliveryAttempt>, isUpperCase = true) {
  const {deliveryLine1, deliveryLine2, deliveryLine3, deliveryPostTown, deliveryPostcode} = attempt;
  const town = isUpperCase ? deliveryPostTown?.toUpperCase() : deliveryPostTown;
  const postcode = isUpperCase ? deliveryPostcode?.toUpperCase() : deliveryPostcode;
  // Empty, null and missing parts vanish together with their comma: '1 The Mall', '', undefined,
  // 'LONDON', 'SW1A 1AA' gives '1 The Mall, LONDON, SW1A 1AA'.
  return [deliveryLine1, deliveryLine2, deliveryLine3, town, postcode].filter(Boolean).join(', ');
}

/** Callers rely on the list itself being in order afterwards. */
const sortNewestFirst = <T extends Pick<DeliveryAttempt, 'createdAt'>>(attempts: T[]) =>
  attempts.sort((a, b) => Date.parse(b.createdAt) - Date.parse(a.createdAt));

/** Sorts the given list, newest first. */
export const getLatestDeliveryAttempt = <T extends Pick<DeliveryAttempt, 'createdAt'>>(attempts: T[]) =>
  sortNewestFirst(attempts).at(0);

/** Sorts the given list, newest first. */
export const getEarliestDeliveryAttempt = <T extends Pick<DeliveryAttempt, 'createdAt'>>(attempts: T[]) =>
  sortNewestFirst(attempts).at(-1);

/**
 * An empty string counts as missing, so all four fields must hold text.
 */
export const isDeliveryAttemptWithSpecifiedOption = (attempt: Partial<DeliveryAttempt>) =>
  Boolean(
    attempt.deliveryOptionId && attempt.deliveryOptionName && attempt.deliveryProvider && attempt.deliveryCategory,
  );

export function getAddressFromDeliveryAttempt(attempt: Partial<DeliveryAttempt> | undefined): Address | undefined {
  // Without these three there is no address at all rather than a partial one; empty strings count
  // as missing, and an undefined attempt ends here too.
  if (!attempt?.deliveryLine1 || !attempt.deliveryPostTown || !attempt.deliveryPostcode) return undefined;
  // The || below turns a latitude, longitude or distance of 0 into undefined, as if it had not
  // been given, while ?? only replaces a null or missing setDefaultAddress, so an explicit true or
  // false is kept.
  return {
    organisationName: attempt.deliveryOrganisationName,
    buildingName: attempt.deliveryBuildingName,
    subBuildingName: attempt.deliverySubBuildingName,
    streetNumber: attempt.deliveryStreetNumber,
    streetName: attempt.deliveryStreetName,
    postTown: attempt.deliveryPostTown,
    postcode: attempt.deliveryPostcode,
    latitude: attempt.deliveryLatitude || undefined,
    longitude: attempt.deliveryLongitude || undefined,
    line1: attempt.deliveryLine1,
    line2: attempt.deliveryLine2,
    line3: attempt.deliveryLine3,
    distance: attempt.distance || undefined,
    setDefaultAddress: attempt.setDefaultAddress ?? false,
  };
}

/** The home address as far as the customer gave one: nothing is checked. */
export const getAddressFromCustomer = (customer: Partial<Customer> | undefined): Partial<Address> | undefined =>
  customer && {
    buildingName: customer.addressBuildingName,
    subBuildingName: customer.addressSubBuildingName,
    streetNumber: customer.addressStreetNumber,
    streetName: customer.addressStreetName,
    postTown: customer.addressPostTown,
    postcode: customer.addressPostcode,
    latitude: customer.addressLatitude || undefined,
    longitude: customer.addressLongitude || undefined,
    line1: customer.addressLine1,
    line2: customer.addressLine2,
    line3: customer.addressLine3,
  };

export const deliveryAttemptVoidShipmentModel = model({
  orderId: opaqueText(),
});
export type DeliveryAttemptVoidShipment = Validated<typeof deliveryAttemptVoidShipmentModel>;
export const validateDeliveryAttemptVoidShipment = modelValidator(deliveryAttemptVoidShipmentModel);
