/*
 * Decides whether the membership offer may appear over the cart now, and shows it if so. A flag in
 * memory keeps two offers from overlapping, while a time in the device's storage spaces them out
 * across launches. The flag is taken before anything is awaited and given back on dismissal, on a
 * showing that comes too early, or on an error.
 */
import dayjs from "dayjs";
import { platform } from "../../../platform";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { InstantOrderRatingCalloutController } from "../orders/InstantOrderRatingCalloutController";
import type { InstantInterception } from "./InstantCartData";

const HOUR = 60 * 60 * 1000;

/** Offers the membership over the cart, at most once in so many hours. */
export class InstantVIPCartOverlayUtil {
  static isPresented = false;
  static readonly ASYNC_STORAGE_KEY = "@ZarnAppStore:instant-vip-overlay-last-displayed";

  /**
   * A failed write is swallowed, so the offer still shows; it may only return sooner than the
   * interval says.
   */
  static setLastShowed(): Promise<void> {
    const now = dayjs().locale("en").format("YYYY-MM-DDTHH:mm:ssZ");
    return platform.storage.setItem(InstantVIPCartOverlayUtil.ASYNC_STORAGE_KEY, now).catch(() => undefined);
  }

  static async present(
    navigator: ScreenNavigator,
    repeatIntervalHours: number | null = 48,
    modalDetails?: InstantInterception | null,
    orderSubtotal?: number,
  ): Promise<void> {
    const util = InstantVIPCartOverlayUtil;
    // The question about the last order may have come over the cart.
    const isBusy = util.isPresented || InstantOrderRatingCalloutController.isPresented;
    if (isBusy || Object.keys(modalDetails ?? {}).length === 0) return;
    // This must come before the first `await`: a second call during the storage read would
    // otherwise pass the check above as well.
    util.isPresented = true;
    const onDismiss = () => {
      util.isPresented = false;
    };
    try {
      const last = Date.parse((await platform.storage.getItem(util.ASYNC_STORAGE_KEY)) ?? "");
      // Hours are cut to two decimals, so 48 hours and 30 seconds become 48, which is not yet past
      // an interval of 48. An unreadable time gives NaN, and the comparison below is then false.
      const hours = Math.floor(((Date.now() - last) / HOUR) * 100) / 100;
      // What isn't a time counts as never.
      if (hours <= (repeatIntervalHours ?? 0)) return onDismiss();
      await util.setLastShowed();
      await navigator.showOverlay({
        screen: "zarn.InstantVIPCartOverlayScreen",
        passProps: { modalDetails, orderSubtotal, onDismiss },
      });
    } catch {
      // Without this, one failed read or showing would leave the flag set and block later offers
      // until a restart.
      onDismiss();
    }
  }
}
