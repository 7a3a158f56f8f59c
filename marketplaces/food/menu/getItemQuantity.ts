import type { FoodSessionItemRequest } from "../FoodCheckoutSessionData";

type Line = Pick<FoodSessionItemRequest, "itemCode" | "qty">;

/** How many of a dish are in the basket, whatever their options. */
export const getItemQuantity = (lines: readonly Line[], itemCode: string): number =>
  lines.reduce((total, line) => (line.itemCode === itemCode ? total + Number(line.qty) : total), 0);
