/*
 * Gathers the requests about instant orders, each a POST through ApiClient with the type of its
 * answer named beside it. All but the page for buying again go through one helper, which builds
 * the path from the operation's name. Nothing is stored between calls and no failure is caught, so
 * each caller deals with its own.
 */
import type { AxiosRequestConfig } from "axios";
import { ApiClient } from "../../../src/api/ApiClient";
import type { InstantRefundInfoData } from "../help/InstantRefundInfoData";
import type {
  InstantOrderRatingCallout,
  InstantOrderRatingForm,
  InstantOrderRatingRequest,
  InstantOrderRatingSuccessConfig,
} from "../rating/InstantOrderRatingData";
import type { InstantListedOrder, InstantOrderDetailsData } from "./InstantOrderDetailsData";

/**
 * The list may be missing or null, and so may single entries, so a reader has to allow for gaps.
 */
export interface InstantOrderList {
  /** The newest first. */
  orders?: readonly (InstantListedOrder | null)[] | null;
  totalPages?: number;
}

interface Asked {
  orderNr: string;
}

/** An order that is on its way. */
export interface InstantActiveOrder {
  orderNr: string;
  title?: string;
  /** With mark-up. */
  estimatedDeliveryText?: string;
}

/**
 * The operation "list" is posted to _svc/instant/order/list, with an empty object where no body is
 * given. Answer is a type argument alone: nothing checks at run time that the server's data fits
 * it.
 */
const order = <Answer = unknown>(operation: string, body: object = {}, options?: AxiosRequestConfig) =>
  ApiClient.post<Answer>(`_svc/instant/order/${operation}`, body, options);

export const InstantOrderService = {
  /** `page` counts from 1, which is also the page that comes without it. */
  getOrdersList: (asked: { page?: number }, options?: AxiosRequestConfig) =>
    order<InstantOrderList>("list", asked, options),
  // The answer may be null, so its fields can't be read before that is ruled out.
  getOrderDetails: (asked: Asked, options?: AxiosRequestConfig) =>
    order<InstantOrderDetailsData | null>("get", asked, options),
  getActiveOrders: () => order<{ orders?: readonly InstantActiveOrder[] }>("get-active"),
  // The answer is left as unknown, so a caller learns from it little more than that the request
  // went through.
  cancelOrder: (cancellation: Asked & { reasonCode: string }) => order("cancel", cancellation),
  getReturnCreditNote: (asked: Asked & { returnNr: string }) =>
    order<{ invoice_token: string }>("credit-note", asked),
  getRatingCallout: () => order<InstantOrderRatingCallout>("rating-callout"),
  hideOrderRatingCallout: (asked: Asked) => order("hide-rating-callout", asked),
  getRating: (asked: Asked) => order<InstantOrderRatingForm>("get-rating", asked),
  submitOrderRating: (rating: InstantOrderRatingRequest) =>
    order<InstantOrderRatingSuccessConfig | null>("submit-rating", rating),
  getOrderRefundInfo: (asked: Asked) => order<InstantRefundInfoData>("refund-info", asked),
  getInvoiceToken: (asked: Asked) => order<{ invoice_token: string }>("invoice-token", asked),
  /** The caller says what it reads of the answer. */
  getBuyAgainPage: <Answer>(asked: object = {}) =>
    ApiClient.post<Answer>("_svc/instant/session/order-again", asked),
};
