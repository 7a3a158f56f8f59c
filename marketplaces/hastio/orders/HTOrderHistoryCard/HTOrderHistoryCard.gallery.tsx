/*
 * Sample states for the gallery: a delivered order, the same order with a change to answer, and
 * the card for recent orders. One order and one navigator serve them all.
 */
import type { Story } from "../../../../src/kit/gallery";
import { galleryNavigator } from "../../../../src/kit/galleryNavigator";
import type { HTOrderData } from "../HTOrderData";
import { HTRecentOrderCard } from "../HTRecentOrderCard";
import { HTOrderHistoryCard } from "./HTOrderHistoryCard";

const images = ["https://cdn.zarn.example/sq/Z01012G_1.png"];
/**
 * The two products differ on purpose for the display: the canceled bread gets the veil of
 * OrderedProduct, the milk doesn't.
 */
const order: HTOrderData = {
  orderNr: "HT1",
  orderRef: "31788981",
  orderStatusCode: "delivered",
  customerStatusCode: "delivered",
  createdAt: "2026-12-24T08:00:00Z",
  currencyCode: "AED",
  orderTotal: 47.25,
  storeInfo: {
    storeCode: "noor-corner",
    name: "Noor Corner Shop",
    image: "https://cdn.zarn.example/emoji/1f3ea.png",
  },
  products: [
    { productCode: "milk", name: "Full-Fat Milk", price: 10, qty: 2, images },
    { productCode: "bread", name: "Brown Bread", price: 5, qty: 1, images, statusCode: "canceled" },
  ],
};
/**
 * Refers to the milk in the order above by its productCode.
 */
const change = { productCode: "milk", adjustmentCode: "a", adjustmentType: "cancel" };
const navigator = galleryNavigator();

export default {
  title: "HTOrderHistoryCard",
  states: [
    { name: "Delivered", render: () => <HTOrderHistoryCard order={order} navigator={navigator} /> },
    {
      name: "With a change to review",
      // The spread comes first so that the fields after it win. It is orderStatusCode that brings
      // up the note about changes; customerStatusCode only sets the tag in the header.
      render: () => (
        <HTOrderHistoryCard
          order={{
            ...order,
            orderStatusCode: "pending_cx_approval",
            customerStatusCode: "preparing",
            adjustmentRequests: [change],
          }}
          navigator={navigator}
        />
      ),
    },
    { name: "Recent", render: () => <HTRecentOrderCard order={order} navigator={navigator} /> },
  ],
} satisfies Story;
