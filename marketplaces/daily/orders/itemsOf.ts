import { amountOf } from "../../../src/utils/amountOf";
import { present } from "../../../src/utils/present";
import type { GroceryOrderData, GroceryOrderItem } from "../checkout/GroceryCheckoutData";

/** All that is in an order, wherever it is by now. */
export const itemsOf = ({ itemSections }: Pick<GroceryOrderData, "itemSections">): GroceryOrderItem[] =>
  present(itemSections).flatMap(({ items, podSections }) => {
    const all = present(items);
    return all.length > 0 ? all : present(podSections).flatMap((delivery) => present(delivery.items));
  });

const isNumbered = ({ itemNrs }: GroceryOrderItem) => present(itemNrs).length > 0;

/** How many units there are. What was taken off the order has no numbers, as gifts have none; they count. */
export function countItems(items: readonly GroceryOrderItem[]): number {
  // An order that is off as a whole says what it was.
  const coming = items.some(isNumbered)
    ? items.filter((item) => item.freebieText || isNumbered(item))
    : items;
  return coming.reduce((sum, { qty = 0 }) => sum + amountOf(qty), 0);
}
