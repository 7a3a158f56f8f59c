/*
 * Makes up the order history of a customer of old, from which foodOrdersOf fills its book. It
 * takes the recent meals that pastOrdersAt gives per restaurant, turns them into baskets, repeats
 * them further back in time and sorts the result by date.
 */
import { PaymentMethods } from "../../src/payment/PaymentMethods";
import { restaurants } from "../catalog/restaurants";
import { customerOf } from "../customer";
import type { Call } from "../http";
import type { Basket } from "./baskets";
import { noWishes } from "./checkoutWishes";
import { readLine } from "./lines";
import { pastOrdersAt } from "./pastOrders";

/**
 * Caps the history: 6 restaurants with 2 meals each, repeated 4 times, make at most 48 orders.
 */
const mostRestaurants = 6;
const day = 24 * 60 * 60 * 1000;
/** Whoever likes a meal has it again: so many days before the last time. */
const habits = [0, 70, 190, 420];

/** What a customer of old has ordered before, the newest first. */
export function pastBaskets(call: Call): { basket: Basket; placedAt: number }[] {
  // Only repeats after the join date stay. A meal of 5 days ago comes again 75, 195 and 425 days
  // ago; for somebody who joined 200 days ago the last one falls away. If the join date can't be
  // parsed, the comparison is with NaN and no order passes.
  const { id: customer, joinDate = "" } = customerOf(call);
  return restaurants
    .map((restaurant) => ({ restaurant, orders: pastOrdersAt(restaurant, call) }))
    .filter(({ orders }) => orders.length > 0)
    .slice(0, mostRestaurants)
    .flatMap(({ restaurant, orders }) =>
      orders.slice(0, 2).map(({ items = [], placedAt = "" }) => {
        const usedAt = Date.parse(placedAt);
        // Dishes sold out now are left out, and a basket with no lines left is dropped below. The
        // repeats of a meal share this one object, so it must not be changed in place; makeOrder
        // copies it.
        const basket: Basket = {
          code: "",
          customer,
          restaurant,
          lines: items.filter(({ isOos }) => !isOos).map((item) => readLine(item, restaurant)),
          deliveryType: "default",
          scheduleAt: null,
          wishes: { ...noWishes, method: PaymentMethods.COD },
          usedAt,
        };
        return { basket, placedAt: usedAt };
      }),
    )
    .filter(({ basket }) => basket.lines.length > 0)
    .flatMap(({ basket, placedAt }) => habits.map((days) => ({ basket, placedAt: placedAt - days * day })))
    .filter(({ placedAt }) => placedAt > Date.parse(joinDate))
    .sort((one, other) => other.placedAt - one.placedAt);
}
