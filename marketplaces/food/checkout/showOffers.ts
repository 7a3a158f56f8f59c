import { AnalyticsZAT } from "../../../src/analytics/AnalyticsZAT";
import { present } from "../../../src/utils/present";
import type { FoodCheckout } from "./FoodCheckout";
import { setCouponCodeRequest } from "./sessionChanges";

/** Lets the customer choose one of the restaurant's offers. */
export function showOffers(checkout: FoodCheckout): void {
  const { data, restaurantData } = checkout.state;
  void checkout.opener.showOverlay({
    screen: "zarn.FoodAvailableOffersScreen",
    passProps: {
      discounts: present(restaurantData.restaurant.discounts),
      nudgeMessages: data?.generated?.discountsNudgeMessages ?? {},
      // A code that was refused is not applied.
      couponInfoCode: data?.couponInfo?.errorMessage ? undefined : data?.couponInfo?.code,
      onApply: (code) => setCouponCodeRequest(checkout, code),
    },
  });
  AnalyticsZAT.track("view_offer_checkout_click");
}
