import {validateOrderCheckoutAddress} from '@kelvo/model';
import {useValidatedForm} from '../forms/useValidatedForm';

/** An address that the patient types, line by line. */
export const useManualAddressForm = () =>
  useValidatedForm(validateOrderCheckoutAddress, {
    mode: 'all',
    defaultValues: {line1: '', line2: '', line3: '', postTown: '', postcode: ''},
  });
