/*
 * Decides whether the membership sheet may open, and opens it. The stored time of the last showing
 * enforces the pause across app starts, and isPresented keeps a second sheet away while one is up.
 */
import dayjs from "dayjs";
import { platform } from "../../../platform";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import type { FoodVipPopupData } from "./FoodVipPopupData";

/** Whether the sheet was shown too short a time ago. */
async function isCoolingDown(cooldownHours: number | undefined): Promise<boolean> {
  const last = await platform.storage.getItem(FoodVIPCartOverlayUtil.ASYNC_STORAGE_KEY);
  // Never shown, so there is nothing to wait for.
  if (!last) return false;
  // Cut down to hundredths of an hour: 24.009 gives 24.00, so a pause of 24 ends only at 24.01.
  const hours = Math.floor(dayjs().diff(last, "hour", true) * 100) / 100;
  // Without cooldownHours a stored time holds the sheet back for good.
  return !(cooldownHours !== undefined && hours > cooldownHours);
}

/** Shows the membership's sheet at the checkout: one at a time, and not again for a while. */
export const FoodVIPCartOverlayUtil = {
  ASYNC_STORAGE_KEY: "@ZarnAppStore:food-vip-overlay-last-displayed",
  isPresented: false,

  setLastShowed: (): Promise<void> =>
    platform.storage
      .setItem(FoodVIPCartOverlayUtil.ASYNC_STORAGE_KEY, dayjs().format())
      .catch(() => undefined),

  async present(
    navigator: ScreenNavigator,
    modalDetails: FoodVipPopupData | undefined,
    orderSubtotal: number | undefined,
    onVisibilityChange?: (isVisible: boolean) => void,
  ): Promise<void> {
    const util = FoodVIPCartOverlayUtil;
    if (util.isPresented || Object.keys(modalDetails ?? {}).length === 0) return;
    const mustWait = await isCoolingDown(modalDetails?.cooldownHours).catch(() => true);
    // Another may have come meanwhile.
    if (mustWait || util.isPresented) return;
    // No await may come between the check above and this line, or two calls could both pass.
    util.isPresented = true;
    void util.setLastShowed();
    onVisibilityChange?.(true);
    const onDismiss = () => {
      util.isPresented = false;
      onVisibilityChange?.(false);
    };
    // A sheet that fails to open must release the flag too.
    navigator
      .showOverlay({
        screen: "zarn.FoodVIPCartOverlayScreen",
        passProps: { modalDetails, orderSubtotal, onDismiss },
      })
      .catch(onDismiss);
  },
};
