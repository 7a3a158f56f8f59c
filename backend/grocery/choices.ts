/*
 * Defines what groceries can be filtered by and which partner sells them. Each option pairs a code
 * and its words with a test of the goods in a country. Some tests look at the price or the batch,
 * the others compare a number drawn from the product's `sku` with a share, so nothing has to be
 * stored. `traitsOf` runs the same tests to label a single product.
 */
import { chance } from "../catalog/chance";
import type { Country, Words } from "../words";
import { type Goods, pricesOf } from "./goods";

interface Option {
  code: string;
  name: Words;
  test: (goods: Goods, country: Country) => boolean;
}

/**
 * Asks without telling whether the customer is a member, so the filter gives the same goods to
 * everybody.
 */
const isOnOffer: Option["test"] = (goods, country) => {
  const { price, now } = pricesOf(goods, country);
  return now < price;
};

/** Some of them, and always the same. */
const some =
  (trait: string, share: number): Option["test"] =>
  ({ product }) =>
    chance(`${product.sku}:${trait}`) < share;

/** What groceries can be narrowed by beside their shelf, their brand and their price. */
export const choices: readonly { code: string; name: Words; options: readonly Option[] }[] = [
  {
    code: "offer",
    name: { en: "Offers", ar: "العروض" },
    options: [
      { code: "deal", name: { en: "On offer", ar: "عليه عرض" }, test: isOnOffer },
      { code: "today", name: { en: "Expires soon", ar: "ينتهي قريبًا" }, test: ({ isSoon }) => isSoon },
    ],
  },
  {
    code: "diet",
    name: { en: "Good to know", ar: "يهمك أن تعرف" },
    options: [
      { code: "organic", name: { en: "Organic", ar: "عضوي" }, test: some("organic", 0.25) },
      { code: "light", name: { en: "No added sugar", ar: "بدون سكر مضاف" }, test: some("light", 0.3) },
    ],
  },
  {
    code: "origin",
    name: { en: "Origin", ar: "المنشأ" },
    options: [
      { code: "local", name: { en: "From the region", ar: "من المنطقة" }, test: some("local", 0.4) },
      {
        code: "abroad",
        name: { en: "From abroad", ar: "من الخارج" },
        // The exact opposite of "local", so trait and share must match it. With 0.3 here, a
        // product drawn at 0.35 would be in both.
        test: (goods, country) => !some("local", 0.4)(goods, country),
      },
    ],
  },
];

/** Whose stall it comes from. */
export const partners: readonly Option[] = [
  { code: "market", name: { en: "Zarn Market", ar: "سوق زارن" }, test: some("partner", 0.7) },
  {
    code: "greengrocer",
    name: { en: "Green Basket", ar: "السلة الخضراء" },
    // Again the opposite of the entry above: drawn at 0.8 it belongs here, at 0.2 to the market.
    test: (goods, country) => !some("partner", 0.7)(goods, country),
  },
];

/**
 * "abroad" makes no label, so it can be filtered by but isn't shown on the product.
 */
export const traitsOf = (goods: Goods, country: Country): Words[] =>
  choices.flatMap(({ options }) =>
    options.flatMap(({ code, name, test }) => (code !== "abroad" && test(goods, country) ? [name] : [])),
  );
