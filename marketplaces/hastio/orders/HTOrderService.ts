import { toPath } from "../../../src/api/toPath";
import { getHT, postHT } from "../HTApi";
import type { HTAdjustmentResponse, HTOrderData, HTOrderHistoryData, HTTrackOrderData } from "./HTOrderData";

export interface HTAdjustmentAnswers {
  orderNr: string;
  adjustmentResponses: readonly HTAdjustmentResponse[];
}

export interface HTOrderPayment {
  orderNr: string;
  paymentMethodCode: "prepaid";
  creditCardMask?: string;
  /** Of the saved card, or what the phone's own wallet gave. */
  paymentToken?: string;
  /** Credits, where they pay all of it. */
  walletAmount?: number;
}

export const HTOrderService = {
  /** Baskets become orders by the basket service; this one takes any record. */
  placeOrder: (body: object) => postHT<unknown>("v1/order/place-order", body),

  orderDetails: (body: { orderNr: string }) => postHT<HTOrderData>("v1/order/details", body),

  adjustmentResponse: (body: HTAdjustmentAnswers) => postHT<unknown>("v1/order/adjustment-response", body),

  trackOrder: (orderNr: string) => getHT<HTTrackOrderData>(toPath`v1/order/tracking/${orderNr}`),

  /** Pages count from 1. */
  orderHistory: (body: { page: number; limit: number }) =>
    postHT<HTOrderHistoryData>("v1/order/history", body),

  changeOrderPayment: (body: HTOrderPayment) => postHT<unknown>("v1/order/edit-payment", body),

  deleteOrder: (body: { orderNr: string }) => postHT<unknown>("/v1/order/cancel", body),

  basketOrderHistory: (body: object) => postHT<HTOrderHistoryData>("v1/order/basket-order-history", body),
};
