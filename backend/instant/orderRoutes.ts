import type { InstantOrderStatus } from "../../marketplaces/instant/orders/InstantCheckoutService";
import { type Call, json, type Routes, readFields } from "../http";
import { findInstantOrder, type InstantOrder, instantOrdersOf, place, stepOf } from "./orders";
import { stages, trackingOf } from "./tracking";

/** The payment service needs a moment before an order can be paid. */
const PREPARATION = 400;

function statusOf(order: InstantOrder, call: Call): InstantOrderStatus {
  const { payment, placedAt } = order;
  const { status } = stepOf(order);
  const isReady = status === "pending" && Date.now() - placedAt >= PREPARATION;
  return {
    statusCode: status,
    status: stages[status].title[call.language],
    paymentIntentToken: isReady ? payment?.secret : "",
    isPaymentSubscriptionUsed: false,
    paymentErrorMsg: payment?.reason?.[call.language] ?? "",
  };
}

export const routes: Routes = {
  "POST /_svc/instant/order/place": (call) => json(place(call, readFields(call).total)),
  "POST /_svc/instant/order/get": (call) =>
    json(statusOf(findInstantOrder(call, readFields(call).orderNr), call)),
  "POST /_svc/instant/order/list": (call) =>
    json({ orders: instantOrdersOf(call).map(({ nr }) => ({ orderNr: nr })) }),
  "POST /_svc/instant/order/track": (call) => {
    const { orderNr, withCustomerAddress } = readFields(call);
    return json(trackingOf(findInstantOrder(call, orderNr), withCustomerAddress === true, call));
  },
};
