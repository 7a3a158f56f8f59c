/*
 * Turns a price and its sale price into a whole percentage, and decides whether that is enough to
 * be shown, with a lower limit for groceries.
 */
import { Marketplace } from "../marketplace/Marketplace";
import { amountOf } from "../utils/amountOf";
import { isAmount } from "../utils/isAmount";

export const DISCOUNT_LIMIT = 4;
export const GROCERY_DISCOUNT_LIMIT = 1;

export const PriceDiscountUtil = {
  getDiscountPercent(price: number, salePrice?: number | null): number {
    if (!isAmount(salePrice)) return 0;
    const [before, now] = [amountOf(price), amountOf(salePrice)];
    // 4.50 to 4.32 is exactly 4%, which binary fractions fall just short of.
    return Math.floor(Number((((before - now) / before) * 100).toPrecision(12)));
  },

  shouldShowDiscount(price: number, salePrice?: number | null): boolean {
    const limit = Marketplace.isGrocery() ? GROCERY_DISCOUNT_LIMIT : DISCOUNT_LIMIT;
    const percent = PriceDiscountUtil.getDiscountPercent(price, salePrice);
    // Where the price before comes to 0, the division gives `NaN` or an infinity, and no discount
    // is shown.
    return Number.isFinite(percent) && percent >= limit;
  },
};
