/*
 * Shows the product tile in its main states, with the wanted quantity kept in local state so that
 * the stepper really counts.
 */
import { useState } from "react";
import type { Story } from "../../../../src/kit/gallery";
import { type BuyAgainItem, InstantBuyAgainProduct } from "./InstantBuyAgainProduct";

/**
 * The numbers agree: 20 percent off 7.5 is 6.
 */
const milk: BuyAgainItem = {
  ...{ sku: "Z00867G", title: "Low-Fat Milk", size_info: "1 L", price: 7.5, sale_price: 6 },
  ...{ discountPercent: 20, max_qty: 4 },
};

/**
 * Overrides replace milk's fields, but qtyDesired comes last, so the state decides it.
 */
function Example({ horizontal, ...more }: Partial<BuyAgainItem> & { horizontal?: boolean }) {
  const [qtyDesired, setDesired] = useState(0);
  return (
    <InstantBuyAgainProduct
      product={{ ...milk, ...more, qtyDesired }}
      horizontal={horizontal}
      onSelectQuantity={(_sku, quantity) => setDesired(quantity)}
    />
  );
}

/**
 * Four in the cart equals milk's max_qty, which leaves no room.
 */
export default {
  title: "InstantBuyAgainProduct",
  states: [
    { name: "In a grid", render: () => <Example /> },
    { name: "In a line", render: () => <Example horizontal subtitle="Twice last time" /> },
    { name: "All in the cart", render: () => <Example qtyInCart={4} /> },
    { name: "Sold out", render: () => <Example is_buyable={false} not_buyable_reason="Sold out" /> },
  ],
} satisfies Story;
