/*
 * Shows `HTBasketList` in the gallery as a basket, during a change and as an order, with fixed
 * products and no server.
 */
import type { Story } from "../../../../src/kit/gallery";
import { galleryNavigator } from "../../../../src/kit/galleryNavigator";
import { HTBasketList } from "./HTBasketList";

/**
 * The milk has a discount, 10 - 2 = 8, and room up to 5. The bread has none and is at its limit, 2
 * of 2.
 */
const products = [
  {
    productCode: "milk",
    name: "Full-Fat Milk",
    size: "1 L",
    images: ["https://cdn.zarn.example/sq/Z01012G_1.png"],
    price: 10,
    discountedPrice: 8,
    priceDiscount: -2,
    qty: 1,
    maxQty: 5,
  },
  { productCode: "bread", name: "Brown Bread", size: "600 g", price: 5.25, qty: 2, maxQty: 2 },
];
const list = {
  products,
  navigator: galleryNavigator(),
  headerTitle: "In your basket",
  // Resolves without a result, so a press in the gallery leaves the quantities as they are.
  incrementItemQty: async () => undefined,
  decrementItemQty: async () => undefined,
};

export default {
  title: "HTBasketList",
  states: [
    { name: "Of a basket", render: () => <HTBasketList {...list} storeCode="noor-corner" /> },
    { name: "While a line changes", render: () => <HTBasketList {...list} isLoading={{ milk: true }} /> },
    { name: "Of an order", render: () => <HTBasketList {...list} hideActions hideCount /> },
  ],
} satisfies Story;
