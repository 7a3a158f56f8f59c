import type { CartItemData } from "../../src/cart/CartData";
import { amountOf } from "../../src/utils/amountOf";
import { isValidDealTimer } from "../../src/utils/isValidDealTimer";

/** Lines that are delivered together. */
export interface DailyCartItemGroup {
  deliverySlotGroupIx: number;
  items: readonly CartItemData[];
  /** How many products there are in all lines. */
  count: number;
  /** Counts the groups as they first appear. */
  colorIndex: number;
}

/** In the order of their numbers. A line without one is in no group. */
function getCartItemGroups(lines: readonly CartItemData[]): DailyCartItemGroup[] {
  const isNumber = (group: unknown) => Number.isInteger(group) && Number(group) >= 0;
  const numbers = new Set(
    lines.flatMap(({ deliverySlotGroupIx: group }) => (isNumber(group) ? (group ?? []) : [])),
  );
  return [...numbers]
    .map((deliverySlotGroupIx, colorIndex) => {
      const items = lines.filter((line) => line.deliverySlotGroupIx === deliverySlotGroupIx);
      const count = items.reduce((sum, { quantity = 0 }) => sum + amountOf(quantity), 0);
      return { deliverySlotGroupIx, items, count, colorIndex };
    })
    .sort((one, other) => one.deliverySlotGroupIx - other.deliverySlotGroupIx);
}

/** By which a line is known in every list of the cart. */
const getCartItemKey = (item: CartItemData | undefined): string | undefined =>
  item && `cart-${item.offerCode || item.bundleCode}-${item.deliverySlotGroupIx}`;

export const DailyUtil = { getCartItemGroups, getCartItemKey, isValidDealTimer };
