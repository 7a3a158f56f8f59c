import type { CatalogHit } from "../../src/kit/ProductBox";

/** A product of the instant catalog, as its lists and modules hold it. */
export interface InstantHit extends CatalogHit {
  title?: string;
  index?: number;
  max_qty?: number;
  /** Sold with a choice, which the customer makes first. */
  isCustomizable?: boolean;
  discountPercent?: number;
}
