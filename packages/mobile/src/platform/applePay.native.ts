import {
  IosPKMerchantCapability,
  PaymentMethodNameEnum,
  SupportedNetworkEnum,
} from '@rnw-community/react-native-payments';
import {Platform} from 'react-native';
import type {ApplePay} from './applePay';
import {settings} from './settings';
import {canPay, payWith} from './wallet.native';

const method = {
  supportedMethods: PaymentMethodNameEnum.ApplePay as const,
  data: {
    supportedNetworks: [SupportedNetworkEnum.Visa, SupportedNetworkEnum.Mastercard, SupportedNetworkEnum.Amex],
    countryCode: 'GB',
    currencyCode: 'GBP',
    merchantIdentifier: settings.applePayMerchantId,
    merchantCapabilities: [
      IosPKMerchantCapability.PKMerchantCapability3DS,
      IosPKMerchantCapability.PKMerchantCapabilityDebit,
      IosPKMerchantCapability.PKMerchantCapabilityCredit,
    ],
  },
};

export const applePay: ApplePay = {
  isAvailable: async () => Platform.OS === 'ios' && canPay(method),
  pay: request =>
    payWith(method, request, ({applePayToken: {paymentData}}) => {
      const {version, data, signature, header} = paymentData;
      const {ephemeralPublicKey, publicKeyHash, transactionId} = header;
      return data ? {version, data, signature, header: {ephemeralPublicKey, publicKeyHash, transactionId}} : undefined;
    }),
};
