/*
 * Stacks the panel that tells a customer how their food order stands: the status block first, then
 * the cards that the tracking data calls for. Everything is derived from the props on each render,
 * apart from one icon taken from the customer's loyalty banners in the store; no state is kept
 * here. Pickup orders show the restaurant, other orders show a named rider unless the delivery is
 * external, which can bring a card of its own. A press on the membership nudge opens an overlay
 * and registers the interest with the checkout service.
 */
import { View } from "react-native";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { getDefaultApiError } from "../../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../../src/api/showGenericError";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { FoodCheckoutService } from "../../FoodCheckoutService";
import { FoodOrderStatus } from "../../FoodConstants";
import type { FoodVipNudgeData } from "../FoodOrderTrackingData";
import { Banner } from "./Banner";
import type { FoodOrderTrackingStatusProps } from "./FoodOrderTrackingStatusProps";
import { InstantCarousel } from "./InstantCarousel";
import { RestaurantInfo } from "./RestaurantInfo";
import { RiderInfo } from "./RiderInfo";
import { StatusBlock } from "./StatusBlock";
import { ThirdPartyDelivery } from "./ThirdPartyDelivery";
import { VipNudge } from "./VipNudge";

/**
 * The overlay is opened first and not awaited, so the customer doesn't wait for the server to see
 * it. If registering then fails, an error is shown and nothing here closes the overlay again; the
 * click has been tracked by then either way.
 */
async function showVipOverlay(
  modalDetails: FoodVipNudgeData,
  orderNr: string,
  headerImageUrl: string | undefined,
  navigator: ScreenNavigator,
): Promise<void> {
  AnalyticsZAT.track("tracking_vip_nudge_clicked");
  void navigator.showOverlay({
    screen: "zarn.FoodVIPCartOverlayScreen",
    passProps: { modalDetails, headerImageUrl, isOrderTracking: true, gradientBg: true },
  });
  try {
    await FoodCheckoutService.registerVipInterest(orderNr);
  } catch (failure) {
    showGenericError(getDefaultApiError(failure));
  }
}

/** How far the order is, who brings it, and what else may please who waits. */
export function FoodOrderTrackingStatus(props: FoodOrderTrackingStatusProps) {
  const { data, orderNr, navigator } = props;
  const { status, deliveryType, rider, restaurant, isExternal = false, vipNudgeInfo } = data;
  const { externalOrderMessageTitle, externalOrderMessageSubtitle, banner, quickosItemCarousel } = data;
  const landingPageIcon = useAppSelector(({ customer }) => customer.loyalty?.banners?.misc?.landingPageIcon);
  // An order that is placed or canceled gets no nudge even when the data carries a message; every
  // other status lets it through.
  const mayNudge = status !== FoodOrderStatus.canceled && status !== FoodOrderStatus.placed;
  // A banner without a picture counts as none. The divider hangs on the same flag, so the carousel
  // gets no line above it when no banner stands there.
  const hasBanner = Boolean(banner?.imageUrl);
  return (
    <View style={styles.panel}>
      <StatusBlock {...props} />
      {deliveryType === "self_pickup" ? <RestaurantInfo restaurant={restaurant} /> : null}
      {deliveryType !== "self_pickup" && !isExternal && rider?.name ? <RiderInfo rider={rider} /> : null}
      {mayNudge && vipNudgeInfo?.nudgeMessage ? (
        <VipNudge
          text={vipNudgeInfo.nudgeMessage}
          btnText={vipNudgeInfo.nudgeButtonText}
          onPress={() => void showVipOverlay(vipNudgeInfo, orderNr, landingPageIcon, navigator)}
        />
      ) : null}
      {isExternal && externalOrderMessageTitle ? (
        <ThirdPartyDelivery
          title={externalOrderMessageTitle}
          subtitle={externalOrderMessageSubtitle}
          phone={restaurant.phone}
        />
      ) : null}
      {banner && hasBanner ? <Banner orderNr={orderNr} banner={banner} navigator={navigator} /> : null}
      {hasBanner && quickosItemCarousel ? <View testID="divider" style={styles.divider} /> : null}
      {quickosItemCarousel ? <InstantCarousel navigator={navigator} item={quickosItemCarousel} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 16, paddingBottom: 20 },
  divider: { height: 1, marginHorizontal: "$edgeSpacing", backgroundColor: "$foodBrightGray" },
});
