import type { InstantSuggestionsData } from "../../marketplaces/instant/search/useInstantSuggestions";
import type { Product } from "../catalog/products";
import type { Call } from "../http";
import { instantHitOf } from "./hits";

const MOST = 10;

/** What the quick shop's search offers beside texts: products to add at once, those in stock first. */
export const suggestedProducts = (found: readonly Product[], call: Call) =>
  ({
    products: [...found]
      .sort((one, other) => Number(other.stock > 0) - Number(one.stock > 0))
      .slice(0, MOST)
      .map((product, index) => instantHitOf(product, call, index)),
    analytics: { ed: { source: "suggestions" }, td: `suggest:${found.length}` },
    whCode: `DS-${call.country}-07`,
  }) satisfies InstantSuggestionsData;
