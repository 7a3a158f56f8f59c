import { useAppSelector } from "../../../src/store/AppHooks";
import { countOf } from "./countOf";

/** How many of a product the cart has, over all the ways in which it was chosen. */
export const useTotalInCart = (sku = ""): number =>
  useAppSelector(({ instantCart }) => countOf(instantCart.cartData.itemsMap.get(sku)));
