/*
 * Opens the product details in an overlay through the marketplace's navigation. The product and
 * isLoading are those of the moment of opening; from then on HTProductDetails keeps them up to
 * date itself, from the answers of the operations and the cart's event.
 */
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import type { HTProductData } from "../catalog/HTProductData";
import { htNavigation } from "../navigation/htNavigation";
import { HTProductDetails, type QuantityChange } from "./HTProductDetails";

/** Shows a product large, over the screen that lists it. */
export function showPDP(
  navigator: ScreenNavigator,
  isLoading: boolean,
  product: HTProductData,
  incrementItemQty?: QuantityChange,
  decrementItemQty?: QuantityChange,
  hideActions?: boolean,
  currencyCode?: string,
): void {
  const props = { isLoading, product, incrementItemQty, decrementItemQty, hideActions, currencyCode };
  htNavigation(navigator).showOverlay(<HTProductDetails {...props} />);
}
