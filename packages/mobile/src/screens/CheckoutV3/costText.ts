import {penceToPriceWithCurrencySymbol} from '@kelvo/utilities';

/** Of an amount in pence, as the checkout writes it. What isn't known yet isn't free. */
export const costText = (pence?: number) => (pence === 0 ? 'FREE' : penceToPriceWithCurrencySymbol(pence ?? 0));
