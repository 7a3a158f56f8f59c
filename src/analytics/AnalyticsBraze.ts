/*
 * Passes sign-ins, events and profile attributes on to `platform.messaging`, with the object
 * wrapped in `harmless`. Telling the service who the customer is and adding the visitor alias are
 * guarded by stored flags from `BrazeCustomerControl`, so `launch` and `setUserAlias` can run
 * again without repeating them. The tracking methods hold no state and don't start the service
 * themselves; `launch` does that.
 */
import { platform } from "../../platform";
import { Visitor } from "../device/Visitor";
import type { CustomerData } from "../marketplace/WhoamiData";
import { appStore } from "../store/appStore";
import { amountOf } from "../utils/amountOf";
import { present } from "../utils/present";
import type { TrackedCart } from "./AnalyticsHelper";
import { BrazeCustomerControl } from "./BrazeCustomerControl";
import { harmless } from "./harmless";

/**
 * Lasts as long as the running app, unlike the stored flags: the service has to be started again
 * in each run, but the customer need not be named again.
 */
let isStarted = false;

/** The front of the customer-messaging service. */
export const AnalyticsBraze = harmless({
  async launch() {
    if (!isStarted) platform.messaging.start();
    // Set after `start` has returned, so a start that throws is tried again at the next launch.
    isStarted = true;
    // Customers who signed in before the service came to the app are made known to it once.
    const id = appStore.getState()?.customer.id;
    // Without a signed-in customer the flag stays unset, which leaves the mapping to a later
    // launch or to the next sign-in.
    if (!id || (await BrazeCustomerControl.isBrazeCustomerMappingDone())) return;
    platform.messaging.changeUser(String(id));
    // Stored last: if `changeUser` throws, the flag stays unset and the mapping isn't lost.
    await BrazeCustomerControl.setCustomerMappingDone();
  },

  // Doesn't look at the flag, since another customer may sign in on the same install; it only sets
  // it, so that `launch` needn't repeat the work.
  async changeUserInBraze({ id }: CustomerData) {
    if (!id) return;
    platform.messaging.changeUser(String(id));
    await BrazeCustomerControl.setCustomerMappingDone();
  },

  trackLogin(customer: CustomerData, event: "user_sign_in" | "user_sign_up") {
    // Not awaited: the event is logged without waiting for the flag to be stored.
    AnalyticsBraze.changeUserInBraze(customer);
    platform.messaging.logEvent(event);
  },

  async setUserAlias() {
    // A visitor without an ID leaves the flag unset, so a later call can still add the alias.
    if (!Visitor.ID || (await BrazeCustomerControl.isBrazeUserAliasSet())) return;
    platform.messaging.addAlias(Visitor.ID, "visitor_id");
    await BrazeCustomerControl.setBrazeUserAliasDone();
  },

  track(name: string, params?: Record<string, unknown>) {
    platform.messaging.logEvent(name, params);
  },

  trackPage(page: string, params?: Record<string, unknown>) {
    platform.messaging.logEvent(`page_${page}`, params);
  },

  setProfileAttributes(attributes: Parameters<typeof platform.messaging.setAttributes>[0]) {
    platform.messaging.setAttributes(attributes);
  },

  trackAddToCart(kind: string, event: object) {
    platform.messaging.logEvent(`add_to_${kind}`, { ...event });
  },

  trackRemoveFromCart(kind: string, event: object) {
    platform.messaging.logEvent(`remove_from_${kind}`, { ...event });
  },

  /** So that a message can remind the customer of what waits in the cart. */
  setCartUserAttributes(currencyCode: string, cart: TrackedCart & { cartCount?: number }) {
    platform.messaging.setAttributes({
      cart_currency: currencyCode,
      cart_count: amountOf(cart.cartCount),
      cart_value: cart.invoice?.total ?? 0,
      cart_skus: present(Object.values(cart.items ?? {})).map(({ skuConfig }) => skuConfig),
    });
  },

  /** A meal is known by its order's number alone. */
  trackTransaction(order: TrackedCart & { orderNr?: string }, totalUSD: number) {
    // An order with a number sends that and no `itemCount`. Otherwise the lines are counted, not
    // their quantities: two lines of three pieces each give 2. An empty `orderNr` counts as none.
    const { orderNr, items } = order;
    platform.messaging.logEvent("transaction", {
      totalUSD,
      currency: "USD",
      ...(orderNr ? { orderNr } : { itemCount: Object.keys(items ?? {}).length }),
    });
  },
});
