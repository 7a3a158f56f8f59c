import type { TrayCoupon } from "../../src/cart/CartData";
import type { Country, Words } from "../words";
import { inShop, priceWords } from "./money";

interface Coupon {
  id: number;
  /** Taken off the price or, as credits, given back later. */
  kind: "discount" | "cashback";
  share: number;
  /** Dirhams: the most that it gives, and what has to be in the cart. */
  most: number;
  from: number;
  isOver?: true;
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
};

export const readCode = (typed: string): string => typed.trim().toUpperCase();

/** How much is missing before the coupon can be used. */
const missing = ({ from }: Coupon, subtotal: number, country: Country) =>
  Math.max(0, inShop(from, country) - subtotal);

export interface Applied {
  discount: number;
  cashback: number;
  message?: Words;
  error?: Words;
}

/** What a code does to a cart of so many fils. */
export function apply(code: string, subtotal: number, country: Country): Applied {
  const nothing = { discount: 0, cashback: 0 };
  if (!code) return nothing;
  const coupon = Object.hasOwn(coupons, code) ? coupons[code] : undefined;
  if (!coupon) {
    return { ...nothing, error: { en: "We don't know this code.", ar: "هذا الرمز غير معروف لدينا." } };
  }
  if (coupon.isOver) {
    return { ...nothing, error: { en: "This coupon has expired.", ar: "انتهت صلاحية هذه القسيمة." } };
  }
  const left = missing(coupon, subtotal, country);
  if (left > 0) {
    const { en, ar } = priceWords(left, country);
    return {
      ...nothing,
      error: { en: `Add ${en} more to use this coupon.`, ar: `أضف ${ar} لاستخدام هذه القسيمة.` },
    };
  }
  const amount = Math.min(Math.round(subtotal * coupon.share), inShop(coupon.most, country));
  return {
    discount: coupon.kind === "discount" ? amount : 0,
    cashback: coupon.kind === "cashback" ? amount : 0,
    message: coupon.text,
  };
}

/** The coupons that the customer is told about. */
export const trayOf = (applied: string, subtotal: number, country: Country): TrayCoupon[] =>
  Object.entries(coupons).flatMap(([code, coupon]) =>
    coupon.isOver
      ? []
      : [
          {
            idCoupon: coupon.id,
            code,
            state: missing(coupon, subtotal, country) > 0 ? "locked" : "unlocked",
            promoType: coupon.kind,
            isApplied: code === applied,
          },
        ],
  );
