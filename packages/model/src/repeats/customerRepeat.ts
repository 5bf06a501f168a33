import {DateTime} from 'luxon';

/** A medicine that the patient takes regularly. */
export interface CustomerRepeat {
  id: string;
  description: string;
  /** The server's verdict that the patient may be running low. */
  due?: boolean;
  createdAt: string;
  updatedAt?: string | null;
  lastSupplied?: string | null;
  /** How many days one supply lasts. */
  expectedSupplyInDays?: number | null;
  hasOpenRepeatRequest?: boolean;
  genericProductId?: string | null;
  brandedProductId?: string | null;
}

type RepeatProduct = Pick<CustomerRepeat, 'genericProductId' | 'brandedProductId'>;

const REFILL_DAYS_BEFORE_SUPPLY_ENDS = 7;

export function isRepeatDueRefill(repeat: Pick<CustomerRepeat, 'lastSupplied' | 'expectedSupplyInDays'>): boolean {
  if (!repeat.expectedSupplyInDays || !repeat.lastSupplied) return false;
  // Calendar days of the local zone: the clock time stays when the clocks change in between.
  const refill = DateTime.fromISO(repeat.lastSupplied).plus({
    days: repeat.expectedSupplyInDays - REFILL_DAYS_BEFORE_SUPPLY_ENDS,
  });
  return DateTime.now() >= refill;
}

/** When the list last changed. The texts share one form and zone, so their order is that of time. */
export const getLatestRepeatsCreatedOrUpdatedDate = (
  repeats: Pick<CustomerRepeat, 'createdAt' | 'updatedAt'>[],
): string | undefined =>
  repeats
    .flatMap(repeat => [repeat.createdAt, repeat.updatedAt])
    .filter(date => typeof date === 'string')
    .sort()
    .at(-1);

export const sortRepeatsByDueFirst = <Repeat extends Pick<CustomerRepeat, 'due'>>(repeats: Repeat[]): Repeat[] => [
  ...repeats.filter(repeat => repeat.due),
  ...repeats.filter(repeat => !repeat.due),
];

export const isRepeat = (item: RepeatProduct, repeats: RepeatProduct[]): boolean =>
  repeats.some(
    repeat =>
      (repeat.genericProductId ?? null) === (item.genericProductId ?? null) &&
      (repeat.brandedProductId ?? null) === (item.brandedProductId ?? null),
  );
