/*
 * Makes two required-field rules, each with its own message.
 */
import {required} from '../validation/validators';

export const termsAgreed = required('You must agree to the terms and conditions');

export const nominationAgreed = required('You must nominate Kelvo - Digital Pharmacy to benefit from Kelvo.');
