import { oneAtATime } from "../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import type { InstantOrderRatingSuccessConfig } from "./InstantOrderRatingData";

interface Options {
  orderNumber: string;
  /** Where the customer comes from, as events name it. */
  location: "order_list" | "order_details" | "track_screen";
  isEditing?: boolean;
  /** The opener shows the rating, too. */
  onRated?: () => void;
  /** The customer has thought better of it. */
  onModalClose?: () => void;
}

/** Opens the rating of an order, and thanks for it. */
export function rateOrder(navigator: ScreenNavigator, { onRated, ...options }: Options): void {
  const onRatingSubmitSuccess = (overlayConfig: InstantOrderRatingSuccessConfig) => {
    onRated?.();
    // Who has closed the form before the answer came may be elsewhere by now.
    if (!navigator.screenIsCurrentlyVisible()) return;
    void navigator.showOverlay({
      screen: "zarn.InstantOrderRatingSuccessScreen",
      passProps: { overlayConfig, orderNumber: options.orderNumber },
    });
  };
  void oneAtATime(navigator).showModal({
    screen: "zarn.InstantOrderRatingSubmitScreen",
    passProps: { ...options, onRatingSubmitSuccess },
  });
}
