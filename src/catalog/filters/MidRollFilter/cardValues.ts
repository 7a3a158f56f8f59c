import { FilterTypes } from "../../../store/statuses";
import type { CatalogSearchQuery } from "../../CatalogPageData";
import type { PriceTexts } from "../priceErrors";
import { choicesIn, rangeIn, withChoices, withFilter } from "../searchChanges";

const { PRICE, PRODUCT_RATING } = FilterTypes;

/** What a card has chosen: codes, the ends of a price or the least rating. */
export type CardValues = readonly string[] | PriceTexts | { min?: number };

const textOf = (bound: unknown) => (bound === undefined || bound === null ? undefined : String(bound));

export function valuesIn(search: CatalogSearchQuery, type: string): CardValues {
  if (type === PRICE) {
    const { min, max } = rangeIn(search, PRICE) ?? {};
    return { min: textOf(min), max: textOf(max) };
  }
  if (type === PRODUCT_RATING) {
    const min = rangeIn(search, PRODUCT_RATING)?.min;
    return { min: min ? Number(min) : undefined };
  }
  return choicesIn(search, type);
}

export const withValues = (
  search: CatalogSearchQuery,
  type: string,
  values: CardValues,
): CatalogSearchQuery =>
  Array.isArray(values) ? withChoices(search, type, values) : withFilter(search, type, values);

/** Two rows for more than eight options. Read down the columns they keep their order. */
export function optionRows<Option>(options: readonly Option[]): Option[][] {
  if (options.length <= 8) return [[...options]];
  return [0, 1].map((row) => options.filter((_, index) => index % 2 === row));
}
