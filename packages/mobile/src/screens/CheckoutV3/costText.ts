import {penceToPriceWithCurrencySymbol} from '@kelvo/utilities';

/** Of an amount in pence, as the checkout writes it. */
export const costText = (pence = 0) => (pence === 0 ? 'FREE' : penceToPriceWithCurrencySymbol(pence));
