import type { PaymentMethod } from "../../src/payment/PaymentMethods";

export interface GroceryCartItem {
  sku?: string;
  /** The offer. Together with the expiry level it names a line in every request. */
  pskuCode: string;
  /** How fresh it is, in the server's own terms. */
  expiryLevel?: string | number | null;
  /** Says of a free line why it is there; the server alone changes it. */
  freebieText?: string | null;
  qty: number;
  qtyMax?: number;
  title?: string;
  size?: string;
  imageKey?: string;
  price?: number;
  dealPrice?: number | null;
  /** Where the server asks before a change: how many of it could not come. */
  oosQty?: number;
}

export interface GroceryDeliverySlot {
  code?: string;
  /** The hours, as they are shown. */
  name?: string;
  /** A local day. */
  deliveryDate?: string;
  /** Until when orders are taken for it, in UTC. */
  lastOrderAt?: string;
  gsaCode?: string;
  /** For the mode that orders by itself. */
  isAutoCheckout?: boolean;
}

export interface GroceryDeliverySlotsData {
  deliveryDateSlots?: readonly { deliveryDate: string }[];
  deliverySlots?: readonly GroceryDeliverySlot[];
  /** Whether the mode that orders by itself is offered at the customer's address. */
  isAutoCheckoutAvailable?: boolean;
  earliestAutoCheckoutSlot?: GroceryDeliverySlot | null;
}

export interface GroceryPaymentDetails {
  /** Empty while none is chosen. */
  paymentMethodCode?: PaymentMethod | "" | null;
  ccType?: string;
  creditCardMask?: string;
  /** The saved card's. */
  paymentToken?: string;
  useCredits?: boolean;
  canUseCredits?: boolean;
  /** What is left to pay after credits. */
  orderPaymentAmount?: number;
  availablePaymentMethods?: readonly PaymentMethod[];
  /** Apple Pay may be charged for the orders that the shop places by itself. */
  hasApplePaySubscription?: boolean;
}

export interface GroceryPromotedCoupon {
  couponCode: string;
  title?: string;
  description?: string;
  endDate?: string;
}

export interface GroceryCouponDiscount {
  /** Empty while none is applied. */
  couponCode?: string;
  /** Text with mark-up. */
  successMessage?: string;
  /** Why the last one was refused; its message may hold mark-up. */
  error?: { message?: string; errorType?: string; isCustomMessage?: boolean; msgLinks?: unknown } | null;
}

export interface GroceryOrderSummarySection {
  /** Values have mark-up. */
  entries?: readonly { title?: string; value?: string }[];
}

/** The cart, as the server answers it. */
export interface GroceryCartData {
  cartCode?: string;
  count: number;
  items: readonly GroceryCartItem[];
  fees?: readonly { code?: string }[];
  orderSubtotal?: number;
  /** After the coupon. */
  orderSubtotalWithDiscount?: number;
  orderTotal?: number;
  currencyCode?: string;
  /** See `isAutoCheckout`. */
  checkoutMode?: string;
  deliverySlot?: GroceryDeliverySlot | null;
  paymentDetails?: GroceryPaymentDetails | null;
  /** What is wrong with an order that the shop would place by itself. */
  errorState?: { headerColor?: string; headerMessage?: string } | null;
  /** What has changed about prices, and what is free. */
  message?: string;
  freebieMessage?: string;
  promotedCoupons?: readonly GroceryPromotedCoupon[];
  discount?: GroceryCouponDiscount | null;
  orderSummary?: readonly GroceryOrderSummarySection[];
  loyaltyComponentInfo?: {
    renderLoyaltyComponent?: boolean;
    messageText?: string;
    iconUrl?: string;
    linkText?: string;
    linkUrl?: string;
  } | null;
}

export interface GroceryResolutionOption {
  /** "CONTINUE" or "CANCEL", in whichever case. */
  code: string;
  /** The button's title. */
  value: string;
}

/** An answer after which the customer may have to agree to a change of the cart. */
export interface GroceryResolutionResponse {
  /** "normal": nothing to ask; "updated": the server has changed the cart by itself. */
  screenType?: string;
  message?: { title?: string; description?: string } | null;
  /** What the change would cost, each with its `oosQty`. */
  items?: readonly GroceryCartItem[] | null;
  options?: readonly GroceryResolutionOption[] | null;
  /** The cart after the change. */
  result?: GroceryCartData | null;
}
