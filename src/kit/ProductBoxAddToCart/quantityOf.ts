import type { CartItemData } from "../../cart/CartData";

/** How many the cart's line stands for. */
export const quantityOf = (line: Pick<CartItemData, "quantity" | "quantityTotal"> | undefined): number =>
  line?.quantityTotal ?? line?.quantity ?? 0;
