/*
 * Keeps the product last added to the cart in state and turns it into a confirmation sheet, which
 * the calling screen has to render itself.
 */
import { useState } from "react";
import { QuickCart } from "../cart/QuickCart";
import type { CatalogHit } from "../kit/ProductBox";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";

/** The sheet that confirms what went from a list into the cart. */
export function useQuickCart(navigator: ScreenNavigator) {
  // Undefined means that no sheet is open.
  const [added, setAdded] = useState<Pick<CatalogHit, "offer_code" | "sku_config" | "name">>();
  const sheet = added ? (
    <QuickCart
      title={added.name}
      skuConfig={added.sku_config}
      offerCode={added.offer_code}
      quantity={1}
      navigator={navigator}
      trackingParams={{ eventLocation: "wishlist" }}
      onClose={() => setAdded(undefined)}
    />
  ) : null;
  // Calling `showQuickCart` again while the sheet is open replaces its product.
  return { sheet, showQuickCart: setAdded };
}
