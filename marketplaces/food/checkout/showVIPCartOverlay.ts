import { FoodVIPCartOverlayUtil } from "../vip/FoodVIPCartOverlayUtil";
import type { FoodCheckout } from "./FoodCheckout";

/** Tells of the membership where the server has something to say, unless the customer has left meanwhile. */
export function showVIPCartOverlay(checkout: FoodCheckout): void {
  const { generated, orderSubtotal } = checkout.state.data ?? {};
  if (!checkout.mounted) return;
  void FoodVIPCartOverlayUtil.present(
    checkout.navigator,
    generated?.vipNudgePopup,
    orderSubtotal,
    (isOverlayVisible) => checkout.set({ isOverlayVisible }),
  );
}
