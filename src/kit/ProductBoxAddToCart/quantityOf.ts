import type { CartItemData } from "../../cart/CartData";
import { amountOf } from "../../utils/amountOf";

/** How many the cart's line stands for; the server may say it as a text. */
export const quantityOf = (line: Pick<CartItemData, "quantity" | "quantityTotal"> | undefined): number =>
  amountOf(line?.quantityTotal ?? line?.quantity);
