import type {GooglePayPaymentData} from '@kelvo/model';
import {type Wallet, walletThatAsks} from './wallet';

export interface GooglePay extends Wallet<GooglePayPaymentData> {
  /** Until then no payment is real. */
  switchToProduction(): void;
}

export const googlePayStandIn = {isInProduction: false};

export const googlePay: GooglePay = {
  ...walletThatAsks('Google Pay', signedMessage => ({
    rawToken: JSON.stringify({signature: 'signature', protocolVersion: 'ECv2', signedMessage}),
  })),
  switchToProduction() {
    googlePayStandIn.isInProduction = true;
  },
};
