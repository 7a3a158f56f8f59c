import { getItemUniqueIdentifier } from "../../../src/basket/getItemUniqueIdentifier";
import type { AppState } from "../../../src/store/AppState";
import { present } from "../../../src/utils/present";
import type { GroceryOffer, GroceryProductDetailData, GroceryVariant } from "./GroceryProductDetailData";

export const lineOf = ({ psku_code, expiry_level }: GroceryOffer) =>
  getItemUniqueIdentifier(psku_code, expiry_level);

/** How many of it the cart holds. */
export const heldOf =
  (offer: GroceryOffer) =>
  ({ groceryCart }: AppState): number =>
    groceryCart.cartData.itemsMap[lineOf(offer)]?.qty ?? 0;

/** The size for which the sheet was opened. Of two batches of one size, it is that of the same freshness. */
export function firstVariantOf(product: GroceryProductDetailData): GroceryVariant | undefined {
  const variants = present(product.variants);
  return (
    variants.find((variant) => lineOf(variant) === lineOf(product)) ??
    variants.find(({ psku_code }) => psku_code === product.psku_code)
  );
}

export const sizeOf = ({ variant_value, cost_per_unit }: GroceryVariant): string =>
  [variant_value, cost_per_unit && `(${cost_per_unit})`].filter(Boolean).join(" ");
