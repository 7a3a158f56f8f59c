import type { AxiosRequestConfig } from "axios";
import { ApiClient } from "../../../src/api/ApiClient";

export interface InstantRatingCallout {
  orderNr?: string;
  title?: string;
  subtitle?: string;
  /** Image keys of what was ordered, and how many more there were. */
  images?: readonly string[];
  extraItems?: number;
  deliveredOnText?: string;
}

export interface InstantRatingRequest {
  orderNr: string;
  questionCode?: string;
  /** 1 to 5. */
  rating: number;
  tags: readonly string[];
  comment?: string;
}

export interface InstantRatingThanks {
  title?: string;
  subtitle?: string;
  icon?: string;
  closeAfterSeconds?: number;
  ctaText?: string;
  cta?: string;
}

export interface InstantRefundInfo {
  prepaidSummary?: {
    bgColor?: string;
    note?: string;
    items?: readonly { title?: string; value?: string }[];
  };
  refundDetails?: readonly (readonly {
    title?: string;
    value?: string;
    iconLink?: string;
    copiable?: boolean;
    description?: string;
  }[])[];
}

const order = <Answer = unknown>(operation: string, body: object = {}, options?: AxiosRequestConfig) =>
  ApiClient.post<Answer>(`_svc/instant/order/${operation}`, body, options);

/** The caller says what it reads of the answers that have no type here: `getOrderDetails<OrderDetails>(…)`. */
export const InstantOrderService = {
  getOrdersList: <Answer>(page?: object, options?: AxiosRequestConfig) =>
    order<Answer>("list", page, options),
  getOrderDetails: <Answer>(asked: { orderNr: string }, options?: AxiosRequestConfig) =>
    order<Answer>("get", asked, options),
  getActiveOrders: <Answer>() => order<Answer>("get-active"),
  getOrderInvoice: <Answer>(asked: object) => order<Answer>("invoice", asked),
  cancelOrder: (cancellation: { orderNr: string; reasonCode: string }) => order("cancel", cancellation),
  getReturnCreditNote: <Answer>(asked: object) => order<Answer>("credit-note", asked),
  getRatingCallout: () => order<InstantRatingCallout>("rating-callout"),
  hideOrderRatingCallout: (asked: { orderNr: string }) => order("hide-rating-callout", asked),
  getRating: <Answer>(asked: object) => order<Answer>("get-rating", asked),
  submitOrderRating: (rating: InstantRatingRequest) => order<InstantRatingThanks>("submit-rating", rating),
  getOrderRefundInfo: (asked: { orderNr: string }) => order<InstantRefundInfo>("refund-info", asked),
  getInvoiceToken: (asked: { orderNr: string }) => order<{ invoice_token?: string }>("invoice-token", asked),
  getBuyAgainPage: <Answer>(asked: object = {}) =>
    ApiClient.post<Answer>("_svc/instant/session/order-again", asked),
};
