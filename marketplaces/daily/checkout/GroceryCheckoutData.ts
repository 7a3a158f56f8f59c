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

export interface GroceryOrderData {
  orderNr: string;
  itemSections?:
    | readonly {
        items?:
          | readonly Pick<
              GroceryCartItem,
              "sku" | "pskuCode" | "expiryLevel" | "freebieText" | "imageKey" | "qty"
            >[]
          | null;
      }[]
    | null;
  orderSummary?: readonly GroceryOrderSummarySection[] | null;
  deliverySlot?: Pick<GroceryDeliverySlot, "name"> | null;
  /** A local day. */
  deliveryDate?: string;
  cancellationNote?: string | null;
  paymentDetails?:
    | (Pick<GroceryPaymentDetails, "paymentMethodCode" | "ccType" | "creditCardMask"> & {
        /** In the server's words. */
        statusPayment?: string;
        statusCodePayment?: (typeof GroceryPlaceOrderStatus)[keyof typeof GroceryPlaceOrderStatus];
      })
    | null;
}
