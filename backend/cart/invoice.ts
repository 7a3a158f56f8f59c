import type { CartInvoiceData } from "../../src/cart/CartData";
import type { Product } from "../catalog/products";
import { countries } from "../countries";
import type { Country, Words } from "../words";
import { amountOf, fils, inShop } from "./money";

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

const shareOf = (amount: number, price: number, { subtotal = 0 }: CartInvoiceData): number =>
  subtotal ? Math.round((fils(amount) * price) / fils(subtotal)) : 0;

/** What the customer has paid for goods of this price, in hundredths: a coupon has taken its share off. */
export const paidFor = (price: number, invoice: CartInvoiceData): number =>
  price - shareOf(invoice.discountCoupon ?? 0, price, invoice);

/** What is paid once goods of this price are gone. The fees stay. */
export function invoiceWithout(price: number, invoice: CartInvoiceData): CartInvoiceData {
  const { subtotal = 0, discountCoupon = 0, cashbackCoupon = 0, discountCredit = 0, total = 0 } = invoice;
  const without = (amount: number, sum: number) => amountOf(Math.max(0, fils(amount) - sum));
  const due = paidFor(price, invoice);
  return {
    ...invoice,
    subtotal: without(subtotal, price),
    ...(discountCoupon && { discountCoupon: without(discountCoupon, price - due) }),
    ...(cashbackCoupon && {
      cashbackCoupon: without(cashbackCoupon, shareOf(cashbackCoupon, price, invoice)),
    }),
    // The card gets its money back first.
    ...(discountCredit && { discountCredit: without(discountCredit, Math.max(0, due - fils(total))) }),
    total: without(total, due),
  };
}
