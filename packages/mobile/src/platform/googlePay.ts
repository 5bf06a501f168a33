import type {GooglePayPaymentData} from '@kelvo/model';
import {type Wallet, walletThatAsks} from './wallet';

export interface GooglePay extends Wallet<GooglePayPaymentData> {
  /** Until then no payment is real. */
  switchToProduction(): void;
}

export const googlePayStandIn = {isInProduction: false};

export const googlePay: GooglePay = {
  ...walletThatAsks('Google Pay', rawToken => ({rawToken})),
  switchToProduction() {
    googlePayStandIn.isInProduction = true;
  },
};
