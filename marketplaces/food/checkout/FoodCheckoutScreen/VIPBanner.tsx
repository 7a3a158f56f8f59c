import { I18n } from "../../../../src/i18n/I18n";
import { Image } from "../../../../src/kit/Image";
import { Touchable } from "../../../../src/kit/Touchable";
import { EventEmitter } from "../../../../src/links/EventEmitter";
import { TabBarItemIndex } from "../../../../src/marketplace/TabBarItemIndex";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { FoodAnalytics } from "../../FoodUtils";
import { type CheckoutPartProps, useCheckoutState } from "../useCheckoutState";

/** Opens what the membership's banners and notes lead to. */
export function goToVipUrl(tracked: { vipBannerUrl?: string; text?: string }, link: string): void {
  FoodAnalytics.trackVipNavigation({ source: "page_checkout", ...tracked });
  EventEmitter.handleDeepLink({
    payload: "inAppDeepLink",
    link,
    tab: TabBarItemIndex.HOME,
    trackingParams: { source: "/cart" },
  });
}

/** What the membership is advertised with. */
export function VIPBanner({ checkout }: CheckoutPartProps) {
  const { vipBannerUrl, vipUrl } = useCheckoutState(checkout);
  if (!vipBannerUrl) return null;
  return (
    <Touchable
      accessibilityLabel={I18n.t("food_membership")}
      disabled={!vipUrl}
      onPress={() => goToVipUrl({ vipBannerUrl }, vipUrl ?? "")}
    >
      <Image source={{ uri: vipBannerUrl }} resizeMode="contain" style={styles.banner} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  banner: { width: "$screenWidth", aspectRatio: 6 },
});
