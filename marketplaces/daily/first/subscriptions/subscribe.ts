import { InitUtil } from "../../../../src/account/InitUtil";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";

/** Lets the customer subscribe a product, once we know who they are and where they live. */
export function subscribe(
  navigator: ScreenNavigator,
  product: { sku?: string; offerCode?: string },
  onDone?: () => void,
): void {
  InitUtil.handleRequiredInfo(
    navigator,
    () => subscribe(navigator, product, onDone),
    () =>
      void oneAtATime(navigator).showOverlay({
        screen: "zarn.DailySubscriptionScreen",
        passProps: {
          ...product,
          onSuccess: (data) => {
            onDone?.();
            void navigator.showOverlay({
              screen: "zarn.DailySubscriptionSuccessScreen",
              passProps: { data },
            });
          },
        },
      }),
  );
}
