/*
 * Shows the price breakdown in the gallery with fixed sample prices, once plain and once with
 * membership and an invoice.
 */
import type { Story } from "../../../../src/kit/gallery";
import { galleryNavigator } from "../../../../src/kit/galleryNavigator";
import { HTPriceBreakdown } from "./HTPriceBreakdown";

/**
 * The numbers add up: 84 - 10 + (7 - 7) + 2 + 5 - 8 - 10 = 63, where the coupon's 8 is 25 - 10 -
 * 7.
 */
const basket = {
  orderSubtotal: 84,
  orderDeliveryFee: 7,
  orderServiceFee: 2,
  orderRiderTip: 5,
  orderWalletAmount: -10,
  orderPaymentAmount: 63,
  discountInfo: { orderDiscount: -25, orderDiscountInventory: -10, orderDiscountDelivery: -7 },
  customerMessages: { serviceFeeInfo: "It pays for the people who pick your order." },
};
const navigator = galleryNavigator();

export default {
  title: "HTPriceBreakdown",
  states: [
    { name: "Of a basket", render: () => <HTPriceBreakdown basket={basket} navigator={navigator} /> },
    {
      name: "Of a member's order",
      // The member's order value of 74 is the subtotal less the item discount, 84 - 10.
      render: () => (
        <HTPriceBreakdown
          basket={{ ...basket, membershipInfo: { orderValue: 74, applyMinOrder: 50 } }}
          navigator={navigator}
          viewInvoice
          onViewInvoice={() => undefined}
        />
      ),
    },
  ],
} satisfies Story;
