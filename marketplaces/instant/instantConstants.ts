// The codes that the instant marketplace's servers send and expect.

export { InstantPaymentIntentStatus } from "../../src/store/statuses";

/** Of an entry of the cart's `messages`. */
export const InstantCartMessagesTypes = { TOAST: "toast", POPUP: "popup" } as const;

/** What a button of a popup does. */
export const InstantCartMessagesActionTypes = { CART: "cart" } as const;

/** Of the tip that a rider is given after the order. */
export const InstantPostOrderTipStatus = {
  NEW: "new",
  PENDING: "pending",
  DONE: "done",
  FAILED: "failed",
} as const;

/** One of the amounts that are offered, or one that the customer typed. */
export const InstantTipOptionTypes = { FIXED: "fixed", CUSTOM: "custom" } as const;

export const InstantOrderItemStatus = {
  CONFIRMED: "confirmed",
  CANCELLED: "cancelled",
  PROCESSING: "processing",
  DELIVERED: "delivered",
} as const;

/** How a listing is laid out; the bestsellers' screen sets its own. */
export const InstantDisplayTypes = {
  SIDEBAR: "sideBar",
  NAVPILL: "navPill",
  BESTSELLERS: "bestsellers",
} as const;
export type InstantDisplayType = (typeof InstantDisplayTypes)[keyof typeof InstantDisplayTypes];

/** Of a button that the server describes; whatever else it sends is a secondary one. */
export const InstantCTATypes = { PRIMARY: "primary", SECONDARY: "secondary" } as const;

export const InstantOrderHelpCTATypes = {
  EXIT: "exit",
  TRACK: "track",
  ORDER_DETAILS: "order_details",
  CHAT_WITH_CS: "chat_with_cs",
  CALL_DA: "call_da",
  SUBMIT_REFUND: "submit_refund",
  REFUND_INFO: "refund_info",
} as const;

export const InstantOrderHelpPageTypes = {
  INDEX: "index",
  INFO: "info",
  REFUND_FORM: "refund_form",
} as const;

/** Whether an order's help leads through pages or straight to a chat. */
export const InstantOrderHelpFlowTypes = { DIRECT_CHAT: "direct_chat", CS_WORKFLOW: "cs_workflow" } as const;

/** All but the last have a sheet that explains them. */
export const InstantProductLabelTypes = {
  DISCOUNT: "discount",
  BUNDLE: "bundle",
  FREEBIE: "freebie",
  GENERIC: "generic",
} as const;
export type InstantProductLabelType =
  (typeof InstantProductLabelTypes)[keyof typeof InstantProductLabelTypes];

/** Of an order, from its placement to the door. */
export const InstantPlaceOrderStatus = {
  PENDING: "pending",
  CONFIRMED: "confirmed",
  FAILED: "failed",
  CANCELLED: "cancelled",
  PROCESSING: "processing",
  PREPARING: "preparing",
  READY_FOR_PICKUP: "ready_for_pickup",
  ARRIVED_AT_PICKUP: "arrived_at_pickup",
  ARRIVED_AT_DELIVERY: "arrived_at_delivery",
  PICKED_UP: "picked_up",
  DELIVERED: "delivered",
  UNDELIVERED: "undelivered",
} as const;

/** Where the tracking of an order leads back to. */
export const InstantOrderTrackingBackModes = {
  POP: "pop",
  POP_TO_ROOT: "popToRoot",
  CLOSE: "close",
  GO_TO_HOME: "goToHome",
} as const;
export type InstantOrderTrackingBackMode =
  (typeof InstantOrderTrackingBackModes)[keyof typeof InstantOrderTrackingBackModes];

/** What a button of the cart does that the server describes. */
export const InstantCartCTACodes = {
  BUNDLE_MODAL: "bundle_modal",
  PAYMENT_SELECTION: "payment_selection",
} as const;

/** Between the site and the SKU in every link to a product of the instant marketplace. */
export const InstantProductUrlPrefix = "/now-product/";
