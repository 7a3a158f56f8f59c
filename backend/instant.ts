import { hitOf } from "./catalog/hits";
import { categories, isIn, products } from "./catalog/products";
import { type Call, json, type Routes } from "./http";
import { gapt } from "./pages/pieces";

/** The most wanted products of a category that are in stock. */
export const bestOf = (category: string, many: number, asker: Pick<Call, "country" | "language">) =>
  products
    .filter((product) => isIn(product, category) && product.stock > 0)
    .sort((one, other) => one.rank - other.rank)
    .slice(0, many)
    .map((product, index) => hitOf(product, { ...asker, marketplace: "zarninstant" }, index));

/** What the instant shop answers beside its pages. */
export const routes: Routes = {
  "GET /_svc/catalog/bestseller/*": (call) =>
    json({
      tiles: ["snacks", "drinks", "fruit", "sweets", "bakery", "cleaning"].flatMap((code) => {
        const category = categories.get(code);
        if (!category) return [];
        return {
          title: category.name[call.language],
          skus: bestOf(code, 9, call),
          linkUrl: `/${code}`,
          gapt: gapt(`bestsellers-${code}`, call.rest),
        };
      }),
    }),
};
