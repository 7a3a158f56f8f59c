import type { InstantCartLine } from "./InstantCartData";

/** How many there are on some lines of the cart. What comes free is the shop's own affair. */
export const countOf = (lines: readonly InstantCartLine[] = []): number =>
  lines.reduce((sum, { qty, isFreebie }) => sum + (isFreebie ? 0 : qty || 0), 0);
