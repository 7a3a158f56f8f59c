/*
 * Decides which presents the shop adds to a cart, and what to tell the customer while the cart is
 * too small for them. Outside Saudi Arabia each present has its own threshold and is added as soon
 * as the subtotal reaches it; in Saudi Arabia one threshold unlocks a single gift out of several.
 * Both ways compare hundredths with hundredths, as inCart converts the dirhams, and both hand over
 * the gifts as cart records with a price of zero.
 */
import type { CartFreebieData, CartItemData, FreebieChoice } from "../../src/cart/CartData";
import { type Product, products } from "../catalog/products";
import type { Call } from "../http";
import { speakTo } from "../pages/pieces";
import { productKeys } from "../pictures/products";
import type { Country } from "../words";
import { giftRecord } from "./lines";
import { inCart, priceWords } from "./money";

export interface Gifts {
  /** The shop's presents, or what is missing for them. */
  offers?: readonly CartFreebieData[];
  /** In Saudi Arabia the customer takes one of several. */
  choice?: FreebieChoice;
  /** What goes with the order. */
  items: CartItemData[];
}

/**
 * A list of one product or none, so a name that the catalog lacks drops out of the lists below
 * instead of leaving a gap.
 */
const named = (name: string): Product[] =>
  products.filter((product) => product.name.en.includes(name)).slice(0, 1);

/** The shop's presents, with the dirhams that have to be in the cart for them. */
const presents = [
  ...named("Hardcover Notebook").map((product) => ({ product, from: 250 })),
  ...named("Scented Candle").map((product) => ({ product, from: 600 })),
];
const choiceFrom = 300;
const choices = ["Hardcover Notebook", "Jigsaw Puzzle", "Olive Oil Soap"].flatMap(named);

/**
 * The cart's operations ask this before they store a choice. Outside Saudi Arabia there is nothing
 * to choose, so the answer is no for any offer.
 */
export const isOnOffer = (offerCode: string, country: Country): boolean =>
  country === "SA" && choices.some(({ offer }) => offer === offerCode);

/** What the shop adds to a cart of so many fils, or would add to a larger one. */
export function giftFor(subtotal: number, chosen: string, call: Call): Gifts {
  // An empty cart gets neither gifts nor a hint about them.
  if (subtotal === 0) return { items: [] };
  if (call.country === "SA") return choiceFor(subtotal, chosen, call);
  const gifts = presents.map(({ product, from }) => presentFor(product, from, subtotal, call));
  return {
    offers: gifts.map(({ offer }) => offer),
    items: gifts.flatMap(({ items }) => items),
  };
}

function presentFor(product: Product, from: number, subtotal: number, call: Call) {
  const { country, language } = call;
  const say = speakTo(call);
  const needed = inCart(from, call);
  const isUnlocked = subtotal >= needed;
  const { en, ar } = priceWords(needed, country);
  // The percentage is rounded down so that 100 means unlocked: 24999 of 25000 fils gives 99, with
  // 0.01 left to add.
  return {
    offer: {
      title: product.name[language],
      description: say(`Free with carts from ${en}`, `مجانًا مع العربات من ${ar}`),
      isUnlocked,
      cta: say("Keep shopping", "تابع التسوق"),
      linkUrl: "/bestsellers",
      completionPct: Math.min(100, Math.floor((subtotal * 100) / needed)),
      imageKey: productKeys(product.sku)[0],
      remainingValueToUnlock: priceWords(Math.max(0, needed - subtotal), country)[language],
    },
    items: isUnlocked ? [giftRecord(product, 1, call)] : [],
  };
}

function choiceFor(subtotal: number, chosen: string, call: Call): Gifts {
  const say = speakTo(call);
  const needed = inCart(choiceFrom, call);
  const isUnlocked = subtotal >= needed;
  // Without a valid choice the first gift counts as selected, so an unlocked cart gets one even if
  // the customer never picked.
  const selected = choices.find(({ offer }) => offer === chosen) ?? choices[0];
  // Negative once the threshold is passed, but the words are used only while the gift is locked.
  const { en, ar } = priceWords(needed - subtotal, call.country);
  return {
    choice: {
      title: say("Choose your gift", "اختر هديتك"),
      items: choices.map((product) => giftRecord(product, 1, call)),
      selectedOfferCode: isUnlocked ? selected?.offer : undefined,
      lockedMessage: isUnlocked ? "" : say(`Add ${en} for a free gift`, `أضف ${ar} لتحصل على هدية`),
      stockMessage: say("While stocks last", "حتى نفاد الكمية"),
      linkUrl: "/gifts",
    },
    items: isUnlocked && selected ? [giftRecord(selected, 1, call)] : [],
  };
}
