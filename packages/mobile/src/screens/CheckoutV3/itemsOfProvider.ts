import type {CheckoutMetaData} from '@kelvo/model';

/** "2 items (NHS)" */
export const itemsOfProvider = (items: string, provider?: CheckoutMetaData['healthcareProvider']) =>
  provider ? `${items} (${provider.patientFacingName || provider.name})` : items;
