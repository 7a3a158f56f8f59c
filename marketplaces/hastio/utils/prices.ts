/** How much cheaper a product is, in whole per cent; "0" where it isn't, or has no price. */
export function getDiscountPercentage(price: number, discountedPrice = price): string {
  return price ? String(Math.round(100 - (Math.abs(discountedPrice) / price) * 100)) : "0";
}

/** 7, 7.5 and 7.46: as few decimals as it takes, and two at most. */
export const getFixedPrice = (price: number): number => Number(price.toFixed(2));
