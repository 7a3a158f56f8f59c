/*
 * Keeps what customers say about their delivered orders and answers with that review next to
 * everything they could still pick. A posted review is checked field by field, stored under its
 * order number for the visitor, and read back through the same answer that order tracking uses. A
 * field that breaks a rule ends the request before anything is stored.
 */
import type { FoodOrderRatingData, FoodRatingPill } from "../../marketplaces/food/FoodOrderRatingData";
import type { FoodOrderReview } from "../../marketplaces/food/FoodOrderService";
import { pick } from "../catalog/chance";
import { badRequest, type Call, type Fields, json, type Routes, readFields } from "../http";
import { perVisitor } from "../visits";
import type { Words } from "../words";
import { type FoodOrder, findFoodOrder, stepOf } from "./orders";
import { riders } from "./trackingWords";

type Review = Omit<FoodOrderReview, "orderNr">;

/**
 * One map for each visitor, keyed by order number. An order without an entry simply adds no review
 * fields to its answer.
 */
const reviews = perVisitor(() => new Map<string, Review>());

const foodPills: Readonly<Record<string, Words>> = {
  tasty: { en: "Tasty", ar: "لذيذ" },
  hot: { en: "Still hot", ar: "وصل ساخنًا" },
  portion: { en: "Good portions", ar: "كميات جيدة" },
  value: { en: "Worth the price", ar: "يستحق السعر" },
  packaging: { en: "Well packed", ar: "تغليف جيد" },
};
const deliveryPills: Readonly<Record<string, Words>> = {
  fast: { en: "Fast", ar: "سريع" },
  friendly: { en: "Friendly", ar: "ودود" },
  careful: { en: "Handled with care", ar: "تعامل بعناية" },
  directions: { en: "Found me at once", ar: "وجدني بسهولة" },
};

/**
 * The code is what comes back in a review; the name is only its wording in the caller's language.
 */
const offered = (pills: Readonly<Record<string, Words>>, { language }: Call): FoodRatingPill[] =>
  Object.entries(pills).map(([code, name]) => ({ code, name: name[language] }));

/** What the customer has said about an order, and what else can be said. */
export function ratingOf(order: FoodOrder, call: Call): FoodOrderRatingData {
  const { restaurant, deliveryType, lines } = order.basket;
  // An order that the customer collects has no delivery to rate.
  const isBrought = deliveryType === "default";
  // A dish made in two ways is one dish to talk about.
  const dishes = [...new Map(lines.map((line) => [line.itemCode, line])).values()];
  return {
    ...reviews(call).get(order.nr),
    placedAt: new Date(order.placedAt).toISOString(),
    foodItemSuggestionsOptions: dishes.map(({ itemHash, dish }) => ({
      itemHash,
      itemName: dish.name[call.language],
    })),
    foodPillsOptions: offered(foodPills, call),
    deliveryPillsOptions: offered(deliveryPills, call),
    deliveryRatingMetadata: {
      // The dearest restaurants have riders of their own.
      deliveryRatingAllowed: isBrought && restaurant.level < 3,
      riderName: pick(riders, order.nr)[call.language],
    },
    isRateable: true,
  };
}

function readStars(value: unknown): number | undefined {
  // Stars may be left out, so that the food can be rated without the delivery. Otherwise only
  // whole numbers from 1 to 5 pass: 4.5 and "4" are refused.
  if (value === undefined) return undefined;
  if (typeof value !== "number" || !Number.isInteger(value) || value < 1 || value > 5) throw badRequest();
  return value;
}

function readCodes(value: unknown = []): string[] {
  // A list left out counts as empty, but null is refused, because a default value only stands in
  // for undefined. The codes aren't compared with the pills on offer.
  if (!Array.isArray(value) || value.length > 50 || !value.every((one) => typeof one === "string")) {
    throw badRequest();
  }
  return value;
}

function readWords(value: unknown = ""): string {
  if (typeof value !== "string" || value.length > 200) throw badRequest();
  return value;
}

const readReview = (fields: Fields): Review => ({
  foodRating: readStars(fields.foodRating),
  deliveryRating: readStars(fields.deliveryRating),
  pills: readCodes(fields.pills),
  deliveryPills: readCodes(fields.deliveryPills),
  selectedItemHashes: readCodes(fields.selectedItemHashes),
  review: readWords(fields.review),
  deliveryReview: readWords(fields.deliveryReview),
});

export const routes: Routes = {
  "POST /_svc/mp-food-api-mpzarn/order/set-order-rating": (call) => {
    const fields = readFields(call);
    const order = findFoodOrder(call, fields.orderNr);
    if (stepOf(order).status !== "delivered") throw badRequest();
    // The review is read in full before it is stored, so a bad field leaves the earlier one
    // untouched. A new review replaces the old one whole: a field left out now is not carried
    // over.
    reviews(call).set(order.nr, readReview(fields));
    return json({ data: ratingOf(order, call) });
  },
};
