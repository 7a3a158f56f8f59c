/*
 * Handles a press on a product tile from tracking to navigation. Click tracking comes first, then
 * a caller's own onPress may take over and end it. Otherwise the product page is pushed, or, where
 * the marketplace has quicker ways and the helper says so, a flyout is shown that receives the
 * push as a callback.
 */
import { AnalyticsAds } from "../../analytics/AnalyticsAds";
import { Marketplace } from "../../marketplace/Marketplace";
import { appStore } from "../../store/appStore";
import { offerQuery } from "../../utils/offerQuery";
import { ProductFlag } from "../ProductFlag";
import type { CatalogHit } from "./CatalogHit";
import { hitPath } from "./hitPath";
import { ProductBoxHelper } from "./ProductBoxHelper";
import type { ProductTileProps } from "./ProductBoxProps";

/** Whether it can go into the cart without being opened. */
export const canQuickAdd = ({ is_buyable, flags }: CatalogHit): boolean =>
  is_buyable !== false && ProductFlag.isQuickATC(flags);

/** A press on a tile: the product's page, unless the customer is first offered a faster delivery. */
export async function openHit(props: ProductTileProps): Promise<void> {
  const { item, navigator, parentContext, analytics, trackClick, onPress } = props;
  trackClick?.();
  if (item.is_ad) AnalyticsAds.trackProductBoxItemClick(item);
  // Checked after the tracking, so a press handled by the caller is still counted.
  if (onPress) {
    onPress();
    return;
  }
  // Held in a closure because the flyout may need it later. A hit with url "red-shoe" and
  // sku_config "N1" gives "/red-shoe/N1/p/" followed by its offer query.
  const open = () =>
    void navigator.push({
      screen: "zarn.DynamicLoaderScreen",
      passProps: {
        unstructured: `${hitPath(item)}/${offerQuery(item.offer_code)}`,
        offerCode: item.offer_code,
        recommendationToken: item.recommendationToken,
        parentContext,
        analytics,
      },
    });
  const abTests = props.abTests ?? appStore.getState()?.settings.abTests;
  // The marketplace is asked first, so without quicker ways nothing is awaited and the page is
  // pushed within the press itself.
  if (Marketplace.has("quickerWays") && (await ProductBoxHelper.shouldShowFlyoutBasedOn(abTests, item))) {
    const canAdd = canQuickAdd(item);
    ProductBoxHelper.showFlyoutForQuickATC(navigator, item, canAdd, open, parentContext, analytics);
    return;
  }
  open();
}
