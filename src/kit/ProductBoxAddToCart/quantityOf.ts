import type { CartItemData } from "../../cart/CartData";

/** How many the cart's line stands for; the server may say it as a text. */
export const quantityOf = (line: Pick<CartItemData, "quantity" | "quantityTotal"> | undefined): number =>
  Number(line?.quantityTotal ?? line?.quantity ?? 0);
