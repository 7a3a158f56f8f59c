import type { CartFreebieData, CartItemData } from "../../src/cart/CartData";
import { products } from "../catalog/products";
import type { Call } from "../http";
import { productKeys } from "../pictures/products";
import { giftRecord } from "./lines";
import { amountOf, inShop, priceWords } from "./money";

/** Dirhams that have to be in the cart for the shop's present. */
const from = 250;
const present = products.find(({ name }) => name.en.startsWith("Hardcover Notebook"));

/** What the shop adds to a cart of so many fils, or would add to a larger one. */
export function giftFor(subtotal: number, call: Call): { offers: CartFreebieData[]; items: CartItemData[] } {
  if (!present || subtotal === 0) return { offers: [], items: [] };
  const { country, language } = call;
  const needed = inShop(from, country);
  const isUnlocked = subtotal >= needed;
  const { en, ar } = priceWords(needed, country);
  return {
    offers: [
      {
        title: present.name[language],
        description: { en: `Free with carts from ${en}`, ar: `مجانًا مع العربات من ${ar}` }[language],
        isUnlocked,
        cta: { en: "Keep shopping", ar: "تابع التسوق" }[language],
        linkUrl: "/bestsellers",
        completionPct: Math.min(100, Math.floor((subtotal * 100) / needed)),
        imageKey: productKeys(present.sku)[0],
        remainingValueToUnlock: amountOf(Math.max(0, needed - subtotal)),
      },
    ],
    items: isUnlocked ? [giftRecord(present, 1, call)] : [],
  };
}
