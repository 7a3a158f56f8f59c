/*
 * Lists what was bought in an order of the daily shop, and reads or stores single reviews by key.
 * `read` and `keep` make the handlers: each is given the name of the body field that holds the
 * key. Reviews of purchases and of products share the map `ownReviews(call).first`, so the two
 * kinds of key must not coincide.
 */
import type { FirstReview, PurchasedItem } from "../../src/reviews/ReviewRecords";
import { brands } from "../catalog/brands";
import { findProduct } from "../catalog/products";
import { customerOf } from "../customer";
import { listedDailyOrders } from "../grocery/first/details";
import { badRequest, type Call, json, notFound, type Routes, readFields } from "../http";
import { ownReviews } from "./own";

const service = "/_svc/reviews/collect/v1";

/** What was bought in an order of the daily shop, item by item. */
function purchasesOf(orderNr: unknown, call: Call): PurchasedItem[] {
  const order = listedDailyOrders(call).find((one) => one.orderNr === orderNr);
  if (!order) throw notFound();
  const { language } = call;
  // Items are numbered by position, starting at 1: the second item of order `X` is `X-2`. Reviews
  // are stored under that number, so the order of the items has to stay the same.
  return (order.items ?? []).map(({ skuConfig = "", title, imageKey }, index) => ({
    purchaseItemNr: `${order.orderNr}-${index + 1}`,
    skuConfig,
    // What is weighed and cut is never the same twice.
    isProductReviewable: findProduct(skuConfig)?.category.parent?.code !== "fresh" || index === 0,
    imageKey,
    title,
    estimatedDelivery: { en: "<p>Delivered as planned</p>", ar: "<p>وصل في موعده</p>" }[language],
    storeName: brands[findProduct(skuConfig)?.brand ?? ""]?.[language],
  }));
}

/**
 * Answers null, not an error, when there is no review yet.
 */
const read = (name: string) => (call: Call) => {
  customerOf(call);
  return json(ownReviews(call).first.get(String(readFields(call)[name])) ?? null);
};

const keep = (name: string) => (call: Call) => {
  customerOf(call);
  const { [name]: key, ...review } = readFields(call);
  const stars = (review as FirstReview).rating;
  // `!stars` refuses a missing rating as well as 0. Saving again under the same key replaces the
  // earlier review.
  if (typeof key !== "string" || !key || !stars || stars > 5) throw badRequest();
  ownReviews(call).first.set(key, review);
  return json({});
};

export const routes: Routes = {
  [`POST ${service}/purchase/list`]: (call) => {
    customerOf(call);
    return json({ items: purchasesOf(readFields(call).orderNr, call) });
  },
  [`POST ${service}/purchase-reviews/get`]: read("purchaseItemNr"),
  [`POST ${service}/purchase-reviews/create`]: keep("purchaseItemNr"),
  [`POST ${service}/product-reviews/get`]: read("sku"),
  [`POST ${service}/product-reviews/create`]: keep("sku"),
};
