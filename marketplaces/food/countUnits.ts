import { present } from "../../src/utils/present";

/** How many dishes a basket's lines come to. */
export const countUnits = (lines: readonly ({ qty: number } | null)[] | null | undefined): number =>
  present(lines).reduce((sum, { qty }) => sum + qty, 0);
