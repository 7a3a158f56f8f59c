import { present } from "../utils/present";

type Items = readonly ({ imageKey?: string; title?: string; quantity?: number } | null)[] | null | undefined;

const read = (items: Items) =>
  present(items)
    .map(({ imageKey, title, quantity }) => `${quantity} ${imageKey ?? title}`)
    .sort()
    .join();

/** Whether there is something new to order. What was ordered may stay in the cart for a moment. */
export function isOtherBasket(basket: Items, ordered: Items): boolean {
  const [now, then] = [read(basket), read(ordered)];
  return now !== "" && then !== "" && now !== then;
}
