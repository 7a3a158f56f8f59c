import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { ReviewsService } from "../reviews/ReviewsService";

/** Asks for a review of what the customer bought, one product at a time. */
export async function remindOfReviews(navigator: ScreenNavigator): Promise<void> {
  try {
    const { isEnabled, items } = (await ReviewsService.getWaitingReviews()).data ?? {};
    if (!isEnabled || !Array.isArray(items) || items.length === 0) return;
    const onSuccess = (passProps: object) =>
      void navigator.showModal({
        screen: "zarn.ReviewReminderFullScreen",
        passProps,
        options: { bottomTabs: { visible: false, drawBehind: true } },
      });
    void navigator.showOverlay({
      screen: "zarn.ReviewReminderScreen",
      passProps: { item: items[0], onSuccess },
    });
  } catch {
    // Another start will ask again.
  }
}
