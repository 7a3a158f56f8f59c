import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { openInstantProduct } from "../product/openInstantProduct";
import type { InstantOrderLineItem } from "./InstantOrderDetailsData";

/** A press on what was ordered: its page, or what can be chosen of it. What is in the cart doesn't matter here. */
export const openOrderedProduct = (
  navigator: ScreenNavigator,
  item: Pick<InstantOrderLineItem, "sku" | "isCustomizable">,
) =>
  openInstantProduct(navigator, {
    item,
    quantity: 0,
    productProps: { parentNavigator: navigator },
    summaryProps: {},
  });
