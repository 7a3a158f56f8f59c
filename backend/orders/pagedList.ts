/*
 * Serves two order lists in pages, both through pagesOf, which filters by year, cuts out the page
 * and names the filters. One list is made from the details of the customer's orders; the other
 * comes from listedDailyOrders and is narrowed by experience beforehand, so its page count covers
 * only what matches.
 */
import type { ListedOrder, OrderPages } from "../../src/orders/OrderData";
import { DailyExperiences } from "../../src/store/DailyExperiences";
import { customerOf } from "../customer";
import { listedDailyOrders } from "../grocery/first/details";
import { type Call, json, type Routes } from "../http";
import { say } from "./answers";
import { detailsAnswer, reviewPrompts } from "./details";
import { type Order, ordersOf } from "./record";
import { listWords } from "./words";

const pageSize = 4;

/** The orders of a year, a few at a time. */
function pagesOf(orders: readonly ListedOrder[], call: Call, filters: OrderPages["filters"] = {}) {
  // A missing, zero or unreadable page becomes 1 through the fallback, a negative one through the
  // maximum.
  const page = Math.max(1, Number(call.query.get("page")) || 1);
  const yearOf = ({ createdAt = "" }: ListedOrder) => createdAt.slice(0, 4);
  const year = call.query.get("year") ?? "all";
  const wanted = year === "all" ? orders : orders.filter((order) => yearOf(order) === year);
  const years = [...new Set(orders.map(yearOf))].map((name) => ({ key: name, name }));
  // With 9 orders there are 3 pages, and the third takes positions 8 to 11, which hold one order.
  // An empty list still counts as one page.
  return json({
    orders: wanted.slice((page - 1) * pageSize, page * pageSize),
    filters: { year: [{ key: "all", name: say(listWords.all, call) }, ...years], ...filters },
    totalPages: Math.max(1, Math.ceil(wanted.length / pageSize)),
    reviewPrompts: reviewPrompts(call),
  } satisfies OrderPages);
}

const listed = (order: Order, call: Call): ListedOrder => {
  // Taking these two out by name keeps them from the list, while the remaining details pass
  // through unchanged.
  const { cms, supportTicketing, ...answer } = detailsAnswer(order, call);
  return { ...answer, orderNr: order.nr };
};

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
