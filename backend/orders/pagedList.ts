import type { ListedOrder, OrderPages } from "../../src/orders/OrderData";
import { DailyExperiences } from "../../src/store/DailyExperiences";
import { customerOf } from "../customer";
import { listedDailyOrders } from "../grocery/first/details";
import { type Call, json, type Routes } from "../http";
import { isCompleted, itemOf, say } from "./answers";
import { isCancelled, type Order, ordersOf, stageOf } from "./record";
import { shownAddress } from "./shownAddress";
import { detailsWords, listWords, stageWords, words } from "./words";

const pageSize = 4;

/** The orders of a year, a few at a time. */
function pagesOf(orders: readonly ListedOrder[], call: Call, filters: OrderPages["filters"] = {}) {
  const page = Math.max(1, Number(call.query.get("page")) || 1);
  const yearOf = ({ createdAt = "" }: ListedOrder) => createdAt.slice(0, 4);
  const year = call.query.get("year") ?? "all";
  const wanted = year === "all" ? orders : orders.filter((order) => yearOf(order) === year);
  const years = [...new Set(orders.map(yearOf))].map((name) => ({ key: name, name }));
  return json({
    orders: wanted.slice((page - 1) * pageSize, page * pageSize),
    filters: { year: [{ key: "all", name: say(listWords.all, call) }, ...years], ...filters },
    totalPages: Math.max(1, Math.ceil(wanted.length / pageSize)),
    reviewPrompts: {
      orderlist_cta_product: say(words.reviewProduct, call),
      orderlist_cta_delivery: say(words.reviewDelivery, call),
      orderlist_cta_seller: say(detailsWords.seller, call),
    },
  } satisfies OrderPages);
}

const listed = (order: Order, call: Call): ListedOrder => ({
  orderNr: order.nr,
  createdAt: new Date(order.placedAt).toISOString(),
  isPhoneVerified: shownAddress(order, call).isPhoneVerified,
  giftMessage: order.address.type === "gift" ? say(detailsWords.gift, call) : undefined,
  isReviewable: isCompleted(order) && !isCancelled(order),
  items: order.items.map((item) => ({
    ...itemOf(item, order, call),
    statusDisplay: say(stageWords[item.cancelled ? "cancelled" : stageOf(order)], call),
  })),
});

export const routes: Routes = {
  "GET /_svc/order/api/orders": (call) =>
    pagesOf(
      ordersOf(call).map((order) => listed(order, call)),
      call,
    ),

  "GET /_svc/order-api/order": (call) => {
    customerOf(call);
    const mode = call.query.get("experience") ?? "all";
    const orders = listedDailyOrders(call).filter(({ experience }) => mode === "all" || experience === mode);
    const experience = Object.values(DailyExperiences).map((key) => ({
      key,
      name: say(listWords[key], call),
    }));
    return pagesOf(orders, call, {
      experience: [{ key: "all", name: say(listWords.all, call) }, ...experience],
    });
  },
};
