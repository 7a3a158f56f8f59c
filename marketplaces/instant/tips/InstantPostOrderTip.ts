import type { PaymentMethod } from "../../../src/payment/PaymentMethods";
import type { InstantRiderData } from "../tracking/InstantOrderTrackingData";

export interface InstantPostOrderTipOption {
  text?: string;
  icon?: string;
  isMostPopular?: boolean;
  amount?: number;
}

/** What the rider may get once the order is placed. It belongs to the order, which holds all that was chosen for it. */
export interface InstantPostOrderTip {
  title?: string;
  subtitle?: string;
  tipOptions?: readonly InstantPostOrderTipOption[];
  tipAmount?: number;
  /** Of an amount that the customer types; both are allowed. */
  minTip?: number;
  maxTip?: number;
  /** Empty while none is chosen. */
  paymentMethodCode?: PaymentMethod | "";
  /** The saved card's. */
  paymentToken?: string;
  creditCardMask?: string;
  creditCardType?: string;
  /** Credits that go towards the tip. */
  walletAmount?: number;
  isCvvRequired?: boolean;
  /** There is something to pay. */
  paymentIntentToken?: string;
  isPaymentSubscriptionUsed?: boolean;
}

/** What both records of an order have in common: the one that follows it, and the one that tells all about it. */
export interface TippedOrder {
  rider?: InstantRiderData;
}
