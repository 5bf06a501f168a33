import type {ApplePayPaymentData} from '@kelvo/model';
import {type Wallet, walletThatAsks} from './wallet';

export type ApplePay = Wallet<ApplePayPaymentData>;

export const applePay: ApplePay = walletThatAsks('Apple Pay', data => ({
  data,
  version: 'EC_v1',
  signature: 'signature',
  header: {ephemeralPublicKey: 'key', publicKeyHash: 'hash', transactionId: 'transaction'},
}));
