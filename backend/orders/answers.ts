import type { OrderActionButton } from "../../src/orders/OrderActionButton";
import type {
  OrderCardData,
  OrderDetailsData,
  OrderListData,
  OrderPreference,
  OrderStatusInfo,
  OrderTrackingData,
  TrackingStep,
} from "../../src/orders/OrderData";
import type { OrderItemData } from "../../src/orders/OrderItemData";
import { recordsOf } from "../cart/lines";
import { amountOf } from "../cart/money";
import { dayIn } from "../catalog/times";
import type { Call } from "../http";
import type { Words } from "../words";
import { hasInvoice } from "./invoice";
import {
  activeItems,
  day,
  isCancelled,
  isChangeable,
  isExpress,
  type Order,
  type OrderedItem,
  stageNames,
  stageOf,
} from "./record";
import { shownAddress } from "./shownAddress";
import { type Subject, trackActions } from "./trackActions";
import { reasons, stageWords, words } from "./words";

const green = "#17753A";
const red = "#BF4237";
const blue = "#2F56C9";

export const shipmentOf = ({ nr }: Order) => `S${nr.slice(1)}`;

const daysBetween = (from: number, to: number) => Math.floor(to / day) - Math.floor(from / day);

/** "tomorrow" or "Fri, 25 Dec". */
export function dayOf(time: number, { language }: Call): string {
  const days = daysBetween(Date.now(), time);
  return dayIn(days < 0 ? 99 : days, language, days < 0 ? time - 99 * day : undefined);
}

/** An item as it was bought. */
export function itemOf(item: OrderedItem, order: Order, call: Call): OrderItemData & { itemNr: string } {
  const [record] = recordsOf(item.line, call);
  const { estimatedDelivery, discountTags, originalPrice, zuvira, ...rest } = record ?? {};
  const { language } = call;
  return {
    ...rest,
    itemNr: item.nr,
    unitPrice: amountOf(item.price),
    quantity: item.line.quantity,
    shipmentNr: shipmentOf(order),
    idPartner: "P1",
    status: item.cancelled ? "cancelled" : stageOf(order),
    cancelReasonText: item.cancelled && reasons[item.cancelled]?.[language],
  };
}

const say = (text: Words, { language }: Call) => text[language];

function statusOf(order: Order, call: Call, isGone = isCancelled(order)): OrderStatusInfo {
  const stage = isGone ? "cancelled" : stageOf(order);
  return {
    highStatus: say(stageWords[stage], call),
    highStatusCode: stage,
    highStatusColor: isGone ? red : stage === "delivered" ? green : blue,
  };
}

export function deliveryMessage(order: Order, call: Call, isGone = isCancelled(order)): string {
  if (isGone) return say({ en: "You won't be charged.", ar: "لن يُخصم منك شيء." }, call);
  const stage = stageOf(order);
  const isNear = stage === "out_for_delivery";
  if (isNear && isExpress(order)) {
    return say({ en: "Arriving within 10 minutes", ar: "يصل خلال 10 دقائق" }, call);
  }
  const isThere = stage === "delivered";
  const when = dayOf(isThere ? Math.min(order.due, Date.now()) : isNear ? Date.now() : order.due, call);
  return isThere
    ? say({ en: `Delivered ${when}`, ar: `تم التوصيل ${when}` }, call)
    : say({ en: `Arriving ${when}`, ar: `يصل ${when}` }, call);
}

/** What helps while the driver is near. */
const driverActions = (order: Order, call: Call): OrderActionButton[] =>
  stageOf(order) === "out_for_delivery" && !isCancelled(order)
    ? [
        { actionCode: "call_agent", text: say(words.callDriver, call), data: "+971501112233" },
        {
          actionCode: "view_delivery_code",
          text: say(words.deliveryCode, call),
          data: order.nr.slice(-4),
        },
      ]
    : [];

const changeActions = (order: Order, call: Call): OrderActionButton[] =>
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

const reviewsOf = (call: Call) => ({
  entries: [
    { key: "product", title: say(words.reviewProduct, call), desc: say(words.reviewProductText, call) },
    { key: "delivery", title: say(words.reviewDelivery, call), desc: say(words.reviewDeliveryText, call) },
  ],
});

const isCompleted = (order: Order) => isCancelled(order) || stageOf(order) === "delivered";

const openCard = (order: Order, call: Call): OrderCardData => ({
  orderNr: order.nr,
  shipmentNr: isExpress(order) ? shipmentOf(order) : undefined,
  type: isExpress(order) ? "dartex" : undefined,
  trackActions:
    isExpress(order) && stageOf(order) === "out_for_delivery"
      ? { view_live_tracking: { text: say(words.live, call) } }
      : {},
  status: statusOf(order, call),
  description: { deliveryMessage: deliveryMessage(order, call) },
  items: activeItems(order).map((item) => itemOf(item, order, call)),
  actions: [...changeActions(order, call), ...driverActions(order, call)],
});

const itemCards = (order: Order, call: Call): OrderCardData[] =>
  order.items.map((item) => {
    const isGone = Boolean(item.cancelled);
    const record = itemOf(item, order, call);
    return {
      orderNr: order.nr,
      shipmentNr: shipmentOf(order),
      itemNr: item.nr,
      status: statusOf(order, call, isGone),
      description: { deliveryMessage: deliveryMessage(order, call, isGone) },
      items: [isGone ? record : { ...record, reviews: reviewsOf(call) }],
    };
  });

