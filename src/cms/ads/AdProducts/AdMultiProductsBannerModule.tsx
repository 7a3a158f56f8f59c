/*
 * Draws a brand's header above its products and reports how they are seen. The row's ad impression
 * goes out once, while views of its products go out at each sight. The effects read the payload's
 * own products, which may be undefined; the empty default serves the drawing.
 */
import { useEffect } from "react";
import { View } from "react-native";
import { AnalyticsAds } from "../../../analytics/AnalyticsAds";
import type { ParentContext } from "../../../kit/ProductBox";
import type { LinkContext } from "../../moduleTable";
import { isFirstTime } from "../../rowMemory";
import { usePromotionImpression } from "../../usePromotionImpression";
import { AdProductHeader } from "./AdProductHeader";
import { AdProductItem } from "./AdProductItem";
import type { AdProductsRow } from "./records";
import { styles } from "./styles";

interface Props extends LinkContext {
  payload: AdProductsRow;
  isViewable: boolean;
  isTrackable: boolean;
  parentContext?: ParentContext;
}

/** A brand with a few of its products, one below the other. */
export function AdMultiProductsBannerModule({ payload, isViewable, isTrackable, ...props }: Props) {
  const { parentContext, ...context } = props;
  const { header, label, products = [] } = payload;

  useEffect(() => {
    // The memory goes by the row object, so mounting the same row again adds no second impression.
    if (isFirstTime(payload, "adImpression")) AnalyticsAds.trackImp(payload.products);
  }, [payload]);
  useEffect(() => {
    // Runs again at each change of isTrackable: true, false, true gives two views, as the change
    // to false reports nothing.
    if (isTrackable) AnalyticsAds.trackView(payload.products);
  }, [payload, isTrackable]);
  usePromotionImpression(payload, isViewable, context);

  return (
    <View style={styles.panel}>
      {header ? (
        <AdProductHeader
          navigator={context.navigator}
          header={header}
          label={label}
          phid={parentContext?.previousHitId ?? ""}
          viewEvent="header_brand_ads_pdp_view"
          clickEvent="header_brand_ads_pdp_click"
        />
      ) : null}
      {products.map((product, index) => (
        <AdProductItem key={index} {...context} product={product} />
      ))}
    </View>
  );
}
