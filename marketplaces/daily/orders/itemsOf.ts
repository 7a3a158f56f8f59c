import { present } from "../../../src/utils/present";
import type { GroceryOrderData, GroceryOrderItem } from "../checkout/GroceryCheckoutData";

/** All that is in an order, wherever it is by now. */
export const itemsOf = ({ itemSections }: Pick<GroceryOrderData, "itemSections">): GroceryOrderItem[] =>
  present(itemSections).flatMap(({ items, podSections }) => {
    const all = present(items);
    return all.length > 0 ? all : present(podSections).flatMap((delivery) => present(delivery.items));
  });
