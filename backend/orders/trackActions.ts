/*
 * Builds the map of actions offered on a tracking page, keyed by action name, from the order's
 * state and what is tracked. The cases narrow in turn: a cancelled subject gets the summary alone,
 * a delivered one adds the proof picture, and what remains gets changing, map, cancelling and chat
 * as they apply.
 */
import type { TrackingAction } from "../../src/orders/OrderData";
import { toDegrees } from "../geography";
import type { Call } from "../http";
import { pictures } from "../pictures/addresses";
import { isCancelled, isChangeable, isExpress, type Order, type OrderedItem, stageOf } from "./record";
import { trackWords, words } from "./words";

/** What is tracked: a whole order, unless one of these says otherwise. */
export interface Subject {
  item?: OrderedItem;
  isShipment?: boolean;
}

/** What the customer can do about it now, by the names that the app knows. */
export function trackActions(
  order: Order,
  { language }: Call,
  { item, isShipment }: Subject,
): Record<string, TrackingAction> {
  const always = {
    view_order_summary: {
      text: trackWords.summary[language],
      description: trackWords.summaryText[language],
    },
  };
  // Has to come before the stage check, or a cancelled item in a delivered order would be offered
  // a proof of delivery.
  if (isCancelled(order) || item?.cancelled) return always;
  if (stageOf(order) === "delivered") {
    return {
      ...always,
      proof_of_delivery: {
        text: trackWords.proof[language],
        data: pictures.doorstep(order.nr),
        actionMetadata: { "content-type": "image" },
      },
    };
  }
  const canChange = isChangeable(order);
  // The entry stays in the answer when nothing can be changed any more; errorMessage then carries
  // the reason. The || binds before the ?, so either an express order or a shipment gets the
  // shipment wording.
  const cancel = {
    text: (isExpress(order) || isShipment ? trackWords.cancelShipment : words.cancelItems)[language],
    errorMessage: canChange ? undefined : words.onItsWay[language],
  };
  // The zeros only give toDegrees numbers to work on when an address has no coordinates.
  const { collectionPointCode, lat = 0, lng = 0 } = order.address;
  const { latitude, longitude } = toDegrees({ lat, lng });
  return {
    ...always,
    ...(canChange && { update_address: { text: words.change[language] } }),
    ...(collectionPointCode && {
      view_location: { text: trackWords.location[language], data: `geo:${latitude},${longitude}` },
    }),
    ...(isExpress(order)
      ? { cancel_virtual_shipment: cancel, live_chat_dartex: { text: trackWords.chat[language] } }
      : { [isShipment ? "cancel_shipment" : "cancel_items"]: cancel }),
  };
}
