import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { CartData } from "../CartData";

export interface CartFreebieProps {
  cartFreebie?: CartData["cartFreebie"];
  navigator: ScreenNavigator;
}

/** Gifts of which the customer chooses one. */
export function CartFreebie(_props: CartFreebieProps): null {
  return null;
}
