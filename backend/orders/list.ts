/*
 * Builds the customer's order list in two groups. The orders are first narrowed to the wanted
 * period, then split by isCompleted. Open orders are divided by parcelsOf and get a card per
 * parcel, while completed ones get a card per item.
 */
import type { OrderCardData, OrderListData } from "../../src/orders/OrderData";
import type { Call } from "../http";
import {
  changeActions,
  deliveryMessage,
  driverActions,
  isCompleted,
  itemOf,
  pageRefreshSec,
  reviewsOf,
  say,
  shipmentOf,
  statusOf,
} from "./answers";
import { reviewPrompts } from "./details";
import { activeItems, day, isExpress, isLive, type Order, parcelsOf } from "./record";
import { words } from "./words";

/**
 * The order passed in may be a single parcel with only its share of the items. Cancelled items are
 * left out here.
 */
const openCard = (order: Order, call: Call): OrderCardData => ({
  orderNr: order.nr,
  shipmentNr: isExpress(order) || order.parcel ? shipmentOf(order) : undefined,
  type: isExpress(order) ? "dartex" : undefined,
  trackActions: isLive(order) ? { view_live_tracking: { text: say(words.live, call) } } : {},
  status: statusOf(order, call),
  description: { deliveryMessage: deliveryMessage(order, call) },
  items: activeItems(order).map((item) => itemOf(item, order, call)),
  actions: [...changeActions(order, call), ...driverActions(order, call)],
});

const itemCards = (order: Order, call: Call): OrderCardData[] =>
  order.items.map((item) => {
    // Status and message are decided per item, so one cancelled item does not make its delivered
    // neighbours look cancelled. Only items that were kept carry reviews.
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

/**
 * Serves both the filter and the list of years, so each year offered finds at least one order.
 */
const yearOf = ({ placedAt }: Order) => String(new Date(placedAt).getFullYear());

export function listAnswer(all: readonly Order[], year: string | null, call: Call): OrderListData {
  // No year and "recent" both mean the last 92 days; other values must equal the order's year, as
  // "2026" does.
  const isWanted = (order: Order) =>
    !year || year === "recent" ? order.placedAt > Date.now() - 92 * day : yearOf(order) === year;
  const orders = all.filter(isWanted);
  const open = orders.filter((order) => !isCompleted(order));
  // itemCount adds up items, not cards: two cards with 2 and 1 items count as 3.
  const group = (dataGroup: "processing" | "completed", data: OrderCardData[]) => ({
    dataGroup,
    title: say(words[dataGroup], call),
    itemCount: data.reduce((count, { items = [] }) => count + items.length, 0),
    data,
  });
  const completed = orders.filter(isCompleted).flatMap((order) => itemCards(order, call));
  // Taken from all orders instead of the filtered ones, so that choosing a year does not remove
  // the others from the choice.
  const years = [...new Set(all.map(yearOf))].map((name) => ({ key: name, name }));
  return {
    dataGroups: [
      group(
        "processing",
        open.flatMap(parcelsOf).map((parcel) => openCard(parcel, call)),
      ),
      group("completed", completed),
    ],
    filters: { year: all.length ? [{ key: "recent", name: say(words.recent, call) }, ...years] : [] },
    metadata: open.length ? { pageRefreshSec } : {},
    reviewPrompts: reviewPrompts(call),
  };
}
