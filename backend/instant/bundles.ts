import { products } from "../catalog/products";
import type { Words } from "../words";

interface Bundle {
  code: string;
  name: Words;
  /** By their English names. No product is in two bundles. */
  goods: readonly string[];
}

const named: readonly Bundle[] = [
  {
    code: "movie-night",
    name: { en: "Movie night", ar: "سهرة فيلم" },
    goods: ["Butter Popcorn", "Sparkling Lemon Drink", "Fruit Chews"],
  },
  {
    code: "breakfast-table",
    name: { en: "Breakfast for two", ar: "فطور لشخصين" },
    goods: ["Butter Croissants", "Strawberry Jam", "Fresh Orange Juice"],
  },
  {
    code: "grill-night",
    name: { en: "Grill night", ar: "ليلة شواء" },
    goods: ["Marinated Drumsticks", "Sweetcorn", "Mint Lemonade"],
  },
];

/** Cheaper together. Whoever has all of it in the cart has the bundle. */
export const bundles = named.map(({ code, name, goods }) => ({
  code,
  name,
  products: goods.flatMap((wanted) => {
    const found = products.find((product) => product.name.en === wanted && product.stock > 6);
    return found ? [found] : [];
  }),
}));
export type InstantBundle = (typeof bundles)[number];

/** Off the price of a bundle. */
export const BUNDLE_SHARE = 0.15;
