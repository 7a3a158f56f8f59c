import type { FoodSessionItem } from "../FoodCheckoutSessionData";

/** How many of a dish are in the basket, whatever their options. */
export const getItemQuantity = (lines: readonly FoodSessionItem[], itemCode: string): number =>
  lines.reduce((total, line) => (line.itemCode === itemCode ? total + line.qty : total), 0);
