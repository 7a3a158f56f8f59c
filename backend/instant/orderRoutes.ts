import type { InstantOrderStatus } from "../../marketplaces/instant/orders/InstantCheckoutService";
import type { TippedOrder } from "../../marketplaces/instant/tips/InstantPostOrderTip";
import { type Call, json, type Routes, readFields } from "../http";
import { findInstantOrder, type InstantOrder, instantOrdersOf, place, stepOf } from "./orders";
import { chooseTip, confirmTip } from "./tips";
import { riderOf, stages, trackingOf } from "./tracking";

/** The payment service needs a moment before an order can be paid. */
const PREPARATION = 400;

function statusOf(order: InstantOrder, call: Call): InstantOrderStatus & TippedOrder {
  const { payment, placedAt } = order;
  const { status } = stepOf(order);
  const isReady = status === "pending" && Date.now() - placedAt >= PREPARATION;
  return {
    statusCode: status,
    status: stages[status].title[call.language],
    paymentIntentToken: isReady ? payment?.secret : "",
    isPaymentSubscriptionUsed: false,
    paymentErrorMsg: payment?.reason?.[call.language] ?? "",
    rider: riderOf(order, call),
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
  "POST /_svc/instant/order/post-order-tip/set-payment": (call) => {
    const fields = readFields(call);
    const order = findInstantOrder(call, fields.orderNr);
    chooseTip(order, fields, call);
    return json(fields.isTracking === true ? trackingOf(order, false, call) : statusOf(order, call));
  },
  "POST /_svc/instant/order/post-order-tip/confirm-tip": (call) => {
    const fields = readFields(call);
    confirmTip(findInstantOrder(call, fields.orderNr), fields, call);
    return json({});
  },
};
