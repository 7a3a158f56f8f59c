/*
 * Holds the table of coupons and works out what a code gives for a cart. A won code is first
 * turned into the offer it stands for, and that name is looked up in the table. The answer has
 * either an amount in hundredths with a message, or zeros with an error. Limits and minimums are
 * written in dirhams and go through inCart, so they follow the country and the marketplace.
 */
import type { Words } from "../words";
import { inCart, priceWords, type Shop } from "./money";
import { isExpired, offerOf } from "./wonCodes";

export interface Coupon {
  id: number;
  /** Taken off the price, given back later as credits, or a ticket for the draw. */
  kind: "discount" | "cashback" | "raffle";
  /**
   * A fraction of the subtotal: 0.15 is 15%. The raffle has 0, as it takes nothing off.
   */
  share: number;
  /** Dirhams: the most that it gives, and what has to be in the cart. */
  most: number;
  from: number;
  /**
   * While an ended coupon stays in the table, its code is answered as expired and not as unknown.
   */
  isOver?: true;
  forMembers?: true;
  text: Words;
}

export const coupons: Record<string, Coupon> = {
  HELLO10: {
    id: 101,
    kind: "discount",
    share: 0.1,
    most: 50,
    from: 0,
    text: { en: "10% off your cart", ar: "خصم 10% على عربتك" },
  },
  BIG15: {
    id: 102,
    kind: "discount",
    share: 0.15,
    most: 300,
    from: 1000,
    text: { en: "15% off large carts", ar: "خصم 15% على العربات الكبيرة" },
  },
  BACK5: {
    id: 103,
    kind: "cashback",
    share: 0.05,
    most: 40,
    from: 100,
    text: { en: "5% back as credits", ar: "استرد 5% كرصيد" },
  },
  SPRING25: {
    id: 104,
    kind: "discount",
    share: 0.25,
    most: 100,
    from: 0,
    isOver: true,
    text: { en: "25% off in spring", ar: "خصم 25% في الربيع" },
  },
  ONE20: {
    id: 105,
    kind: "discount",
    share: 0.2,
    most: 200,
    from: 0,
    forMembers: true,
    text: { en: "20% off for members", ar: "خصم 20% للأعضاء" },
  },
  LUCKY: {
    id: 106,
    kind: "raffle",
    share: 0,
    most: 0,
    from: 200,
    text: { en: "Your order is in the raffle", ar: "طلبك في السحب" },
  },
};

/**
 * The lookup is by exact key and the keys are in capitals, so " hello10 " has to become HELLO10
 * first.
 */
export const readCode = (typed: string): string => typed.trim().toUpperCase();

/** How much has to be in the cart, and how much of that is missing. */
export const neededFor = ({ from }: Coupon, shop: Shop) => inCart(from, shop);
export const missingFor = (coupon: Coupon, subtotal: number, shop: Shop) =>
  Math.max(0, neededFor(coupon, shop) - subtotal);

/** The most that it gives. */
export const mostOf = ({ most }: Coupon, shop: Shop) => inCart(most, shop);

/** What it does, in words, with its limit. */
export function textOf(coupon: Coupon, shop: Shop): Words {
  const { text, most } = coupon;
  const { en, ar } = priceWords(mostOf(coupon, shop), shop.country);
  // A limit of 0, as the raffle has, leaves the text without an "up to".
  return most > 0 ? { en: `${text.en}, up to ${en}`, ar: `${text.ar}، حتى ${ar}` } : text;
}

export interface Applied {
  discount: number;
  cashback: number;
  message?: Words;
  error?: Words;
  errorHTML?: Words;
}

/** What a code does to a cart of so many fils. */
export function apply(code: string, subtotal: number, shop: Shop, isMember: boolean): Applied {
  const nothing = { discount: 0, cashback: 0 };
  if (!code) return nothing;
  const offer = offerOf(code);
  // Names that objects inherit, such as "constructor", don't count as coupons.
  const coupon = Object.hasOwn(coupons, offer) ? coupons[offer] : undefined;
  if (!coupon) {
    return { ...nothing, error: { en: "We don't know this code.", ar: "هذا الرمز غير معروف لدينا." } };
  }
  // The end of a won code is kept under that code, so isExpired gets the code and not the offer.
  // isOver ends the offer under whatever code it comes.
  if (coupon.isOver || isExpired(code)) {
    return { ...nothing, error: { en: "This coupon has expired.", ar: "انتهت صلاحية هذه القسيمة." } };
  }
  if (coupon.kind !== "discount" && shop.marketplace !== "zarn") {
    return {
      ...nothing,
      error: { en: "This coupon is for the main shop.", ar: "هذه القسيمة للمتجر الرئيسي." },
    };
  }
  if (coupon.forMembers && !isMember) {
    return {
      ...nothing,
      error: { en: "This coupon is for Zarn One members.", ar: "هذه القسيمة لأعضاء زارن ون." },
      errorHTML: {
        en: 'This coupon is for members. <a href="/zarnone">See Zarn One</a>',
        ar: 'هذه القسيمة للأعضاء. <a href="/zarnone">تعرّف على زارن ون</a>',
      },
    };
  }
  const left = missingFor(coupon, subtotal, shop);
  if (left > 0) {
    const { en, ar } = priceWords(left, shop.country);
    return {
      ...nothing,
      error: { en: `Add ${en} more to use this coupon.`, ar: `أضف ${ar} لاستخدام هذه القسيمة.` },
    };
  }
  // HELLO10 in the Emirates: 10% of 60000 fils is 6000, and the limit of 50 dirhams cuts it to
  // 5000.
  const amount = Math.min(Math.round(subtotal * coupon.share), mostOf(coupon, shop));
  return {
    discount: coupon.kind === "discount" ? amount : 0,
    cashback: coupon.kind === "cashback" ? amount : 0,
    message: textOf(coupon, shop),
  };
}
