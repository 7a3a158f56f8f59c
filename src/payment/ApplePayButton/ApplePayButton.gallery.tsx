/*
 * Shows the wallet button in the component gallery, once for each look: the default black, a lower
 * one with a border, and a disabled one.
 */
import type { Story } from "../../kit/gallery";
import { ApplePayManager } from "../ApplePayManager";
import { ApplePayButton, type ApplePayButtonProps } from "./ApplePayButton";

/**
 * The amounts add up as on a real invoice: 120 - 20 + 10 = 110.
 */
const inputs: ApplePayButtonProps = {
  onPress: () =>
    void ApplePayManager.initializePayment({
      currencyCode: "AED",
      invoice: { subtotal: 120, discountCoupon: 20, feeShipping: 10, total: 110 },
    }),
  onPaymentSuccess: () => undefined,
  onPaymentFailure: () => undefined,
};

export default {
  title: "ApplePayButton",
  states: [
    { name: "Black", render: () => <ApplePayButton {...inputs} /> },
    { name: "With a border", render: () => <ApplePayButton {...inputs} buttonStyle={1} height={39} /> },
    { name: "Disabled", render: () => <ApplePayButton {...inputs} disabled /> },
  ],
} satisfies Story;
