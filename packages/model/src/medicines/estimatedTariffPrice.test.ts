/*
 * Checks which pack an estimate is based on, how its price is scaled to the quantity, and when
 * there is no estimate. The price lookup is a fake that reads a table by pack size and fails for
 * size 100.
 */
import {calculateEstimatedTariffPrice} from './estimatedTariffPrice';

/** Of one generic medicine: the id says how much a pack holds. */
const pack = (quantityInPack: number | undefined, unitOfMeasureName = 'tablet') => ({
  genericProductPackId: String(quantityInPack),
  quantityInPack,
  unitOfMeasureName,
});

/**
 * 14 is free, 84 has a record without a price, and 29, which is not listed, has no record at all.
 */
const prices: Record<string, number | undefined> = {14: 0, 28: 300, 30: 330, 56: 560, 84: undefined};

const estimate = (availablePacks: ReturnType<typeof pack>[], quantity: number | string) =>
  calculateEstimatedTariffPrice({
    availablePacks,
    quantity,
    unit: 'tablet',
    context: {
      getPrescribablePackPricing: async ({genericProductPackId}) => {
        if (genericProductPackId === '100') throw new Error('The catalogue is away');
        // `in` keeps a record without a price apart from a missing record: the first may still be
        // chosen, the second drops out.
        return genericProductPackId in prices ? {price: prices[genericProductPackId]} : undefined;
      },
    },
  });

// 42 lies 14 away from both 28 and 56, so the larger pack decides: 560 / 56 * 42 = 420. With 29
// left out for want of a record, 28 tablets cost 560 / 56 * 28 = 280.
test.each([
  ['a whole pack', [pack(28)], 28, 300],
  ['two packs', [pack(28)], '56', 600],
  ['one tablet, not rounded', [pack(28)], 1, 300 / 28],
  ['the closer pack', [pack(56), pack(28)], 30, (300 / 28) * 30],
  ['the larger of two that are equally close', [pack(28), pack(56)], 42, (560 / 56) * 42],
  ['the larger, in the other order', [pack(56), pack(28)], 42, (560 / 56) * 42],
  ['the smaller when it fits, though others come later', [pack(28), pack(30), pack(56)], 28, 300],
  ['what has a price record', [pack(29), pack(56)], 28, 280],
  ['no packs at all', [], 28, undefined],
])('the price of %s', async (_what, packs, quantity, pence) => {
  // `toBe` compares fractions exactly, so the expected values divide and multiply in the same
  // order as the code.
  expect(await estimate(packs, quantity)).toBe(pence);
});

// All of these ask for 14 tablets. The free pack fits exactly and is chosen, and the estimate
// fails although the pack of 56 has a price.
test.each([
  ['another unit only', [pack(28, 'Tablet'), pack(28, 'ml')], 'No pack found for unit and quantity'],
  ['packs of unknown size only', [pack(undefined), pack(0)], 'No pack found for unit and quantity'],
  ['a closest pack that is free', [pack(14), pack(56)], 'No price found for pack'],
  ['a closest pack without a price', [pack(84)], 'No price found for pack'],
])('%s: no estimate', async (_what, packs, message) => {
  await expect(estimate(packs, 14)).rejects.toThrow(message);
});

test('a pack whose price fails to load is left out, and logged', async () => {
  const log = jest.spyOn(console, 'error').mockImplementation();
  // Only the pack of 56 is left: 560 / 56 * 100 = 1000.
  expect(await estimate([pack(100), pack(56)], 100)).toBe(1000);
  expect(log).toHaveBeenCalledWith('Failed to load the price of a pack', 'The catalogue is away');
  await expect(estimate([pack(100)], 100)).rejects.toThrow('No pack found for unit and quantity');
  log.mockRestore();
});
