/*
 * Shows the order summary in two states, during the checkout and for an order paid in cash, with
 * invoices whose totals add up.
 */
import type { Story } from "../../kit/gallery";
import { galleryNavigator } from "../../kit/galleryNavigator";
import { OrderSummary } from "./OrderSummary";

/**
 * The total is 240 - 24 + 10 = 226. The second state reuses this and overrides some fields.
 */
const invoice = { subtotal: 240, discountCoupon: 24, feeShipping: 10, vipShipping: 0, total: 226 };

export default {
  title: "OrderSummary",
  isWide: true,
  states: [
    {
      name: "In the checkout",
      render: () => (
        <OrderSummary
          isCheckout
          invoice={invoice}
          coupon={{ code: "HELLO10", message: "10% off your first order" }}
          cartCount={3}
          shippingFeeGroupDetails={{ message: "Two parcels come from two sellers." }}
          navigator={galleryNavigator()}
        />
      ),
    },
    {
      name: "Of an order, paid in cash",
      // Without a delivery fee but with payment fee, donation and credit: 240 - 24 + 12 + 5 - 20 =
      // 213.
      render: () => (
        <OrderSummary
          invoice={{
            ...invoice,
            feeShipping: 0,
            feePayment: 12,
            donation: 5,
            discountCredit: 20,
            total: 213,
          }}
          paymentMethodCode="cod"
          cobrandCashbackMessage="<b>AED 6</b> come back to your card"
          navigator={galleryNavigator()}
        />
      ),
    },
  ],
} satisfies Story;
