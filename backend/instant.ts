import { mixedGoods } from "./catalog/find";
import { hitOf } from "./catalog/hits";
import { isIn, products } from "./catalog/products";
import type { Call } from "./http";

/** The most wanted products of a category that are in stock. */
export const bestOf = (category: string, many: number, asker: Pick<Call, "country" | "language">) =>
  mixedGoods(
    products
      .filter((product) => isIn(product, category) && product.stock > 0)
      .sort((one, other) => one.rank - other.rank),
  )
    .slice(0, many)
    .map((product, index) => hitOf(product, { ...asker, marketplace: "zarninstant" }, index));
