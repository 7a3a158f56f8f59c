import { chance } from "../catalog/chance";
import { priceNow } from "../catalog/find";
import { tidy } from "../catalog/prices";
import { findProduct, type Product } from "../catalog/products";
import { type Call, notFound } from "../http";
import type { Country } from "../words";

/** What lies on the shelf: a pack of a product, from one of its batches. */
export interface Goods {
  product: Product;
  /** To be eaten soon, and cheaper for it. */
  isSoon: boolean;
}

export const isSame = (one: Goods, other: Goods) =>
  one.product === other.product && one.isSoon === other.isSoon;

/** What doesn't keep comes in two batches. */
export const comesSoon = ({ category }: Product): boolean =>
  category.parent?.code === "fresh" && category.code !== "vegetables";

/** How the app names it in every request. */
export const codesOf = ({ product, isSoon }: Goods) => ({
  pskuCode: `p${product.sku}`,
  ...(isSoon && { expiryLevel: 1 }),
});

/** By the offer's code and how fresh it is: 1 for what is to be eaten soon, else nothing. */
export function goodsOf(pskuCode: unknown, expiryLevel: unknown): Goods {
  const product = findProduct(String(pskuCode).replace(/^p/i, ""));
  const isSoon = String(expiryLevel ?? "") === "1";
  if (product?.shelf !== "groceries" || (isSoon && !comesSoon(product))) throw notFound();
  return { product, isSoon };
}

/** The pack, and what has to be known of its batch. */
export function sizeOf({ product, isSoon }: Goods, { language }: Pick<Call, "language">): string {
  const soon = { en: "expires soon", ar: "ينتهي قريبًا" };
  return [product.size?.[language], isSoon && soon[language]]
    .filter(Boolean)
    .join({ en: ", ", ar: "، " }[language]);
}

/** For one, in the country's money: the price and what is paid now, by a member perhaps less. */
export function pricesOf(goods: Goods, country: Country, isMember = false) {
  const { product, isSoon } = goods;
  const now = priceNow(product, country);
  return {
    price: product.price[country].price,
    now: (isMember && memberPriceOf(goods, country)) || (isSoon ? tidy(now * 0.7, country) : now),
  };
}

export const mostOf = ({ product, isSoon }: Goods): number => Math.min(product.stock, isSoon ? 3 : 12);

/** Of some products the batch that must go today lies beside the fresh one. */
export const batchesOf = (product: Product): Goods[] => {
  const isLeft = comesSoon(product) && product.stock > 0 && chance(`${product.sku}:soon`) < 0.2;
  return [{ product, isSoon: false }, ...(isLeft ? [{ product, isSoon: true }] : [])];
};

/** What members pay for some of them. */
export function memberPriceOf(goods: Goods, country: Country): number | undefined {
  const { now } = pricesOf(goods, country);
  const price = tidy(now * 0.9, country);
  return chance(`${goods.product.sku}:members`) < 0.25 && price < now ? price : undefined;
}
