/*
 * Shows the product tile in its two layouts with sample products: on offer, locked, sold out and
 * customisable. The samples build on one plain product and change only what their state needs.
 * `state` turns a name, a product and a layout into a gallery entry.
 */
import type { Story } from "../../../../src/kit/gallery";
import { galleryNavigator } from "../../../../src/kit/galleryNavigator";
import type { InstantHit } from "../../catalog/InstantHit";
import { InstantProductBox } from ".";

const navigator = galleryNavigator();
const milk: InstantHit = { sku: "M", title: "Low-Fat Milk", size_info: "1 L", price: 7.5, max_qty: 5 };
/**
 * Takes 20 percent off the 7.5 of `milk`, which gives the sale price of 6, and adds a VIP price of
 * 5.5 below it.
 */
const offer: InstantHit = {
  ...milk,
  ...{ sku: "O", sale_price: 6, discountPercent: 20, vipPriceDetails: { price: 5.5 } },
  label: { type: "generic", bgColor: "#2F56C9", config: { text: "New" } },
};
const locked: InstantHit = {
  ...{ ...milk, sku: "L" },
  lockedProductDetails: { isLocked: true, banner: { title: "Only for members.", label: "Find out more" } },
};
const gone: InstantHit = { ...milk, sku: "G", is_buyable: false, not_buyable_reason: "Sold out" };

const state = (name: string, item: InstantHit, horizontal = false) => ({
  name,
  // All states share the one gallery navigator; `horizontal` picks the layout.
  render: () => <InstantProductBox {...{ item, navigator, horizontal }} />,
});

export default {
  title: "InstantProductBox",
  states: [
    state("In a grid", offer),
    state("For some customers", locked),
    state("Sold out", gone),
    state("In a line", offer, true),
    state("In a line, with a choice", { ...milk, sku: "C", isCustomizable: true }, true),
    state("In a line, for some customers", locked, true),
    state("In a line, sold out", gone, true),
  ],
} satisfies Story;
