/** Pounds without a symbol: "12.50". With `wholePoundsShort`, whole pounds have no decimals: "12". */
export function penceToPrice(pence: number, wholePoundsShort = false): string {
  return wholePoundsShort && pence % 100 === 0 ? String(pence / 100) : (pence / 100).toFixed(2);
}

/** "£12.50", "-£12.50". */
export function penceToPriceWithCurrencySymbol(pence: number, wholePoundsShort = false, symbol = '£'): string {
  return `${pence < 0 ? '-' : ''}${symbol}${penceToPrice(Math.abs(pence), wholePoundsShort)}`;
}

/** As on invoices, with the minus after the pound sign: "£-12.50". */
export function formatCost(pence: number): string;
export function formatCost(pence: number, hidden?: boolean): string | undefined;
export function formatCost(pence: number, hidden = false): string | undefined {
  return hidden ? undefined : `£${penceToPrice(pence)}`;
}