const yearOf = ({ placedAt }: Order) => String(new Date(placedAt).getFullYear());

/** How soon the app asks again while something moves. */
const pageRefreshSec = 20;
const mapRefreshSec = 5;

export function listAnswer(all: readonly Order[], year: string | null, call: Call): OrderListData {
  const isWanted = (order: Order) =>
    !year || year === "recent" ? order.placedAt > Date.now() - 92 * day : yearOf(order) === year;
  const orders = all.filter(isWanted);
  const open = orders.filter((order) => !isCompleted(order));
  const group = (dataGroup: "processing" | "completed", data: OrderCardData[]) => ({
    dataGroup,
    title: say(words[dataGroup], call),
    itemCount: data.reduce((count, { items = [] }) => count + items.length, 0),
    data,
  });
  const completed = orders.filter(isCompleted).flatMap((order) => itemCards(order, call));
  const years = [...new Set(all.map(yearOf))].map((name) => ({ key: name, name }));
  return {
    dataGroups: [
      group(
        "processing",
        open.map((order) => openCard(order, call)),
      ),
      group("completed", completed),
    ],
    filters: { year: all.length ? [{ key: "recent", name: say(words.recent, call) }, ...years] : [] },
    metadata: open.length ? { pageRefreshSec } : {},
  };
}

function timelineOf(order: Order, call: Call, item?: OrderedItem): TrackingStep[] {
  const isGone = item ? Boolean(item.cancelled) : isCancelled(order);
  const at = isGone ? "cancelled" : stageOf(order);
  const status = {
    ...statusOf(order, call, isGone),
    // An express order's page begins with the delivery message.
    message: isExpress(order) && !item ? say(stageWords[at], call) : deliveryMessage(order, call, isGone),
  };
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
  const steps = stageNames.map((key) => (key === at ? current : { key, text: say(stageWords[key], call) }));
  // An express order's bar ends with the stage that it is on its way to.
  const isShort = isExpress(order) && at !== "delivered";
  return [placed, ...(isShort ? steps.slice(0, steps.indexOf(current) + 2) : steps)];
}

export const preferenceOf = (order: Order, call: Call): OrderPreference => ({
  code: "CONTACTLESS_DELIVERY",
  name: say(words.contactless, call),
  description: say(words.contactlessText, call),
  status: order.leaveAtDoor ? "active" : "available",
  isChangeable: isChangeable(order),
});

export function trackingAnswer(order: Order, call: Call, at: Subject = {}): OrderTrackingData {
  const { item, isShipment } = at;
  const active = activeItems(order);
  const gone = order.items.filter(({ cancelled }) => cancelled);
  const message = deliveryMessage(order, call, item ? Boolean(item.cancelled) : undefined);
  const records = (items: OrderedItem[]) => items.map((one) => itemOf(one, order, call));
  const isOpen = !isCompleted(order);
  const groups = [
    { items: records(active) },
    { text: say(stageWords.cancelled, call), isTextVisible: true, items: records(gone) },
  ];
  const isDelivered = stageOf(order) === "delivered" && !isCancelled(order) && !item?.cancelled;
  return {
    orderNr: order.nr,
    shipmentNr: isShipment || item || isExpress(order) ? shipmentOf(order) : undefined,
    itemNr: item?.nr,
    type: isExpress(order) ? "dartex" : undefined,
    metadata: isOpen ? { pageRefreshSec, mapRefreshSec } : {},
    timeline: timelineOf(order, call, item),
    item: item && itemOf(item, order, call),
    itemGroups: item ? [] : groups.filter(({ items }) => items.length > 0),
    shippingAddress: shownAddress(order, call),
    deliveryMessage: message,
    deliveryMessageHeader: `<b>${message}</b>`,
    shippingPreferences: isOpen ? [preferenceOf(order, call)] : [],
    reviews: isDelivered ? reviewsOf(call) : undefined,
    actions: trackActions(order, call, at),
  };
}

export function detailsAnswer(order: Order, call: Call): OrderDetailsData {
  const records = (items: OrderedItem[]) => items.map((item) => itemOf(item, order, call));
  const canChange = isChangeable(order);
  const shipped = !canChange && !isCancelled(order);
  const { paymentMethodCode, cardType, cardMask, invoice } = order;
  return {
    orderNr: order.nr,
    createdAt: new Date(order.placedAt).toISOString(),
    hasInvoices: hasInvoice(order),
    shippingAddress: shownAddress(order, call),
    shippingPreferences: { delivery: [preferenceOf(order, call)] },
    isAddressChangeable: canChange,
    isCancellable: canChange,
    isRescheduleAllowed: canChange,
    isReviewable: stageOf(order) === "delivered" && !isCancelled(order),
    itemsPending: shipped ? [] : records(activeItems(order)),
    isItemsPendingConfirmed: stageOf(order) !== "processing",
    shipments: shipped
      ? [{ shipmentNr: shipmentOf(order), status: stageOf(order), items: records(activeItems(order)) }]
      : [],
    itemsCancelled: records(order.items.filter(({ cancelled }) => cancelled)),
    paymentMethodCode,
    cardType,
    cardMask,
    invoice,
  };
}
