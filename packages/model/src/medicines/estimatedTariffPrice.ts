/*
 * Estimates what a quantity of a medicine costs from the prices of its available packs. Packs of
 * another unit or of unknown size are dropped, the prices of the rest are loaded together, and the
 * pack closest in size to the quantity is scaled to it. A failed lookup costs only that one pack,
 * but if no pack remains, or the chosen one has no price, the estimate throws.
 */
import {nonNullable} from '@kelvo/utilities';
import type {PrescribablePack, PrescribablePackId, PrescribablePackPricing} from './prescribablePack';

interface EstimateInput {
  availablePacks: (PrescribablePackId & Pick<PrescribablePack, 'quantityInPack' | 'unitOfMeasureName'>)[];
  quantity: number | string;
  unit: string;
  context: PricingContext;
}

interface PricingContext {
  getPrescribablePackPricing(
    pack: PrescribablePackId,
  ): Promise<Pick<PrescribablePackPricing, 'price'> | null | undefined>;
}

interface PricedPack {
  quantityInPack: number;
  price?: number | null;
}

/** Pence, not rounded: the share of the pack that comes closest to the quantity. Without packs there is no estimate. */
export async function calculateEstimatedTariffPrice({
  availablePacks,
  quantity,
  unit,
  context,
}: EstimateInput): Promise<number | undefined> {
  if (availablePacks.length === 0) return undefined;

  // The unit must match exactly, including case. Leaving out size 0 also keeps the later division
  // from dividing by zero.
  const lookups = availablePacks.map(async ({quantityInPack, unitOfMeasureName, ...pack}) =>
    quantityInPack && unitOfMeasureName === unit ? findPrice(pack, quantityInPack, context) : undefined,
  );
  // `findPrice` catches its own errors, so one failed lookup does not reject them all.
  const pricedPacks = (await Promise.all(lookups)).filter(nonNullable);
  if (pricedPacks.length === 0) throw new Error('No pack found for unit and quantity');

  // The quantity may arrive as text, such as '56'.
  const wanted = Number(quantity);
  const {price, quantityInPack} = pricedPacks.reduce((chosen, pack) => closerPack(chosen, pack, wanted));
  // A price of 0 counts as none. The next closest pack is not tried instead.
  if (!price) throw new Error('No price found for pack');
  // An exact fit returns the price untouched by fractions. Otherwise, 30 tablets from a pack of 28
  // at 300 give 300 / 28 * 30, about 321.43.
  return quantityInPack === wanted ? price : (price / quantityInPack) * wanted;
}

async function findPrice(
  {genericProductPackId, brandedProductPackId}: PrescribablePackId,
  quantityInPack: number,
  context: PricingContext,
): Promise<PricedPack | undefined> {
  try {
    const pricing = await context.getPrescribablePackPricing({genericProductPackId, brandedProductPackId});
    // A record without a price is kept, so its pack can still be chosen and then end the estimate.
    return pricing ? {quantityInPack, price: pricing.price} : undefined;
  } catch (error) {
    console.error('Failed to load the price of a pack', error instanceof Error ? error.message : '');
    return undefined;
  }
}

/** Of two packs equally close, the larger. */
function closerPack(chosen: PricedPack, pack: PricedPack, wanted: number): PricedPack {
  // Negative when `pack` is closer. Wanting 42, 28 and 56 give 14 - 14 = 0, and the larger wins
  // whichever comes first.
  const difference = Math.abs(pack.quantityInPack - wanted) - Math.abs(chosen.quantityInPack - wanted);
  return difference < 0 || (difference === 0 && pack.quantityInPack > chosen.quantityInPack) ? pack : chosen;
}
