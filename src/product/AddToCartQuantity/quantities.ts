import type { CartItemData } from "../../cart/CartData";
import { amountOf } from "../../utils/amountOf";
import type { OfferData } from "../ProductDetailData";

/** Nobody looks for more in a row. */
const mostChoices = 10_000;

/** Every number that can be added, from the least. */
export function getQuantityItems(offer: OfferData, quantityMin?: number, quantityInCart?: number): number[] {
  const first = amountOf(quantityMin) || 1;
  const last = (offer.stock ?? 0) - (quantityInCart || 0);
  const length = Math.min(Math.max(0, last - first + 1), mostChoices);
  return Array.from({ length }, (_, index) => first + index);
}

export const getCartQuantity = (line?: CartItemData): number | undefined =>
  line?.quantityTotal || line?.quantity || undefined;

/** How many more of the offer the cart takes. */
export function getAvailableStock(offer: OfferData, line?: CartItemData): number {
  const quantity = getCartQuantity(line);
  return quantity && line?.quantityMax ? line.quantityMax - quantity : (offer.stock ?? 0);
}
