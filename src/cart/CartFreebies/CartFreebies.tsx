import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { CartFreebieData } from "../CartData";

export interface CartFreebiesProps {
  offers?: readonly CartFreebieData[];
  navigator: ScreenNavigator;
}

/** What the customer gets for nothing, or could. */
export function CartFreebies(_props: CartFreebiesProps): null {
  return null;
}
