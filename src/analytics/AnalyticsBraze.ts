import { platform } from "../../platform";
import { Visitor } from "../device/Visitor";
import { appStore } from "../store/appStore";
import { AnalyticsHelper, type TrackedCart } from "./AnalyticsHelper";
import { BrazeCustomerControl } from "./BrazeCustomerControl";

/** The front of the customer-messaging service. */
export class AnalyticsBraze {
  private static isStarted = false;

  static launch(): void {
    if (!AnalyticsBraze.isStarted) platform.messaging.start();
    AnalyticsBraze.isStarted = true;
    void AnalyticsBraze.mapCustomer();
  }

  /** Customers who signed in before the service came to the app are made known to it once. */
  private static async mapCustomer(): Promise<void> {
    try {
      const id = appStore.getState()?.customer.id;
      if (!id || (await BrazeCustomerControl.isBrazeCustomerMappingDone())) return;
      platform.messaging.changeUser(String(id));
      await BrazeCustomerControl.setCustomerMappingDone();
    } catch (error) {
      AnalyticsHelper.debug(error);
    }
  }

  static async setUserAlias(): Promise<void> {
    try {
      if (!Visitor.ID || (await BrazeCustomerControl.isBrazeUserAliasSet())) return;
      platform.messaging.addAlias(Visitor.ID, "visitor_id");
      await BrazeCustomerControl.setBrazeUserAliasDone();
    } catch (error) {
      AnalyticsHelper.debug(error);
    }
  }

  static track(name: string, params?: Record<string, unknown>): void {
    platform.messaging.logEvent(name, params);
  }

  static trackPage(page: string, params?: Record<string, unknown>): void {
    AnalyticsBraze.track(`page_${page}`, params);
  }

  static trackAddToCart(kind: string, event: object): void {
    AnalyticsBraze.track(`add_to_${kind}`, { ...event });
  }

  static trackRemoveFromCart(kind: string, event: object): void {
    AnalyticsBraze.track(`remove_from_${kind}`, { ...event });
  }

  static trackTransaction(cart: TrackedCart, totalUSD: number): void {
    const items = Object.values(cart.items ?? {});
    AnalyticsBraze.track("transaction", { totalUSD, currency: "USD", itemCount: items.length });
  }
}
