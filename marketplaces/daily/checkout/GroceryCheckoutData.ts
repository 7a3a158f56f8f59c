import type { PaymentMethod, PaymentMethods } from "../../../src/payment/PaymentMethods";
import type { GroceryPlaceOrderStatus } from "../../../src/store/statuses";
import type {
  GroceryCartItem,
  GroceryDeliverySlot,
  GroceryOrderSummarySection,
  GroceryPaymentDetails,
  GroceryResolutionResponse,
} from "../GroceryCartData";

/** What is kept for later orders: a saved card, or what Apple Pay has given. */
export type GroceryPaymentSubscriptionRequest =
  | {
      paymentMethodCode: typeof PaymentMethods.CC;
      /** The saved card's id. */
      idCustomerToken: string;
      cvv: string;
    }
  | { paymentMethodCode: typeof PaymentMethods.APPLE_PAY; applePayToken: unknown };

export interface GroceryPaymentSubscriptionData {
  /** One of `GroceryPaymentStatus`. */
  status?: string;
  /** The bank's page. */
  redirect_url?: string;
  /** Comes with the first answer, and is asked with from then on. */
  reference?: string;
}

export interface GroceryPaymentMethodRequest {
  /** `null` takes the method off. */
  paymentMethodCode: PaymentMethod | null;
  creditCardMask?: string;
  /** The saved card's id. */
  paymentToken?: string;
  useCredits: boolean;
  checkoutMode?: string;
}

export interface GroceryOrderRequest {
  /** What the customer has seen that it costs. */
  total?: number;
  checkoutMode?: string;
}

/** The order, or what the server asks before it takes one. */
export type GroceryOrderPlaced = GroceryResolutionResponse & { orderNr?: string };

export type GroceryPaymentCode = (typeof GroceryPlaceOrderStatus)[keyof typeof GroceryPlaceOrderStatus];

/** Of one unit of an item. */
export type UnitNumber = string | number;

export interface GroceryOrderItem extends GroceryCartItem {
  /** With mark-up; for a gift there is none. */
  priceText?: string;
  isCancellable?: boolean;
  /** One for each unit of it, by which some of them can be cancelled or complained about. */
  itemNrs?: readonly UnitNumber[];
}

/** Why something is cancelled, or complained about. */
export interface GroceryReason {
  code: string;
  name?: string;
}

/** Items that are at the same point of their way. */
export interface GroceryOrderItemSection {
  title?: string;
  statusColor?: string;
  items?: readonly GroceryOrderItem[] | null;
  /** What has arrived, with the picture that proves it. */
  podSections?:
    | readonly { deliveryDate?: string; pod?: string; items?: readonly GroceryOrderItem[] | null }[]
    | null;
}

export interface GroceryOrderData {
  orderNr: string;
  orderTotal?: number;
  checkoutMode?: string;
  /** Where it is, in the server's words. */
  statusMessage?: string;
  statusCodeLogistics?: {
    name?: string;
    color?: string;
    showProgressBar?: boolean;
    currentProgressStage?: number;
    totalProgressStages?: number;
  } | null;
  isInvoiceReady?: boolean;
  deliverySlot?: Pick<GroceryDeliverySlot, "name"> | null;
  /** A local day. */
  deliveryDate?: string;
  shippingAddress?: { address?: string; phone?: string } | null;
  paymentDetails?:
    | (Pick<GroceryPaymentDetails, "paymentMethodCode" | "ccType" | "creditCardMask" | "useCredits"> & {
        /** In the server's words. */
        statusPayment?: string;
        statusCodePayment?: GroceryPaymentCode;
      })
    | null;
  itemSections?: readonly GroceryOrderItemSection[] | null;
  orderSummary?: readonly GroceryOrderSummarySection[] | null;
  cancellationNote?: string | null;
  cancellationMessage?: string | null;
  cancelReasons?: readonly (GroceryReason | null)[] | null;
}
