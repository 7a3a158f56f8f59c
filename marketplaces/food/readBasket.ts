import { amountOf } from "../../src/utils/amountOf";
import { withoutNulls } from "../../src/utils/withoutNulls";
import type { FoodCheckoutSessionData } from "./FoodCheckoutSessionData";

/** A basket as the app reckons with it: without nulls, and each line's `qty` a number even where it came as a text. */
export function readBasket(answer: FoodCheckoutSessionData): FoodCheckoutSessionData {
  const basket = withoutNulls(answer);
  if (!Array.isArray(basket.items)) return basket;
  return { ...basket, items: basket.items.map((line) => ({ ...line, qty: amountOf(line.qty) })) };
}
