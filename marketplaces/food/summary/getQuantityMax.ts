import type { FoodSessionItem } from "../FoodCheckoutSessionData";
import type { FoodMenuItemsMap } from "../FoodMenuData";
import { getItemQuantity } from "../menu/getItemQuantity";

/** How many of a line there may be: all lines of a dish share one limit. */
export const getQuantityMax = (
  line: FoodSessionItem,
  lines: readonly FoodSessionItem[],
  menuItemsMap: FoodMenuItemsMap,
): number => {
  const others = lines.filter(({ itemHash }) => itemHash !== line.itemHash);
  return (
    (menuItemsMap[line.itemCode]?.maxQty ?? Number.POSITIVE_INFINITY) - getItemQuantity(others, line.itemCode)
  );
};
