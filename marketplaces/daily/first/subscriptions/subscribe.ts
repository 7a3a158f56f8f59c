import { InitUtil } from "../../../../src/account/InitUtil";
import { Marketplace } from "../../../../src/marketplace/Marketplace";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { appStore } from "../../../../src/store/appStore";

const customerId = () => appStore.getState()?.customer.id;

/** Lets the customer subscribe a product, once we know who they are and where they live. */
export function subscribe(
  navigator: ScreenNavigator,
  product: { sku?: string; offerCode?: string },
  onDone?: () => void,
): void {
  InitUtil.handleRequiredInfo(
    navigator,
    () => subscribe(navigator, product, onDone),
    () => {
      const owner = customerId();
      void oneAtATime(navigator).showOverlay({
        screen: "zarn.DailySubscriptionScreen",
        passProps: {
          ...product,
          onSuccess: (data) => {
            // Who closed the sheet before the answer may be in another shop by now, or have signed out.
            if (!Marketplace.isDaily() || customerId() !== owner) return;
            onDone?.();
            void navigator.showOverlay({
              screen: "zarn.DailySubscriptionSuccessScreen",
              passProps: { data, parentNavigator: navigator },
            });
          },
        },
      });
    },
  );
}
