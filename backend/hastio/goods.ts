/*
 * Decides what a store sells and turns each product into the record the shop shows. A store's
 * shelf is built once for its list of categories and then kept, and looking up a product code
 * searches that same shelf, so a code from outside it finds nothing.
 */
import type { HTProductData } from "../../marketplaces/hastio/catalog/HTProductData";
import { isIn, type Product, products } from "../catalog/products";
import type { Call } from "../http";
import { cdn } from "../pictures/addresses";
import { productKeys } from "../pictures/products";
import type { Store } from "./stores";

/**
 * Keyed by the joined category codes, so stores with the same list share one array, and stock is
 * tested just when that array is first built.
 */
const shelves = new Map<string, readonly Product[]>();

/** What a store sells, shelf by shelf. */
export function shelfOf({ categories }: Store): readonly Product[] {
  const key = categories.join();
  const known =
    shelves.get(key) ??
    categories.flatMap((code) =>
      // A size is chosen elsewhere.
      products.filter((product) => isIn(product, code) && product.stock > 0 && product.sizes.length === 0),
    );
  shelves.set(key, known);
  return known;
}

export const findGood = (store: Store, productCode: unknown): Product | undefined =>
  shelfOf(store).find(({ sku }) => sku === productCode);

export function goodOf(product: Product, { country, language }: Call): HTProductData {
  const { sku, name, size, price, stock, arrival } = product;
  // With no sale price the full price stands in and priceDiscount is 0; a price of 20 with a sale
  // price of 15 gives -5.
  const { price: full, salePrice = full } = price[country];
  return {
    type: "productModule",
    productCode: sku,
    name: name[language],
    size: size?.[language],
    images: productKeys(sku)
      .slice(0, 1)
      .map((key) => `${cdn}/sq/${key}.png`),
    price: full,
    priceDiscount: Math.round((salePrice - full) * 100) / 100,
    discountedPrice: salePrice,
    maxQty: Math.min(stock, 10),
    flags: { isNew: arrival < 0.12 },
  };
}
