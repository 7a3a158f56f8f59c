/*
 * Floats a favourite button and a share button over the product's pictures, with a tooltip that
 * points to sharing. The offer supplies what Favourite needs, while sharing builds its link from
 * canonicalUrl through shareLink, reports the press to analytics and then hands the link to the
 * device.
 */
import { memo } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { Recommendation } from "../../analytics/Recommendation";
import { shareAddress } from "../../device/shareAddress";
import { I18n } from "../../i18n/I18n";
import { Favourite } from "../../kit/Favourite";
import { HtmlView } from "../../kit/HtmlView";
import { Image } from "../../kit/Image";
import type { ParentContext } from "../../kit/ProductBox/ParentContext";
import { Tooltip, TooltipArrow } from "../../kit/Tooltip";
import { Touchable } from "../../kit/Touchable";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { ThemeManager } from "../../theme/ThemeManager";
import { useSame } from "../../utils/useSame";
import type { OfferData } from "../ProductDetailData";
import { shareLink } from "./shareLink";
import { styles, tooltipText } from "./styles";

interface Props {
  offer?: OfferData;
  navigator: ScreenNavigator;
  parentContext?: ParentContext;
  /**
   * Has two effects: it goes to Favourite, and it moves the whole column down to make room for the
   * store page's search.
   */
  storeCode?: string;
  hideFavorite?: boolean;
  productTitle?: string;
  canonicalUrl?: string;
}

const { PAGE_DETAIL } = Recommendation.EVENTS;

/** Keeps the product, or passes it on. It floats over the pictures. */
export const FavouriteAndShare = memo(function FavouriteAndShare(props: Props) {
  const { offer, navigator, storeCode, hideFavorite, productTitle, canonicalUrl = "" } = props;
  // The page's own pageName and plx come after the spread, so they win over those of the parent.
  // The hook has to run before the return below, which would otherwise change the order of hooks
  // once an offer arrives.
  const parentContext = useSame({ ...props.parentContext, pageName: PAGE_DETAIL, plx: PAGE_DETAIL });
  // Without an offer the share button is left out too, since its tracking reads the offer.
  if (!offer) return null;

  const shareProduct = () => {
    const url = shareLink(canonicalUrl);
    // Sent before the device is asked to share, so it counts presses and not completed shares. The
    // field sku carries the offer's sku_config.
    AnalyticsZAT.track("share_click", { pn: "page_detail", url, sku: offer.sku_config });
    shareAddress(url, productTitle);
  };

  // hideFavorite removes the favourite button alone; sharing stays. The column sits at the end
  // edge, which is the left one in right-to-left languages, so the tooltip's arrow has to change
  // sides with it.
  return (
    <View style={[styles.place, storeCode ? styles.belowSearch : null]}>
      {hideFavorite ? null : (
        <Favourite
          offerCode={offer.offer_code}
          price={offer.price}
          salePrice={offer.sale_price}
          skuConfig={offer.sku_config ?? ""}
          sku={offer.sku ?? ""}
          flags={offer.flags}
          navigator={navigator}
          storeCode={storeCode}
          parentContext={parentContext}
          style={styles.button}
        />
      )}
      <Touchable accessibilityLabel={I18n.t("share")} onPress={shareProduct} style={styles.button}>
        <Image source={ThemeManager.icons.shareDetails()} style={styles.icon} />
      </Touchable>
      <Tooltip
        name="PdpShareButton1"
        onShow={() => AnalyticsZAT.track("share_tooltip_impression", { pn: PAGE_DETAIL })}
        style={styles.tooltip}
      >
        <TooltipArrow position={I18n.isRTL() ? "topLeft" : "topRight"} />
        <HtmlView value={I18n.t("pdp_tool_tip_text")} stylesheet={tooltipText()} />
      </Tooltip>
    </View>
  );
});
