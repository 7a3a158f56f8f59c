import type { CartItemData } from "../../src/cart/CartData";

/** Lines that are delivered together. */
export interface DailyItemGroup {
  deliverySlotGroupIx: number;
  items: readonly CartItemData[];
  /** How many products there are in all lines. */
  count: number;
  /** Counts the groups as they first appear. */
  colorIndex: number;
}

function getCartItemGroups(lines: readonly CartItemData[]): DailyItemGroup[] {
  const numbers = new Set(lines.flatMap(({ deliverySlotGroupIx: number }) => number ?? []));
  return [...numbers]
    .map((deliverySlotGroupIx, colorIndex) => {
      const items = lines.filter((line) => line.deliverySlotGroupIx === deliverySlotGroupIx);
      const count = items.reduce((sum, { quantity = 0 }) => sum + quantity, 0);
      return { deliverySlotGroupIx, items, count, colorIndex };
    })
    .sort((one, other) => one.deliverySlotGroupIx - other.deliverySlotGroupIx);
}

export const DailyUtil = { getCartItemGroups };
