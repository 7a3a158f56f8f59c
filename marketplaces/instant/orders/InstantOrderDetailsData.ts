import type { InstantPaymentMethodDetails, InstantSummaryRow } from "../cart/InstantCartData";
import type { InstantOrderRatingInfo } from "../rating/InstantOrderRatingData";
import type { InstantDeliveryCodeData, InstantRiderData } from "../tracking/InstantOrderTrackingData";

/** An ordered product. */
export interface InstantOrderLineItem {
  sku: string;
  /** Tells apart the lines of a product that was ordered with different choices. */
  itemCode?: string;
  imageKey?: string;
  qty?: number;
  brand?: string;
  title?: string;
  /** Why it didn't come, for example. */
  subtitle?: string;
  /** With mark-up. */
  priceText?: string;
  isCustomizable?: boolean;
  /** What was chosen. */
  customizationSubtitle?: string;
  isGift?: boolean;
  isFreebie?: boolean;
  sizeInfo?: string;
}

export interface InstantOrderItemSection {
  title?: string;
  items?: readonly InstantOrderLineItem[];
  /** Explains what became of these products. */
  toolTip?: { title?: string; description?: string };
}

/** A product on its way back. */
export interface InstantReturnRequest {
  returnNr: string;
  itemCode?: string;
  sku: string;
  imageKey?: string;
  brand?: string;
  title?: string;
  price?: number;
  isCustomizable?: boolean;
  /** In words, on its own colour. */
  status?: string;
  statusColor?: string;
  /** What else there is to know, such as the reason. */
  details?: readonly { title?: string; text?: string }[];
  /** Where nothing is said, the customer may ask for it. */
  hasCreditNote?: boolean;
}

export interface InstantOrderDetailsData {
  /** In words, on its own colour. */
  status?: string;
  statusColor?: string;
  /** See `InstantPlaceOrderStatus`. */
  statusCode?: string;
  placedAt?: string;
  orderTotal?: number;
  isTrackable?: boolean;
  /** With mark-up. */
  estimatedDeliveryText?: string;
  deliveryCodeComponent?: InstantDeliveryCodeData;
  /** See `InstantOrderHelpFlowTypes`. */
  helpMode?: string;
  orderRating?: InstantOrderRatingInfo;
  rider?: InstantRiderData;
  /** How a tip after the order can be paid. */
  poTipPaymentMethodConfigs?: InstantPaymentMethodDetails["paymentMethodConfigs"];
  addressKey?: string;
  /** One of `PaymentMethods`. */
  paymentMethodCode?: string;
  creditCardType?: string;
  creditCardMask?: string;
  /** The credits that were used, with a minus. */
  orderWalletCaptured?: number;
  orderPaymentAmount?: number;
  itemSections?: readonly InstantOrderItemSection[];
  isInvoiceReady?: boolean;
  returnRequests?: readonly InstantReturnRequest[];
  orderSummary?: readonly InstantSummaryRow[];
  refundInfoText?: string;
  /** Something may still happen to it. */
  shouldStillPoll?: boolean;
  /** Milliseconds until the next question. */
  pollFreqMs?: number;
}

/** An order as the list has it. */
export interface InstantListedOrder {
  orderNr: string;
  placedOnText?: string;
  /** In words, on its own colour. */
  status?: string;
  statusColor?: string;
  items?: readonly InstantOrderLineItem[];
  orderTotal?: number;
  isTrackable?: boolean;
  /** With mark-up. */
  estimatedDeliveryText?: string;
  orderRating?: InstantOrderRatingInfo;
  canBuyAgain?: boolean;
}
