/*
 * Composes the whole answer of a tracking page, for an order, a shipment or a single item.
 * trackingAnswer gathers the parcels, address, messages and actions, and takes the progress steps
 * from timelineOf. The optional item decides most branches: with it, cancellation is judged by the
 * item and the list of groups stays empty.
 */
import type { OrderTrackingData, TrackingStep } from "../../src/orders/OrderData";
import { dayOf } from "../catalog/times";
import type { Call } from "../http";
import {
  changeActions,
  deliveryMessage,
  driverActions,
  isCompleted,
  itemOf,
  pageRefreshSec,
  preferenceOf,
  reviewsOf,
  say,
  shipmentOf,
  statusOf,
} from "./answers";
import {
  activeItems,
  isCancelled,
  isExpress,
  isLive,
  type Order,
  type OrderedItem,
  parcelsOf,
  stageNames,
  stageOf,
} from "./record";
import { shownAddress } from "./shownAddress";
import { type Subject, trackActions } from "./trackActions";
import { reasons, stageWords } from "./words";

const mapRefreshSec = 5;

function timelineOf(order: Order, call: Call, item?: OrderedItem): TrackingStep[] {
  // An item answers for itself: one cancelled item is gone although the rest of its order still
  // travels.
  const isGone = item ? Boolean(item.cancelled) : isCancelled(order);
  const at = isGone ? "cancelled" : stageOf(order);
  const isShort = isExpress(order) && !item && !isGone && at !== "delivered";
  const status = {
    ...statusOf(order, call, isGone),
    // An express order's page has the delivery message in another place.
    message: isShort ? say(stageWords[at], call) : deliveryMessage(order, call, isGone),
  };
  // A wholly cancelled order has no single reason of its own, so the first item's stands for it. A
  // code that is not in reasons gives no text.
  const reason = item?.cancelled ?? order.items[0]?.cancelled;
  const current = {
    key: at,
    text: say(stageWords[at], call),
    status,
    cancelReason: isGone && reason ? reasons[reason]?.[call.language] : undefined,
    subStatusActions: isGone
      ? []
      : [
          ...changeActions(order, call).filter(({ actionCode }) => actionCode === "reschedule_order"),
          ...driverActions(order, call),
        ],
  };
  if (item) return [current];
  const placed = {
    key: "placed",
    text: say(stageWords.placed, call),
    subText: dayOf(order.placedAt, call),
  };
  if (isGone) return [placed, current];
  // The current step is put in as the same object, so indexOf can find it by identity below. With
  // it at index 2, slice(0, 4) keeps the steps up to it and one more.
  const steps = stageNames.map((key) => (key === at ? current : { key, text: say(stageWords[key], call) }));
  // The bar of such a page ends with the stage that the order is on its way to.
  return [placed, ...(isShort ? steps.slice(0, steps.indexOf(current) + 2) : steps)];
}

export function trackingAnswer(order: Order, call: Call, at: Subject = {}): OrderTrackingData {
  const { item, isShipment } = at;
  const gone = order.items.filter(({ cancelled }) => cancelled);
  const message = deliveryMessage(order, call, item ? Boolean(item.cancelled) : undefined);
  const records = (items: OrderedItem[]) => items.map((one) => itemOf(one, order, call));
  const isOpen = !isCompleted(order);
  // A parcel gets a heading only when there are several to tell apart. The cancelled items come
  // last under their own heading, and groups left without items are dropped when the answer is put
  // together.
  const groups = [
    ...parcelsOf(order).map((parcel, _, all) => ({
      ...(all.length > 1 && { text: deliveryMessage(parcel, call), isTextVisible: true }),
      items: records(activeItems(parcel)),
    })),
    { text: say(stageWords.cancelled, call), isTextVisible: true, items: records(gone) },
  ];
  // The stage alone is not enough: without the other two checks, cancelled goods in a delivered
  // order would ask for a review.
  const isDelivered = stageOf(order) === "delivered" && !isCancelled(order) && !item?.cancelled;
  return {
    orderNr: order.nr,
    tradeInRef: order.tradeInRef,
    shipmentNr: isShipment || item || isExpress(order) ? shipmentOf(order) : undefined,
    itemNr: item?.nr,
    type: isExpress(order) ? "dartex" : undefined,
    metadata: isOpen ? { pageRefreshSec, ...(isLive(order) && { mapRefreshSec }) } : {},
    timeline: timelineOf(order, call, item),
    item: item && itemOf(item, order, call),
    itemGroups: item ? [] : groups.filter(({ items }) => items.length > 0),
    shippingAddress: shownAddress(order, call),
    deliveryMessage: message,
    deliveryMessageHeader: `<b>${message}</b>`,
    shippingPreferences: { delivery: isOpen ? [preferenceOf(order, call)] : [] },
    reviews: isDelivered ? reviewsOf(call) : undefined,
    actions: trackActions(order, call, at),
  };
}
