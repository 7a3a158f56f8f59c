import type { HTProductData } from "../catalog/HTProductData";

/** How much cheaper a product is, in whole per cent; "0" where it isn't, or has no price. */
export function getDiscountPercentage(price: number, discountedPrice = price): string {
  return price ? String(Math.round(100 - (Math.abs(discountedPrice) / price) * 100)) : "0";
}

/** 7, 7.5 and 7.46: as few decimals as it takes, and two at most. */
export const getFixedPrice = (price: number): number => Number(price.toFixed(2));

const amountIn = (value: unknown): number => Number(value) || 0;

/** What a product costs, and what it did: servers may leave out any of it. */
export function pricesOf({ price, priceDiscount, discountedPrice }: HTProductData) {
  const full = amountIn(price);
  const reduced = amountIn(discountedPrice) || full;
  return {
    /** Nothing where there is no price to tell. */
    now: full > 0 ? getFixedPrice(full + amountIn(priceDiscount)) : undefined,
    before: reduced === full ? undefined : getFixedPrice(full),
    discount: getDiscountPercentage(full, reduced),
  };
}
