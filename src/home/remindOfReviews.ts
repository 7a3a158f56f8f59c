/*
 * Fetches the products still waiting for a review and offers the first in an overlay, whose
 * onSuccess opens the full-screen modal with the props it passes on. A failed request ends
 * quietly.
 */
import { onceInFront } from "../navigation/onceInFront";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import type { ReviewReminderScreenProps } from "../reviews/ReviewReminderScreen";
import { ReviewsService } from "../reviews/ReviewsService";
import { present } from "../utils/present";

/** Asks for a review of what the customer bought, one product at a time. */
export async function remindOfReviews(navigator: ScreenNavigator): Promise<void> {
  try {
    const { isEnabled, items } = (await ReviewsService.getWaitingReviews()).data ?? {};
    const [item] = present(items);
    if (!isEnabled || !item) return;
    const onSuccess: ReviewReminderScreenProps["onSuccess"] = (passProps) =>
      void navigator.showModal({
        screen: "zarn.ReviewReminderFullScreen",
        passProps,
        options: { bottomTabs: { visible: false, drawBehind: true } },
      });
    // The answer arrives after a wait, when another screen may cover this one, so the overlay goes
    // through onceInFront.
    onceInFront(navigator, () => {
      void navigator.showOverlay({ screen: "zarn.ReviewReminderScreen", passProps: { item, onSuccess } });
    });
  } catch {
    // Another start will ask again.
  }
}
