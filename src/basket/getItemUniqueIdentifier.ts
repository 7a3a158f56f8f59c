import type { GroceryCartItem } from "../../marketplaces/daily/GroceryCartData";

/** "P1-2", and of a free line "P1-FREE-2": what a line of the grocery cart is known by, in lists and to steppers. */
export const getItemUniqueIdentifier = (
  pskuCode: string,
  expiryLevel?: GroceryCartItem["expiryLevel"],
  freebieText?: string | null,
): string => [pskuCode, ...(freebieText ? [freebieText] : []), expiryLevel ?? ""].join("-");
