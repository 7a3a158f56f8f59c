/*
 * Flattens a restaurant into the record that a client displays, worded in the asker's language and
 * priced for the asker's country. The delivery fee is worked out in one place, with membership
 * applied first, and both the amount and its wording come from that result, so they agree.
 */
import type { Outlet } from "../../marketplaces/food/modules/OutletRow";
import { countries } from "../countries";
import type { Call } from "../http";
import { isMember } from "../membership/members";
import { chance } from "./chance";
import type { Restaurant } from "./restaurants";
import { isoTime, roundEnd } from "./times";

type Asker = Pick<Call, "country" | "language" | "visit">;

/** What the delivery costs the customer, in the country's money. */
export const deliveryFeeOf = ({ fee }: Restaurant, asker: Asker): number =>
  isMember(asker) ? 0 : fee[asker.country].price;

/**
 * Tests the fee after membership, so a member reads "Free delivery" even where the restaurant
 * charges others. The currency stands before the amount in English and after it in Arabic.
 */
export function feeWords(restaurant: Restaurant, asker: Asker): string {
  const { country, language } = asker;
  const fee = deliveryFeeOf(restaurant, asker);
  if (fee === 0) return { en: "Free delivery", ar: "توصيل مجاني" }[language];
  const currency = countries[country].currencyName[language];
  return { en: `${currency} ${fee} delivery`, ar: `توصيل ${fee} ${currency}` }[language];
}

/** What a restaurant is known for. */
function badgesOf({ rating, ratings, kitchen }: Restaurant): string[] {
  // The keys go out as the badge codes, in this order. A rating of 4.8 from 1,499 customers earns
  // top_rated but not popular.
  const known = { top_rated: rating >= 4.8, popular: ratings >= 1500, healthy: kitchen.code === "healthy" };
  return Object.entries(known).flatMap(([badge, isTrue]) => (isTrue ? badge : []));
}

/** A restaurant as tiles, lists and search rows read it. */
export function outletOf(restaurant: Restaurant, asker: Asker): Outlet {
  const { code, name, kitchen, minutes, level, discount } = restaurant;
  const { country, language } = asker;
  // A discount of 0 adds no tag key, 25 adds the tag alone, and from 30 on a flash deal with its
  // end comes too. isFavorite is a plain default here; foodSuggestions overwrites it after
  // spreading this record.
  return {
    outletCode: code,
    restaurantCode: code,
    name: name[language],
    logoImageKey: code,
    bannerImageKey: code,
    cuisines: [kitchen.name[language]],
    ...(discount
      ? { tag: { en: `${discount}% off your order`, ar: `خصم ${discount}% على طلبك` }[language] }
      : {}),
    ratingScore: restaurant.rating,
    ratingCount: restaurant.ratings,
    priceRange: "$".repeat(level),
    operatingStatusCode: restaurant.isOpen ? "open" : "closed",
    isFavorite: false,
    badges: badgesOf(restaurant),
    delivery: {
      time: `${minutes}-${minutes + 10}`,
      fee: deliveryFeeOf(restaurant, asker),
      tag: feeWords(restaurant, asker),
    },
    ...(chance(`${code}:ad`) < 0.1 ? { ad: { id: `campaign-${code}` } } : {}),
    ...(discount >= 30 ? { misc: { flashDeals: { endAt: isoTime(roundEnd(4, country)) } } } : {}),
  };
}
