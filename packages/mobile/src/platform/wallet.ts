import {phoneScreen} from './phoneScreen';
import {settings} from './settings';

export interface WalletRequest {
  /** The card processor's public key. */
  gatewayMerchantId: string;
  /** What the total is made of. Prices are pounds with two decimals: "12.50". */
  lines?: {label: string; price: string}[];
  total: string;
}

export interface WalletPayment<PaymentData> {
  /** Only the pharmacy can turn it into a token to pay with. */
  data: PaymentData;
  /** Closes the wallet's sheet with its own word on how it went. The app shows nothing more before. */
  complete(outcome: 'success' | 'fail'): Promise<void>;
}

/** The phone's own way to pay. */
export interface Wallet<PaymentData> {
  isAvailable(): Promise<boolean>;
  /** Gives nothing when the patient closes the wallet's sheet. */
  pay(request: WalletRequest): Promise<WalletPayment<PaymentData> | undefined>;
}

/** What the card's issuer does, as the local pharmacy reads it from a token. */
const answers: Record<string, string> = {
  Pay: 'wallet-pays',
  'Pay, and the bank asks': 'wallet-asks-3ds',
  'Pay with a card that is declined': 'wallet-declined',
  'Fail without a token': '',
};

export const walletStandIn = {
  isAvailable: true,
  /** What the wallets were told, the newest last. */
  outcomes: [] as string[],
};

/** A wallet whose sheet is a question of the phone. */
export const walletThatAsks = <PaymentData>(
  name: string,
  dataOf: (token: string) => PaymentData,
): Wallet<PaymentData> => ({
  isAvailable: async () => walletStandIn.isAvailable,
  async pay({lines = [], total}) {
    const answer = await phoneScreen.ask({
      title: name,
      message: [...lines, {label: settings.companyName, price: total}]
        .map(({label, price}) => `${label} ${price}`)
        .join('\n'),
      answers: [...Object.keys(answers), 'Cancel'],
    });
    if (answer === 'Cancel') return undefined;
    if (!answers[answer]) throw new Error(`${name} gave no token`);
    return {data: dataOf(answers[answer]), complete: async outcome => void walletStandIn.outcomes.push(outcome)};
  },
});
