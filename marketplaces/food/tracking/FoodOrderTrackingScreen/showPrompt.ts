/*
 * Chooses at most one overlay for an order's page and remembers in storage what was shown. A
 * reward with a code not yet seen by this customer comes first; otherwise the notification
 * permission and the list of counted orders decide. Visibility is checked after the awaits, since
 * the customer may have moved on during them.
 */
import { platform } from "../../../../platform";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { presentTexts } from "../../../../src/utils/presentTexts";
import { storedValue } from "../../../../src/utils/storedValue";
import { FoodAnalytics } from "../../FoodAnalytics";
import type { FoodRewardPopupData } from "../FoodOrderTrackingData";

const rewards = storedValue("@ZarnAppStore:food-rewards-banner", presentTexts);
const notifications = storedValue("@ZarnAppStore:food-notification-banner", presentTexts);
/** After a refusal, so many orders pass before the customer is asked again. */
const ORDERS_BETWEEN = 5;

interface Page {
  navigator: ScreenNavigator;
  orderNr: string;
  customerCode?: string | number;
}

/** What may lie over an order's page while the customer waits: a new reward, else the offer to be notified. */
export async function showPrompt(page: Page, reward?: FoodRewardPopupData): Promise<void> {
  const seen = await rewards.read();
  // The customer is part of the key, so another customer on the same phone still sees the reward.
  const key = `${reward?.code}_${page.customerCode}`;
  if (!reward?.code || seen.includes(key)) return showNotificationsOverlay(page);
  if (!page.navigator.screenIsCurrentlyVisible()) return;
  // Stored in onNext only, so a reward closed in another way returns on the next visit.
  void page.navigator.showOverlay({
    screen: "zarn.FoodRewardPopupScreen",
    passProps: { reward, onNext: () => void rewards.write([...seen, key]) },
  });
}

async function showNotificationsOverlay({ navigator, orderNr }: Page): Promise<void> {
  const permission = await platform.permissions.check("notifications");
  if (permission === "granted" || permission === "unavailable") return;
  const orders = await notifications.read();
  if (orders.includes(orderNr)) return;
  // The refused order is the first entry: four more are added silently, and the next one finds
  // five and is asked.
  if (orders.length > 0 && orders.length < ORDERS_BETWEEN) {
    await notifications.write([...orders, orderNr]);
    return;
  }
  if (!navigator.screenIsCurrentlyVisible()) return;
  FoodAnalytics.trackNotificationsOverlayImpression({ orderNr });
  void navigator.showOverlay({
    screen: "zarn.FoodNotificationsOverlayScreen",
    passProps: {
      onSuccess: () => FoodAnalytics.trackNotificationsOverlay(true, { orderNr }),
      onDismiss: () => {
        FoodAnalytics.trackNotificationsOverlay(false, { orderNr });
        void notifications.write([orderNr]);
      },
    },
  });
}
