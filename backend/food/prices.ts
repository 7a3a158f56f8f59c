import { fils, worth } from "../cart/money";
import type { Restaurant } from "../catalog/restaurants";
import type { Country } from "../words";
import { choices } from "./choices";
import type { Line } from "./lines";
import { discountOf } from "./menu";
import { gift, isGiven } from "./offers";

/** What was chosen with one unit of a line costs. */
function extrasOf({ modifiers }: Line, country: Country): number {
  return Object.entries(modifiers).reduce((sum, [path, counts]) => {
    const choice = choices.get(path.slice(path.lastIndexOf("/") + 1));
    const prices = Object.entries(counts).map(
      ([code, count]) =>
        fils(choice?.options.find((option) => option.code === code)?.price[country].price ?? 0) * count,
    );
    return sum + prices.reduce((one, other) => one + other, 0);
  }, 0);
}

/** A unit of a line, in hundredths: as it stands on the menu, and with the restaurant's discount. */
export function unitPrices(line: Line, restaurant: Restaurant, country: Country) {
  const { price, salePrice = price } = line.dish.price[country];
  const extras = extrasOf(line, country);
  const discount = Math.round((extras * discountOf(line.dish, restaurant)) / 100);
  return { full: fils(price) + extras, sale: fils(salePrice) + extras - discount };
}

/** What comes free with so many of the same dish. */
function givenAway(lines: readonly Line[], restaurant: Restaurant, country: Country): number {
  const dishes = [...new Set(lines.map(({ dish }) => dish))].filter((dish) => isGiven(dish, restaurant));
  return dishes.reduce((sum, dish) => {
    const units = lines.reduce((count, line) => count + (line.dish === dish ? line.qty : 0), 0);
    return sum + Math.floor(units / (gift.x + gift.y)) * gift.y * fils(dish.price[country].price);
  }, 0);
}

/** The dishes of a basket, in hundredths, without and with the restaurant's offers. */
export function subtotalsOf(lines: readonly Line[], restaurant: Restaurant, country: Country) {
  const sums = lines.reduce(
    ({ full, sale }, line) => {
      const unit = unitPrices(line, restaurant, country);
      return { full: full + unit.full * line.qty, sale: sale + unit.sale * line.qty };
    },
    { full: 0, sale: 0 },
  );
  return { full: sums.full, sale: sums.sale - givenAway(lines, restaurant, country) };
}

/** The way there costs extra, which nothing makes free. */
export const isFar = ({ kilometres }: Restaurant): boolean => kilometres > 7;

/** In hundredths. Who collects the food pays no way. */
export function feesOf(restaurant: Restaurant, country: Country, isCollected: boolean) {
  return {
    delivery: isCollected ? 0 : fils(restaurant.fee[country].price),
    longDistance: isCollected || !isFar(restaurant) ? 0 : worth(5, { country }),
    service: worth(2, { country }),
  };
}

/** The least that a basket has to cost, and from where on the delivery is free, in hundredths. */
export function minimumOf({ level, menu }: Restaurant, country: Country): number {
  const dearest = Math.max(...menu.map(({ price }) => fils(price[country].price)));
  return Math.min(worth(15 + level * 10, { country }), 2 * dearest);
}
export const freeDeliveryFrom = (restaurant: Restaurant, country: Country): number =>
  3 * minimumOf(restaurant, country);
