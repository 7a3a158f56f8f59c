import { amountOf } from "../../../src/utils/amountOf";
import type { FoodSessionItemRequest } from "../FoodCheckoutSessionData";

type Line = Pick<FoodSessionItemRequest, "itemCode" | "qty">;

/** How many of a dish are in the basket, whatever their options. */
export const getItemQuantity = (lines: readonly Line[], itemCode: string): number =>
  lines.reduce((total, line) => (line.itemCode === itemCode ? total + amountOf(line.qty) : total), 0);
