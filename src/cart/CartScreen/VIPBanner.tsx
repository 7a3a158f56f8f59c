/*
 * Shows the loyalty programme's cart banner as a looping animation that opens a deep link. It
 * reads the customer's loyalty data from the store and disappears without an image address. The
 * impression is counted in useCartScreen under the same condition, the click here.
 */
import { platform } from "../../../platform";
import { I18n } from "../../i18n/I18n";
import { Touchable } from "../../kit/Touchable";
import { EventEmitter } from "../../links/EventEmitter";
import { TabBarItemIndex } from "../../marketplace/TabBarItemIndex";
import { useAppSelector } from "../../store/AppHooks";
import { ThemeManager } from "../../theme/ThemeManager";
import { styles } from "./styles";
import { trackVipBanner } from "./tracking";

/** What the membership has to say here. */
export function VIPBanner() {
  const loyalty = useAppSelector(({ customer }) => customer.loyalty);
  const {
    topBannerImageUrl: uri,
    topBannerImageRatio = 0,
    topBannerLink = "",
  } = loyalty?.banners?.cart ?? {};
  if (!uri) return null;
  const { screenWidth, edgeSpacing } = ThemeManager.metrics;
  // The ratio is the height in percent of the width. A screen of 400 with edges of 16 leaves 368,
  // and a ratio of 25 then gives a height of 92.
  const width = screenWidth() - 2 * edgeSpacing();
  const open = () => {
    trackVipBanner("promotion_click", loyalty);
    EventEmitter.handleDeepLink({
      link: topBannerLink,
      payload: "inAppDeepLink",
      tab: TabBarItemIndex.CART,
      trackingParams: { source: "/cart" },
    });
  };
  return (
    <Touchable accessibilityLabel={I18n.t("cart_vip_banner")} onPress={open} style={styles.vipBanner}>
      <platform.views.VectorAnimation
        source={{ uri }}
        autoPlay
        loop
        style={{ width, height: Math.round((width * topBannerImageRatio) / 100) }}
      />
    </Touchable>
  );
}
