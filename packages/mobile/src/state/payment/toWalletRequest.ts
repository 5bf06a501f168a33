import type {CostSummaryLine} from '@kelvo/model';
import {penceToPrice} from '@kelvo/utilities';
import type {WalletRequest} from '../../platform/wallet';

/** What the wallet shows of the order. The total is in pence. */
export const toWalletRequest = (
  summary: CostSummaryLine[],
  total: number,
  gatewayMerchantId: string,
): WalletRequest => ({
  gatewayMerchantId,
  lines: summary.map(({primaryText, cost}) => ({label: primaryText, price: penceToPrice(cost.amount)})),
  total: penceToPrice(total),
});
