import {type GeneralPractice, getPrimaryName} from '@kelvo/model';

/** The lines in which a practice is shown. */
export const formatGpDisplayText = (practice: GeneralPractice) => ({
  name: getPrimaryName(practice),
  addrLine1: `${practice.address1 ?? ''}, ${practice.county ?? ''}`,
  addrLine2: `${practice.city ?? ''}, ${practice.postcode ?? ''}`,
});
export type GpDisplayText = ReturnType<typeof formatGpDisplayText>;
