/*
 * Describes earlier meals so that the customer can order them again. pastOrderOf prices given
 * lines as of today, for real orders as well as for the meals that pastOrdersAt makes up from a
 * restaurant's menu. Those are made up anew at each call, with usualChoice filling in the options.
 */
import type { FoodPastOrderData, FoodPastOrderItem } from "../../marketplaces/food/FoodPastOrderData";
import { amountOf } from "../cart/money";
import { chance } from "../catalog/chance";
import type { Dish, Restaurant } from "../catalog/restaurants";
import { signedInCustomer } from "../customer";
import type { Call } from "../http";
import type { Line } from "./lines";
import { choicesOf, isSoldOut } from "./menu";
import { unitPrices } from "./prices";

const day = 24 * 60 * 60 * 1000;

/** A dish as most people have it: with what is chosen at first, else with the first options. */
function usualChoice({ choices }: Dish): Record<string, Record<string, number>> {
  // Maps a choice's code to its options and their counts. Only the first level is filled; choices
  // that open below an option are not followed.
  return Object.fromEntries(
    choicesOf(choices).flatMap(({ code, options, fewest }) => {
      const sold = options.filter((option) => !option.isOut);
      const usual = sold.filter(({ chosen }) => chosen > 0);
      // Options that are out never count. If the first of three is out, none is preselected and
      // one is required, the second is taken, once. A choice that requires nothing and has nothing
      // preselected gets no entry.
      const chosen = usual.length > 0 ? usual : sold.slice(0, fewest);
      return chosen.length > 0
        ? [[code, Object.fromEntries(chosen.map((option) => [option.code, option.chosen || 1]))]]
        : [];
    }),
  );
}

/** A meal that the customer can have again, for what it costs today. */
export function pastOrderOf(
  lines: readonly Line[],
  placedAt: number,
  restaurant: Restaurant,
  { country, language }: Call,
): FoodPastOrderData {
  const items = lines.map(
    (line): FoodPastOrderItem => ({
      itemCode: line.itemCode,
      qty: line.qty,
      modifiers: line.modifiers,
      price: amountOf(unitPrices(line, restaurant, country).sale),
      isOos: isSoldOut(line.dish),
      isIncompatible: false,
    }),
  );
  // Adds up in whole hundredths, so that fractions don't drift: 2 at 12.50 and 1 at 8.25 are 2500
  // + 825, which gives 33.25.
  return {
    title: lines[0]?.dish.name[language],
    items,
    orderTotal: items.reduce((sum, { price = 0, qty }) => sum + Math.round(price * 100) * qty, 0) / 100,
    placedAt: new Date(placedAt).toISOString(),
  };
}

/** What a customer of old has had at a restaurant. */
export function pastOrdersAt(restaurant: Restaurant, call: Call): FoodPastOrderData[] {
  const joined = Date.parse(signedInCustomer(call)?.joinDate ?? "");
  // If the join date can't be parsed, joined is NaN and this is false, so there are no meals.
  // Turning the comparison round would let such a case through.
  const isOldCustomer = Date.now() - joined > 30 * day;
  if (!isOldCustomer || chance(`${restaurant.code}:regular`) > 0.4) return [];
  const [first, second, third, fourth] = restaurant.menu;
  // From 4 days up to 10. A chance of 0.5 gives 7, and as the meals lie 9 days apart, they fall 7,
  // 16 and 25 days back, the newest first. pastBaskets relies on that order when it takes the
  // first two.
  const daysAgo = 4 + 6 * chance(`${restaurant.code}:last-meal`);
  return [[first, third], [second], [fourth, first, third]].map((dishes, index) => {
    const lines = dishes.flatMap((dish, place): Line[] => {
      if (!dish) return [];
      // Two of the dish named first, one of the others. A short menu leaves gaps, which are
      // skipped, and the remaining dishes keep their places and counts.
      const qty = place === 0 ? 2 : 1;
      return [{ dish, itemCode: dish.code, itemHash: "", qty, modifiers: usualChoice(dish) }];
    });
    return {
      ...pastOrderOf(lines, Date.now() - (index * 9 + daysAgo) * day, restaurant, call),
      hasMissingItems: index === 2,
      itemPricesChanged: index === 1,
    };
  });
}
