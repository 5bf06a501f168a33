import {PaymentComplete, type PaymentMethodData, PaymentRequest} from '@rnw-community/react-native-payments';
import {settings} from './settings';
import type {WalletPayment, WalletRequest} from './wallet';

const currency = 'GBP';

function sheet(method: PaymentMethodData, {lines = [], total}: Pick<WalletRequest, 'lines' | 'total'>) {
  return new PaymentRequest([method], {
    displayItems: lines.map(({label, price}) => ({label, amount: {currency, value: price}})),
    total: {label: settings.companyName, amount: {currency, value: total}},
  });
}

/** Whether the phone can pay in this way at all; the amount doesn't matter. */
export const canPay = (method: PaymentMethodData) => sheet(method, {total: '1.00'}).canMakePayment();

/** Android names a closed sheet by its code, an iPhone by its words. */
const isCancelled = (error: unknown) =>
  error instanceof Error &&
  (('code' in error && error.code === 'E_CANCELLED_BY_USER') || error.message.includes('process canceled'));

export async function payWith<PaymentData>(
  method: PaymentMethodData,
  request: WalletRequest,
  read: (details: Awaited<ReturnType<PaymentRequest['show']>>['details']) => PaymentData | undefined,
): Promise<WalletPayment<PaymentData> | undefined> {
  const response = await sheet(method, request)
    .show()
    .catch(error => {
      if (isCancelled(error)) return undefined;
      throw error;
    });
  if (!response) return undefined;
  const data = read(response.details);
  if (data) {
    const words = {success: PaymentComplete.SUCCESS, fail: PaymentComplete.FAIL};
    return {data, complete: outcome => response.complete(words[outcome])};
  }
  await response.complete(PaymentComplete.FAIL);
  throw new Error('The wallet gave no token');
}
