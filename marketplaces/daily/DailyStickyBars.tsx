import type { ScreenNavigator } from "../../src/navigation/ScreenNavigator";

interface Props {
  navigator: ScreenNavigator;
}

/** The cart of the first generation, in view while the customer fills it. */
export function DailyStickyCart(_props: Props): null {
  return null;
}

/** How an order of the first generation will be paid. */
export function DailyStickyPaymentMethod(_props: Props): null {
  return null;
}
