import type { ListedOrder, OrderPages } from "../../src/orders/OrderData";
import type { OrderItemData } from "../../src/orders/OrderItemData";
import { DailyExperiences } from "../../src/store/DailyExperiences";
import { recordsOf } from "../cart/lines";
import { amountOf } from "../cart/money";
import { priceNow } from "../catalog/find";
import { products } from "../catalog/products";
import { customerOf } from "../customer";
import { firstOrdersOf } from "../grocery/first/orders";
import { type Call, json, type Routes } from "../http";
import { isCompleted, itemOf, say } from "./answers";
import { day, isCancelled, type Order, ordersOf, stageOf } from "./record";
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

/** What has been ordered from the daily shop since the customer came. */
const newDailyOrders = (call: Call): (ListedOrder & { experience: string })[] =>
  firstOrdersOf(call)
    .filter(({ state }) => state === "paid" || state === "pending")
    .map(({ nr, placedAt, answer }) => ({
      orderNr: nr,
      createdAt: new Date(placedAt).toISOString(),
      orderStatus: "placed",
      orderStatusDisplay: say(stageWords.placed, call),
      total: answer.invoice?.total,
      items: answer.items,
      experience: DailyExperiences.MANUAL_CHECKOUT,
    }));

/** What a customer of old has had from the daily shop, week by week. */
function earlierDailyOrders(call: Call): (ListedOrder & { experience: string })[] {
  const { country } = call;
  const groceries = products.filter(({ shelf, stock }) => shelf === "groceries" && stock > 0);
  const modes = Object.values(DailyExperiences);
  return Array.from({ length: 9 }, (_, week) => {
    const goods = groceries.slice(week * 3, week * 3 + 3);
    const items = goods.flatMap((product): OrderItemData[] => {
      const seen = { country, price: priceNow(product, country) };
      return recordsOf({ offer: product.offer, product, quantity: 1, seen, since: 0 }, call);
    });
    return {
      orderNr: `D${60_000_000 - week * 7_919}`,
      createdAt: new Date(Date.now() - (week * 7 + 2) * day).toISOString(),
      orderStatus: "delivered",
      isReviewable: true,
      orderStatusDisplay: say(stageWords.delivered, call),
      total: amountOf(items.reduce((sum, { unitPrice = 0 }) => sum + Math.round(unitPrice * 100), 0)),
      items,
      experience: modes[week % modes.length] ?? "",
    };
  });
}

/** All that the customer has had from the daily shop, the newest first. */
export const dailyOrders = (call: Call) => [...newDailyOrders(call), ...earlierDailyOrders(call)];

export const routes: Routes = {
  "GET /_svc/order/api/orders": (call) =>
    pagesOf(
      ordersOf(call).map((order) => listed(order, call)),
      call,
    ),

  "GET /_svc/order-api/order": (call) => {
    customerOf(call);
    const mode = call.query.get("experience") ?? "all";
    const orders = dailyOrders(call).filter(({ experience }) => mode === "all" || experience === mode);
    const experience = Object.values(DailyExperiences).map((key) => ({
      key,
      name: say(listWords[key], call),
    }));
    return pagesOf(orders, call, {
      experience: [{ key: "all", name: say(listWords.all, call) }, ...experience],
    });
  },
};
