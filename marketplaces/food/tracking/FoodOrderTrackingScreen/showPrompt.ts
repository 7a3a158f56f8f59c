import { platform } from "../../../../platform";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { FoodAnalytics } from "../../FoodAnalytics";
import { readStoredList, storeList } from "../../storedList";
import type { FoodRewardPopupData } from "../FoodOrderTrackingData";

const REWARDS = "@ZarnAppStore:food-rewards-banner";
const NOTIFICATIONS = "@ZarnAppStore:food-notification-banner";
/** After a refusal, so many orders pass before the customer is asked again. */
const ORDERS_BETWEEN = 5;

interface Page {
  navigator: ScreenNavigator;
  orderNr: string;
  customerCode?: string | number;
}

/** What may lie over an order's page while the customer waits: a new reward, else the offer to be notified. */
export async function showPrompt(page: Page, reward?: FoodRewardPopupData): Promise<void> {
  const seen = await readStoredList(REWARDS);
  const key = `${reward?.code}_${page.customerCode}`;
  if (!reward || seen.includes(key)) return showNotificationsOverlay(page);
  if (!page.navigator.screenIsCurrentlyVisible()) return;
  void page.navigator.showOverlay({
    screen: "zarn.FoodRewardPopupScreen",
    passProps: { reward, onNext: () => void storeList(REWARDS, [...seen, key]) },
  });
}

async function showNotificationsOverlay({ navigator, orderNr }: Page): Promise<void> {
  const permission = await platform.permissions.check("notifications");
  if (permission === "granted" || permission === "unavailable") return;
  const orders = await readStoredList(NOTIFICATIONS);
  if (orders.includes(orderNr)) return;
  if (orders.length > 0 && orders.length < ORDERS_BETWEEN) {
    await storeList(NOTIFICATIONS, [...orders, orderNr]);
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
        void storeList(NOTIFICATIONS, [orderNr]);
      },
    },
  });
}
