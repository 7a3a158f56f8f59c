/*
 * Puts orders and their items into the words, colours and buttons that the app shows. The stage of
 * an order decides most of it, and cancellation goes before the stage wherever both could apply.
 * The texts are picked by the language of the call through say. Nothing here changes an order, so
 * the answers can be built as often as needed.
 */
import type { OrderActionButton } from "../../src/orders/OrderActionButton";
import type { OrderPreference, OrderStatusInfo } from "../../src/orders/OrderData";
import type { OrderItemData } from "../../src/orders/OrderItemData";
import { recordsOf } from "../cart/lines";
import { amountOf } from "../cart/money";
import { sellerWith } from "../catalog/offers";
import { dayOf } from "../catalog/times";
import { countries } from "../countries";
import type { Call } from "../http";
import { returnStatusOf } from "../returns/record";
import { sellerName } from "../sellers";
import type { Words } from "../words";
import { dueOf, isCancelled, isChangeable, isExpress, type Order, type OrderedItem, stageOf } from "./record";
import { detailsWords, reasons, stageWords, words } from "./words";

const green = "#17753A";
const red = "#BF4237";
const blue = "#2F56C9";

/**
 * The first character gives way to S, and a parcel of a divided order adds its own number: X1234
 * with parcel 2 becomes S1234-2. Without a parcel there is no suffix.
 */
export const shipmentOf = ({ nr, parcel }: Order) => `S${nr.slice(1)}${parcel ? `-${parcel}` : ""}`;

export const sellerOf = ({ line }: OrderedItem, { language }: Call): string | undefined =>
  sellerName(sellerWith(line.product))?.[language];

/** An item as it was bought. */
export function itemOf(item: OrderedItem, order: Order, call: Call): OrderItemData & { itemNr: string } {
  // One line goes in, so only the first record matters. If there is none, the fields taken from it
  // are just absent.
  const [record] = recordsOf(item.line, call);
  // These fields are taken out so that they don't reach the answer with the rest. The rest is
  // spread first below, which lets the price and quantity of the purchase win over those of the
  // record.
  const { estimatedDelivery, discountTags, originalPrice, zuvira, ...rest } = record ?? {};
  const { language } = call;
  // An item can be cancelled while its order goes on, so its own mark is asked first.
  const status = item.cancelled ? "cancelled" : stageOf(order);
  return {
    ...rest,
    itemNr: item.nr,
    unitPrice: amountOf(item.price),
    quantity: item.line.quantity,
    shipmentNr: shipmentOf(order),
    idPartner: `p-${sellerWith(item.line.product)}`,
    storeName: sellerOf(item, call),
    status,
    statusDisplay: say(stageWords[status], call),
    cancelReasonText: item.cancelled && reasons[item.cancelled]?.[language],
    returnStatus: returnStatusOf(item, call),
  };
}

export const say = (text: Words, { language }: Call) => text[language];

/**
 * The caller may pass isGone where it knows better than the order as a whole. Otherwise the order
 * itself is asked.
 */
export function statusOf(order: Order, call: Call, isGone = isCancelled(order)): OrderStatusInfo {
  const stage = isGone ? "cancelled" : stageOf(order);
  return {
    highStatus: say(stageWords[stage], call),
    highStatusCode: stage,
    highStatusColor: isGone ? red : stage === "delivered" ? green : blue,
  };
}

/**
 * Goes from the special cases to the general one: cancelled, then express on its way, then a text
 * with a day in it.
 */
export function deliveryMessage(order: Order, call: Call, isGone = isCancelled(order)): string {
  if (isGone) return say({ en: "You won't be charged.", ar: "لن يُخصم منك شيء." }, call);
  const stage = stageOf(order);
  const isNear = stage === "out_for_delivery";
  // Only an express order that is out is promised in minutes. Any other gets a day.
  if (isNear && isExpress(order)) {
    return say({ en: "Arriving within 10 minutes", ar: "يصل خلال 10 دقائق" }, call);
  }
  const isThere = stage === "delivered";
  const due = dueOf(order);
  // A delivered order names the day it was due, but no later than today, since it can't have come
  // in the future. One that is out names today, whatever was planned, and the others name the day
  // they are due.
  const when = dayOf(isThere ? Math.min(due, Date.now()) : isNear ? Date.now() : due, call);
  return isThere
    ? say({ en: `Delivered ${when}`, ar: `تم التوصيل ${when}` }, call)
    : say({ en: `Arriving ${when}`, ar: `يصل ${when}` }, call);
}

/** What helps while the driver is near. */
export const driverActions = (order: Order, call: Call): OrderActionButton[] =>
  stageOf(order) === "out_for_delivery" && !isCancelled(order)
    ? [
        {
          actionCode: "call_agent",
          text: say(words.callDriver, call),
          data: countries[call.country].riderNumber,
        },
        {
          actionCode: "view_delivery_code",
          text: say(words.deliveryCode, call),
          data: order.nr.slice(-4),
        },
      ]
    : [];

/**
 * Both buttons go away together as soon as the order can't be changed. An address without an id is
 * sent as empty text.
 */
export const changeActions = (order: Order, call: Call): OrderActionButton[] =>
  isChangeable(order)
    ? [
        { actionCode: "reschedule_order", text: say(words.reschedule, call) },
        {
          actionCode: "update_address",
          text: say(words.changeAddress, call),
          data: String(order.address.id ?? ""),
        },
      ]
    : [];

export const reviewsOf = (call: Call) => ({
  entries: [
    { key: "product", title: say(words.reviewProduct, call), desc: say(words.reviewProductText, call) },
    { key: "delivery", title: say(words.reviewDelivery, call), desc: say(words.reviewDeliveryText, call) },
    { key: "seller", title: say(detailsWords.seller, call), desc: say(detailsWords.sellerText, call) },
  ],
});

/**
 * Cancelled counts as completed as well, since nothing more will come.
 */
export const isCompleted = (order: Order) => isCancelled(order) || stageOf(order) === "delivered";

/** How soon the app asks again while something moves. */
export const pageRefreshSec = 20;

/**
 * The wish stays readable after it can no longer be changed: status tells whether it is set,
 * isChangeable whether it may be switched.
 */
export const preferenceOf = (order: Order, call: Call): OrderPreference => ({
  code: "CONTACTLESS_DELIVERY",
  name: say(words.contactless, call),
  description: say(words.contactlessText, call),
  status: order.leaveAtDoor ? "active" : "available",
  isChangeable: isChangeable(order),
});
