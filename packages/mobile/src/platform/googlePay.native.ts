import {EnvironmentEnum, PaymentMethodNameEnum, SupportedNetworkEnum} from '@rnw-community/react-native-payments';
import {Platform} from 'react-native';
import type {GooglePay} from './googlePay';
import {canPay, payWith} from './wallet.native';

let environment = EnvironmentEnum.TEST;

const method = (gatewayMerchantId: string) => ({
  supportedMethods: PaymentMethodNameEnum.AndroidPay as const,
  data: {
    supportedNetworks: [SupportedNetworkEnum.Visa, SupportedNetworkEnum.Mastercard, SupportedNetworkEnum.Amex],
    countryCode: 'GB',
    currencyCode: 'GBP',
    environment,
    gatewayConfig: {gateway: 'checkoutltd', gatewayMerchantId},
  },
});

let isAvailable: Promise<boolean> | undefined;

export const googlePay: GooglePay = {
  switchToProduction() {
    environment = EnvironmentEnum.PRODUCTION;
  },
  isAvailable() {
    if (Platform.OS !== 'android') return Promise.resolve(false);
    // Asked once: a question during a payment would take the payment's answer away.
    isAvailable ??= canPay(method('any')).catch(error => {
      isAvailable = undefined;
      throw error;
    });
    return isAvailable;
  },
  pay: request =>
    payWith(method(request.gatewayMerchantId), request, ({androidPayToken: {rawToken}}) =>
      rawToken ? {rawToken} : undefined,
    ),
};
