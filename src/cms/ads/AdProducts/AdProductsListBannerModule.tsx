/*
 * Draws a brand's products in a sideways strip, or hands the row to the banner layout when its
 * banner has a picture. The row's ad impression and the views of its first two products go out at
 * the first mount; later views come from the strip, which calls trackProduct for an item by its
 * index.
 */
import { useEffect } from "react";
import { View } from "react-native";
import { Analytics } from "../../../analytics/Analytics";
import { AnalyticsAds } from "../../../analytics/AnalyticsAds";
import type { ParentContext } from "../../../kit/ProductBox";
import { useLatest } from "../../../utils/useLatest";
import type { LinkContext } from "../../moduleTable";
import { isFirstTime } from "../../rowMemory";
import { AdProductHeader } from "./AdProductHeader";
import { AdProductItem } from "./AdProductItem";
import { AdProductsStrip } from "./AdProductsStrip";
import { AdsBannerBrand } from "./AdsBannerBrand";
import type { AdProductsRow } from "./records";
import { styles } from "./styles";

interface Props extends LinkContext {
  payload: AdProductsRow;
  isViewable: boolean;
  parentContext?: ParentContext;
}

/** Counts the advertised products as they come into view; the first two count from the start. */
function useProductViews(props: Props) {
  // trackProduct reads the props when it is called, not those of the render that made it, so the
  // strip may hold an older one.
  const latest = useLatest(props);
  const trackProduct = (isVisible: boolean, index: number) => {
    const { payload, isViewable, canonicalUrl, analytics } = latest.current;
    const product = payload.products?.[index];
    // Also ends the call for a row with one product, where index 1 holds nothing.
    if (!isVisible || !product) return;
    // isViewable is tested first: while the row is out of view the product is not marked, so its
    // promotion can still go out later. trackView below has no such mark and counts each sight.
    if (isViewable && isFirstTime(product, "promotionImpression")) {
      Analytics.trackGapt({ type: "impression", data: product, fromUrl: canonicalUrl, analytics });
    }
    AnalyticsAds.trackView([product]);
  };
  const { payload } = props;
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for a row
  useEffect(() => {
    if (!isFirstTime(payload, "adImpression")) return;
    AnalyticsAds.trackImp(payload.products);
    trackProduct(true, 0);
    trackProduct(true, 1);
  }, [payload]);
  return trackProduct;
}

/** A brand with its products side by side, or with a large banner of its own above them. */
export function AdProductsListBannerModule(props: Props) {
  const { payload, isViewable, parentContext, ...page } = props;
  const { header, label, banner } = payload;
  // Called before the branch, so that the hooks keep their order and a banner row reports its
  // impression and first two products too.
  const trackProduct = useProductViews(props);
  if (banner?.image) return <AdsBannerBrand {...page} bannerBrand={payload} />;
  return (
    <View style={styles.panel}>
      {header ? (
        <AdProductHeader
          navigator={page.navigator}
          header={header}
          label={label}
          phid={parentContext?.previousHitId ?? ""}
          viewEvent="header_brand_ads_view"
          clickEvent="header_brand_ads_click"
        />
      ) : null}
      <AdProductsStrip
        {...page}
        row={payload}
        Item={AdProductItem}
        share={0.8}
        isTrackable={isViewable}
        onItemTrackingChange={trackProduct}
      />
    </View>
  );
}
