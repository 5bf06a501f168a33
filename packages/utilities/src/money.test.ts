import {formatCost, penceToPrice, penceToPriceWithCurrencySymbol} from './money';

test.each([
  // pence, price, short price, with symbol, short with symbol, cost
  [1250, '12.50', '12.50', '£12.50', '£12.50', '£12.50'],
  [1200, '12.00', '12', '£12.00', '£12', '£12.00'],
  [5, '0.05', '0.05', '£0.05', '£0.05', '£0.05'],
  [0, '0.00', '0', '£0.00', '£0', '£0.00'],
  [-0, '0.00', '0', '£0.00', '£0', '£0.00'],
  [-1250, '-12.50', '-12.50', '-£12.50', '-£12.50', '£-12.50'],
  [-1200, '-12.00', '-12', '-£12.00', '-£12', '£-12.00'],
  [123456789, '1234567.89', '1234567.89', '£1234567.89', '£1234567.89', '£1234567.89'],
])('%p pence', (pence, ...texts) => {
  expect([
    penceToPrice(pence),
    penceToPrice(pence, true),
    penceToPriceWithCurrencySymbol(pence),
    penceToPriceWithCurrencySymbol(pence, true),
    formatCost(pence),
  ]).toEqual(texts);
});

test('other currencies, and a cost that is not shown', () => {
  expect(penceToPriceWithCurrencySymbol(-150, false, '€')).toBe('-€1.50');
  expect(formatCost(150, true)).toBeUndefined();
});
