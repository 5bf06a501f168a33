export const OnHoldReason = {
  AwaitingStock: 'AWAITING_STOCK',
  ClinicalIssue: 'CLINICAL_ISSUE',
  ItemDiscontinued: 'ITEM_DISCONTINUED',
  MCS: 'MCS',
  MCSShortTerm: 'MCS_SHORT_TERM',
  MCSLongTerm: 'MCS_LONG_TERM',
  WaitingForAnotherRx: 'WAITING_FOR_ANOTHER_RX',
  WaitingForSpecificBrand: 'WAITING_FOR_SPECIFIC_BRAND',
  SpecialItem: 'SPECIAL_ITEM',
  CD: 'CD',
  Other: 'OTHER',
} as const;
export type OnHoldReason = (typeof OnHoldReason)[keyof typeof OnHoldReason];
export const validOnHoldReasons = Object.values(OnHoldReason);

/** As staff read them. */
export const OnHoldReasonDisplayNames: Readonly<Record<OnHoldReason, string>> = {
  AWAITING_STOCK: 'Awaiting stock',
  CLINICAL_ISSUE: 'Clinical issue',
  ITEM_DISCONTINUED: 'Item discontinued',
  MCS: 'MCS',
  MCS_SHORT_TERM: 'MCS (short-term)',
  MCS_LONG_TERM: 'MCS (long-term)',
  WAITING_FOR_ANOTHER_RX: 'Waiting for another Rx',
  WAITING_FOR_SPECIFIC_BRAND: 'Waiting for Specific Brand',
  SPECIAL_ITEM: 'Special Item',
  CD: 'CD',
  OTHER: 'Other',
};

/** Patients are told no more than they need: most reasons mean to them that they wait for stock. */
export function getCustomerOnHoldReasonDisplayName(reason: string): string | undefined {
  switch (reason) {
    case OnHoldReason.ClinicalIssue:
      return 'Under review';
    case OnHoldReason.ItemDiscontinued:
      return 'Discontinued';
    default:
      return validOnHoldReasons.some(valid => valid === reason) ? 'Awaiting stock' : undefined;
  }
}

/** Staff choose either "MCS" or its two terms, never among all three. */
export function filterOnHoldReasonsByFeatureFlag(reason: string, isMcsSplit: boolean): boolean {
  switch (reason) {
    case OnHoldReason.MCSShortTerm:
    case OnHoldReason.MCSLongTerm:
      return isMcsSplit;
    case OnHoldReason.MCS:
      return !isMcsSplit;
    default:
      return true;
  }
}
