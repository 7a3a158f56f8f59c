/*
 * Answers the requests about placed orders of the quick shop: placing, reading, listing, tracking
 * and tipping. A handler reads the fields, finds the customer's order by its number, makes the
 * change if there is one and answers with JSON. Help, ratings and refunds bring their own routes,
 * which are merged into the same table.
 */
import type { InstantOrderStatus } from "../../marketplaces/instant/orders/InstantCheckoutService";
import type { InstantOrderList } from "../../marketplaces/instant/orders/InstantOrderService";
import { type Call, json, type Routes, readFields } from "../http";
import { routes as help } from "./help";
import { listedOrder, orderDetails } from "./orderAnswers";
import { findInstantOrder, type InstantOrder, instantOrdersOf, place, stepOf } from "./orders";
import { routes as ratings } from "./ratings";
import { routes as refunds } from "./refunds";
import { chooseTip, confirmTip } from "./tips";
import { activeOrderOf, stages, trackingOf } from "./tracking";

/** The payment service needs a moment before an order can be paid. */
const PREPARATION = 400;

function statusOf(order: InstantOrder, call: Call): InstantOrderStatus {
  const { payment, placedAt } = order;
  const { status } = stepOf(order);
  // The token is held back until 400 milliseconds after placing, so the checkout has to ask again:
  // at 399 it gets an empty text, at 400 the secret. Once the order isn't pending any more, the
  // token is withheld again.
  const isReady = status === "pending" && Date.now() - placedAt >= PREPARATION;
  // In recordOf the order's details are spread after this, so their short label replaces this
  // status text, while the code is the same in both.
  return {
    statusCode: status,
    status: stages[status].title[call.language],
    paymentIntentToken: isReady ? payment?.secret : "",
    isPaymentSubscriptionUsed: false,
    paymentErrorMsg: payment?.reason?.[call.language] ?? "",
  };
}

/** The checkout and the page about the order read the same answer. */
const recordOf = (order: InstantOrder, call: Call) => ({
  ...statusOf(order, call),
  ...orderDetails(order, call),
});

/**
 * With 24 orders this makes three pages, the last of them with four.
 */
const PAGE = 10;

/**
 * The spreads come first, so a path written out below would win over the same path from one of
 * them.
 */
export const routes: Routes = {
  ...help,
  ...ratings,
  ...refunds,
  "POST /_svc/instant/order/place": (call) => json(place(call, readFields(call).total)),
  "POST /_svc/instant/order/get": (call) => {
    const order = findInstantOrder(call, readFields(call).orderNr);
    return json(recordOf(order, call));
  },
  "POST /_svc/instant/order/list": (call) => {
    // A missing page, a text that isn't a number, zero and negative numbers all become page 1. A
    // page past the end gives an empty list.
    const page = Math.max(1, Number(readFields(call).page) || 1);
    const orders = instantOrdersOf(call);
    return json({
      orders: orders.slice((page - 1) * PAGE, page * PAGE).map((order) => listedOrder(order, call)),
      totalPages: Math.ceil(orders.length / PAGE),
    } satisfies InstantOrderList);
  },
  "POST /_svc/instant/order/get-active": (call) =>
    json({ orders: instantOrdersOf(call).flatMap((order) => activeOrderOf(order, call)) }),
  "POST /_svc/instant/order/track": (call) => {
    // The address is added just for a real true, so a text such as "true" doesn't count.
    const { orderNr, withCustomerAddress } = readFields(call);
    return json(trackingOf(findInstantOrder(call, orderNr), withCustomerAddress === true, call));
  },
  "POST /_svc/instant/order/post-order-tip/set-payment": (call) => {
    const fields = readFields(call);
    const order = findInstantOrder(call, fields.orderNr);
    chooseTip(order, fields, call);
    // The tip is chosen before the answer is built, so the answer already shows it. The flag
    // decides which of the two pages gets its own kind of answer.
    return json(fields.isTracking === true ? trackingOf(order, false, call) : recordOf(order, call));
  },
  "POST /_svc/instant/order/post-order-tip/confirm-tip": (call) => {
    // The empty answer says nothing about the tip, whose state is read from the tracking.
    const fields = readFields(call);
    confirmTip(findInstantOrder(call, fields.orderNr), fields, call);
    return json({});
  },
};
