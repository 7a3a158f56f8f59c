/*
 * Offers accident protection for one or two years with products of certain categories, priced as a
 * share of what the product costs.
 */
import type { AttachmentGroup } from "../../src/product/ProductDetailData";
import type { Call } from "../http";
import type { Words } from "../words";
import { priceAt } from "./prices";
import type { Product } from "./products";

interface Plan {
  code: string;
  name: Words;
  /** Of the product's price. */
  share: number;
}

/**
 * The code becomes part of both the sku and the offer code, as in plan-1y-z00001v.
 */
const plans: readonly Plan[] = [
  { code: "1y", name: { en: "1 year", ar: "سنة واحدة" }, share: 0.06 },
  { code: "2y", name: { en: "2 years", ar: "سنتان" }, share: 0.1 },
];

const insured = ["mobiles", "laptops", "tv", "cameras", "wearables"];

/** What protects a dear device after its warranty. */
export function plansOf(
  product: Product,
  { country, language }: Pick<Call, "country" | "language">,
): AttachmentGroup[] {
  // The product's own category counts, not its department. The share is taken of the dirham price
  // before any sale, then converted and rounded by priceAt: 1,000 gives 60 for one year and 100
  // for two, before the country's rate.
  if (!insured.includes(product.category.code)) return [];
  return [
    {
      code: "protection",
      name: { en: "Accident protection", ar: "حماية من الحوادث" }[language],
      url: "/protection",
      options: plans.map(({ code, name, share }) => ({
        sku: `plan-${code}`,
        offer_code: `plan-${code}-${product.sku.toLowerCase()}`,
        title: name[language],
        price: priceAt(product.price.AE.price * share, 0)[country].price,
      })),
    },
  ];
}
