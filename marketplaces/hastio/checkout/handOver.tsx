import { Marketplace } from "../../../src/marketplace/Marketplace";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { htNavigation } from "../navigation/htNavigation";
import { HTCheckoutSuccess, SUCCESS_TIME } from "./HTCheckoutSuccess";

/** From a placed order to its tracking, over the home. It goes on without the checkout. */
export function handOver(navigator: ScreenNavigator, orderNr: string): void {
  const { showOverlay, goToHome, goToOrderTracking } = htNavigation(navigator);
  showOverlay(<HTCheckoutSuccess />, { hideCloseButton: true });
  setTimeout(() => {
    if (!Marketplace.isHastio()) return;
    // The checkout may stand in another tab than the home's.
    void navigator.popToRoot().catch(() => undefined);
    goToHome();
    goToOrderTracking(orderNr, "checkout");
  }, SUCCESS_TIME);
}
