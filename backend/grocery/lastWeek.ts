/*
 * Picks a few groceries by their English names, once when the module loads, and shapes them as row
 * items for the country and language of a call. A name without a product that has more than 10 in
 * stock drops out silently.
 */
import type { MiniItem } from "../../marketplaces/daily/carousels/GroceryMiniCarousel";
import { products } from "../catalog/products";
import type { Call } from "../http";
import { productKeys } from "../pictures/products";
import { codesOf, mostOf, pricesOf } from "./goods";

const groceries = products.filter(({ shelf }) => shelf === "groceries");

/** What every customer has bought last week. */
export const lastWeek = ["Full-Fat Milk", "Free-Range Eggs", "Arabic Bread"].flatMap(
  (name) => groceries.find((product) => product.name.en === name && product.stock > 10) ?? [],
);

/** As a row of the home holds them. */
export const lastWeekItems = ({ country, language }: Pick<Call, "country" | "language">): MiniItem[] =>
  lastWeek.map((product) => {
    // No membership goes into the prices, since the narrowed call holds only country and language.
    const goods = { product, isSoon: false };
    const { price, now } = pricesOf(goods, country);
    return {
      sku: product.sku,
      ...codesOf(goods),
      title: product.name[language],
      imageKey: productKeys(product.sku)[0],
      maxQty: mostOf(goods),
      price,
      dealPrice: now < price ? now : null,
    };
  });
