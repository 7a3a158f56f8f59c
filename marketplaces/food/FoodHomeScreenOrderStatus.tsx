import type { ScreenNavigator } from "../../src/navigation/ScreenNavigator";

interface Props {
  navigator: ScreenNavigator;
  isActiveScreen?: boolean;
}

/** How far the customer's meal is, at the foot of the home. */
export function FoodHomeScreenOrderStatus(_props: Props): null {
  return null;
}
