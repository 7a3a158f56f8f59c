import { amountOf } from "../../../src/utils/amountOf";
import { isAmount } from "../../../src/utils/isAmount";
import type { HTProductData } from "../catalog/HTProductData";

/** How much cheaper a product is, in whole per cent; "0" where it isn't, or has no price. */
export function getDiscountPercentage(price: number, discountedPrice = price): string {
  return price ? String(Math.round(100 - (Math.abs(discountedPrice) / price) * 100)) : "0";
}

/** 7, 7.5 and 7.46: as few decimals as it takes, and two at most. */
export const getFixedPrice = (price: number): number => Number(price.toFixed(2));

/** What one costs now. Servers may say it by the reduction or by the reduced price alone. */
export const paidFor = ({ price, priceDiscount, discountedPrice }: HTProductData): number =>
  isAmount(discountedPrice) && !isAmount(priceDiscount)
    ? amountOf(discountedPrice)
    : amountOf(price) + amountOf(priceDiscount);

/** What a product costs, and what it did: servers may leave out any of it. */
export function pricesOf(product: HTProductData) {
  const full = amountOf(product.price);
  const paid = paidFor(product);
  // What costs nothing now is reduced, too.
  const reduced = amountOf(product.discountedPrice) || paid;
  return {
    /** Nothing where there is no price to tell. */
    now: full > 0 ? getFixedPrice(paid) : undefined,
    before: reduced === full ? undefined : getFixedPrice(full),
    discount: getDiscountPercentage(full, reduced),
  };
}
