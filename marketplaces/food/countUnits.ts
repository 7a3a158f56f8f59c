import { amountOf } from "../../src/utils/amountOf";
import { present } from "../../src/utils/present";

/** How many dishes the lines of a basket or an order come to. */
export const countUnits = (lines: readonly ({ qty?: number } | null)[] | null | undefined): number =>
  present(lines).reduce((sum, { qty }) => sum + amountOf(qty), 0);
