import { FoodVIPCartOverlayUtil } from "../vip/FoodVIPCartOverlayUtil";
import type { FoodCheckout } from "./FoodCheckout";

/** Tells of the membership where the server has something to say. */
export function showVIPCartOverlay(checkout: FoodCheckout): void {
  const { generated, orderSubtotal } = checkout.state.data ?? {};
  void FoodVIPCartOverlayUtil.present(
    checkout.navigator,
    generated?.vipNudgePopup,
    orderSubtotal,
    (isOverlayVisible) => checkout.set({ isOverlayVisible }),
  );
}
