/*
 * Brings up the store's review prompt some seconds after `show`. On iOS it first looks up when it
 * last asked, then waits, and gives up if the app leaves the foreground meanwhile. The waiting
 * timer and the listener are static, and `cancel` clears both, so at most one prompt is pending
 * there.
 */
import dayjs from "dayjs";
import { AppState, type NativeEventSubscription, Platform } from "react-native";
import { platform } from "../../platform";
import { I18n } from "../i18n/I18n";

const STORAGE_KEY = "@ZarnAppStore:lastStoreRateShowTime";
const DAYS_BETWEEN = 10;

/** Asks for a review in the app store, after an order. */
export class StoreRating {
  private static appChangeEventSub: NativeEventSubscription | undefined;
  private static timeout: ReturnType<typeof setTimeout> | undefined;

  static async show(): Promise<void> {
    try {
      if (Platform.OS === "ios") await StoreRating.showOnIOS();
      else setTimeout(() => platform.application.showRateDialog().catch(() => undefined), 5000);
    } catch {
      // Another order will come.
    }
  }

  static initAndroid(): void {
    if (Platform.OS !== "ios") platform.application.initRateDialog(I18n.selectedLocale());
  }

  private static async showOnIOS(): Promise<void> {
    const last = await platform.storage.getItem(STORAGE_KEY);
    // `diff` counts whole days: 10 days and 23 hours give 10, which is not more than 10, so it is
    // due from 11 full days on.
    const isDue = !last || dayjs().diff(dayjs(last), "day") > DAYS_BETWEEN;
    if (!isDue || !platform.application.requestStoreReview) return;
    // Clears what an earlier call left waiting.
    StoreRating.cancel();
    StoreRating.appChangeEventSub = AppState.addEventListener("change", (state) => {
      if (state === "inactive" || state === "background") StoreRating.cancel();
    });
    StoreRating.timeout = setTimeout(() => {
      StoreRating.cancel();
      platform.application.requestStoreReview?.();
      // Stored only at this point, so a prompt that was cancelled leaves the next order free to
      // ask.
      platform.storage.setItem(STORAGE_KEY, dayjs().format()).catch(() => undefined);
    }, 6000);
  }

  private static cancel(): void {
    StoreRating.appChangeEventSub?.remove();
    clearTimeout(StoreRating.timeout);
  }
}
