import type { FoodPastOrderData, FoodPastOrderItem } from "../../marketplaces/food/FoodPastOrderData";
import { amountOf } from "../cart/money";
import { chance } from "../catalog/chance";
import type { Dish, Restaurant } from "../catalog/restaurants";
import { signedInCustomer } from "../customer";
import type { Call } from "../http";
import { choicesOf, isSoldOut } from "./menu";
import { unitPrices } from "./prices";

const day = 24 * 60 * 60 * 1000;

/** A dish as most people have it: with what is chosen at first, else with the first options. */
function usualChoice({ choices }: Dish): Record<string, Record<string, number>> {
  return Object.fromEntries(
    choicesOf(choices).flatMap(({ code, options, fewest }) => {
      const sold = options.filter((option) => !option.isOut);
      const usual = sold.filter(({ chosen }) => chosen > 0);
      const chosen = usual.length > 0 ? usual : sold.slice(0, fewest);
      return chosen.length > 0
        ? [[code, Object.fromEntries(chosen.map((option) => [option.code, option.chosen || 1]))]]
        : [];
    }),
  );
}

function itemOf(dish: Dish, qty: number, restaurant: Restaurant, { country }: Call): FoodPastOrderItem {
  const modifiers = usualChoice(dish);
  const line = { dish, itemCode: dish.code, itemHash: "", qty, modifiers };
  return {
    itemCode: dish.code,
    qty,
    modifiers,
    price: amountOf(unitPrices(line, restaurant, country).sale),
    isOos: isSoldOut(dish),
    isIncompatible: false,
  };
}

/** What a customer of old has had at a restaurant. */
export function pastOrdersAt(restaurant: Restaurant, call: Call): FoodPastOrderData[] {
  const joined = Date.parse(signedInCustomer(call)?.joinDate ?? "");
  const isOldCustomer = Date.now() - joined > 30 * day;
  if (!isOldCustomer || chance(`${restaurant.code}:regular`) > 0.4) return [];
  const [first, second, third, fourth] = restaurant.menu;
  const daysAgo = 4 + 6 * chance(`${restaurant.code}:last-meal`);
  const orders = [[first, third], [second], [fourth, first, third]].map((dishes, index) => {
    const items = dishes.flatMap((dish, place) =>
      dish ? itemOf(dish, place === 0 ? 2 : 1, restaurant, call) : [],
    );
    return {
      title: dishes[0]?.name[call.language],
      items,
      orderTotal: items.reduce((sum, { price = 0, qty }) => sum + Math.round(price * 100) * qty, 0) / 100,
      placedAt: new Date(Date.now() - (index * 9 + daysAgo) * day).toISOString(),
      hasMissingItems: index === 2,
      itemPricesChanged: index === 1,
    };
  });
  return orders;
}
