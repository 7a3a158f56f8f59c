import { present } from "../../src/utils/present";
import { toNumber } from "../../src/utils/toNumber";

/** How many dishes the lines of a basket or an order come to. */
export const countUnits = (lines: readonly ({ qty?: number } | null)[] | null | undefined): number =>
  present(lines).reduce((sum, { qty }) => sum + toNumber(qty ?? 0), 0);
