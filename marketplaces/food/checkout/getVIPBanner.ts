/*
 * Asks the service for the cart's membership banner, saying whether the order is picked up, and
 * puts its image and link into the checkout's state.
 */
import { getDefaultApiError } from "../../../src/api/getDefaultApiError";
import { showGenericError } from "../../../src/api/showGenericError";
import { FoodVIPService } from "../FoodServices";
import type { FoodCheckout } from "./FoodCheckout";

/** What the membership is advertised with at the checkout. */
export async function getVIPBanner(checkout: FoodCheckout): Promise<void> {
  const { deliveryType } = checkout.visit.restaurantData.restaurant;
  try {
    const { data } = await FoodVIPService.getVIPTouchpoints("cart", deliveryType === "self_pickup");
    checkout.set({ vipBannerUrl: data?.cart?.bannerImageUrl, vipUrl: data?.cart?.linkUrl });
  } catch (error) {
    // The customer may have left while the banner was on its way.
    if (checkout.mounted) showGenericError(getDefaultApiError(error));
  }
}
