import { platform } from "../../../platform";
import { EventEmitter } from "../../../src/links/EventEmitter";

/** From any sheet of an order to the cart's tab. */
export async function openCart(): Promise<void> {
  await platform.navigation.dismissAllModals().catch(() => undefined);
  EventEmitter.handleDeepLink({ link: "/cart", payload: "inAppDeepLink" });
}
