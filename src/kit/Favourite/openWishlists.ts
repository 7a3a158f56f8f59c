/*
 * Records the edit event and then opens the overlay for choosing lists, passing it the product's
 * three codes and the parent context.
 */
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import type { WishlistItemRef } from "../../wishlist/WishlistService";
import type { ParentContext } from "../ProductBox/ParentContext";

/** The sheet in which the customer chooses the lists that hold a product. */
export function openWishlists(
  navigator: ScreenNavigator,
  { offerCode, skuConfig, sku }: WishlistItemRef,
  pageName: string | undefined,
  parentContext: ParentContext | undefined,
): void {
  AnalyticsZAT.track("wishlist_edit_snackbar", {
    sku_config: skuConfig,
    ofc: offerCode,
    page_name: pageName,
  });
  // What showOverlay returns is discarded, so callers don't wait for the overlay.
  void navigator.showOverlay({
    screen: "zarn.WishlistManageOverlayScreen",
    passProps: { offerCode, sku, skuConfig, parentContext },
  });
}
