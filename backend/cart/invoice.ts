import type { Product } from "../catalog/products";
import { countries } from "../countries";
import type { Country, Words } from "../words";
import { fils, inShop } from "./money";

export interface Goods {
  product: Product;
  quantity: number;
  /** In hundredths, for one. */
  price: number;
}

/** A part of a fee: what it is for, and the goods that cause it. */
export interface Fee {
  name: Words;
  sum: number;
  /** What a member pays. */
  vip: number;
  goods: Goods[];
}

export interface Fees {
  shipping: Fee[];
  express: Fee[];
  customs: Fee[];
}

export const sumOf = (goods: readonly Goods[]): number =>
  goods.reduce((sum, { price, quantity }) => sum + price * quantity, 0);

export const totalOf = (fees: readonly Fee[], of: "sum" | "vip" = "sum"): number =>
  fees.reduce((sum, fee) => sum + fee[of], 0);

export const freeFrom = (country: Country): number => fils(countries[country].freeShippingFrom);

/** From a certain sum on delivery is free. Members never pay for the shop's own parcels. */
export function feesOf(goods: readonly Goods[], country: Country): Fees {
  const having = (flag: string) => goods.filter(({ product }) => product.flags.includes(flag));
  const fee = (name: Words, dirhams: number, of: Goods[], vip = 0): Fee[] =>
    of.length > 0
      ? [{ name, sum: inShop(dirhams, country), vip: vip && inShop(vip, country), goods: of }]
      : [];
  const isFree = sumOf(goods) >= freeFrom(country);
  const own = goods.filter(({ product }) => !product.flags.includes("marketplace"));
  const express = having("dartex");
  const abroad = having("global");
  return {
    shipping: isFree
      ? []
      : [
          ...fee({ en: "From our warehouse", ar: "من مستودعنا" }, 10, own),
          ...fee({ en: "Sent by sellers", ar: "يرسله البائعون" }, 6, having("marketplace"), 6),
        ],
    express: fee({ en: "Express delivery", ar: "التوصيل السريع" }, isFree ? 0 : 4, express),
    customs: abroad.length
      ? [
          {
            name: { en: "Customs duty, 5%", ar: "رسوم جمركية 5%" },
            sum: Math.round(sumOf(abroad) * 0.05),
            vip: 0,
            goods: abroad,
          },
          { name: { en: "Clearance", ar: "تخليص" }, sum: inShop(8, country), vip: 0, goods: [] },
        ]
      : [],
  };
}
