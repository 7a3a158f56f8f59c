/*
 * Maps the gift card requests to the catalog and order functions and wraps their results as JSON.
 * Reading the query, filtering and paging happen here; the rules for buying and sending lie in the
 * order functions, which throw when they refuse a request.
 */
import type { GiftCardOrderFilters, GiftCardOrderPage } from "../../src/giftcards/GiftCardData";
import { json, type Routes, readFields } from "../http";
import type { Words } from "../words";
import { catalogOf } from "./catalog";
import { buy, findOrder, ordersOf, send, shown } from "./orders";

/**
 * The keys come back as filter_key in the order list, where the empty one means no filter and
 * "self" is compared by name.
 */
const filters: Record<string, Words> = {
  "": { en: "All gift cards", ar: "كل بطاقات الهدايا" },
  friends: { en: "For friends", ar: "للأصدقاء" },
  self: { en: "For myself", ar: "لي" },
};

const service = "/_svc/giftcards/v1";

export const routes: Routes = {
  [`GET ${service}/catalog`]: (call) => json(catalogOf(call, call.query.get("category_code") ?? "")),
  [`POST ${service}/buy`]: (call) => json({ data: buy(call, readFields(call)) }),

  /** "GC70140000/details" */
  [`GET ${service}/order/*`]: (call) =>
    json({ data: shown(findOrder(call, call.rest.replace(/\/details$/, "")), call) }),
  [`GET ${service}/order/filters`]: ({ language }) =>
    json({
      data: { filters: Object.entries(filters).map(([key, name]) => ({ key, name: name[language] })) },
    } satisfies { data: GiftCardOrderFilters }),
  [`GET ${service}/order/list`]: (call) => {
    // Missing, zero or non-numeric input becomes 1 through ||, a negative page through Math.max.
    const page = Math.max(1, Number(call.query.get("page_nr")) || 1);
    const size = Number(call.query.get("page_size")) || 10;
    const wanted = call.query.get("filter_key") ?? "";
    // Refused purchases are left out before paging, so total_pages doesn't count them. Past orders
    // have no payment and stay in.
    const found = ordersOf(call).filter(
      ({ isForSelf, payment }) =>
        payment?.state !== "refused" && (wanted === "" || isForSelf === (wanted === "self")),
    );
    // With 14 orders and a size of 10, page 2 slices from 10 to 20 and gets four; total_pages is
    // 2.
    return json({
      data: {
        orders: found.slice((page - 1) * size, page * size).map((order) => shown(order, call)),
        total_pages: Math.ceil(found.length / size),
      },
    } satisfies { data: GiftCardOrderPage });
  },
  [`POST ${service}/resend`]: (call) => {
    const { reference_nr: reference } = readFields(call);
    for (const order of ordersOf(call)) {
      const cards = order.cards.filter((card) => card.reference === reference);
      if (cards.length === 0) continue;
      send(call, order, cards);
      return json({ status: "OK" });
    }
    return json({ status: "UNKNOWN" });
  },
};
