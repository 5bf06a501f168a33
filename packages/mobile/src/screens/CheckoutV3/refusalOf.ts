import type {CheckoutErrorMessages} from '@kelvo/model';
import {isAxiosError} from 'axios';

interface CheckoutErrorResponse {
  error?: CheckoutErrorMessages;
  errorDetail?: string;
}

/** What the pharmacy says to a request of the checkout that it refuses. */
export const refusalOf = (error: unknown) =>
  isAxiosError<CheckoutErrorResponse | undefined>(error) ? error.response?.data : undefined;
