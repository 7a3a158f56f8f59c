import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { ActiveOrders } from "./ActiveOrders";
import { ReviewCart } from "./ReviewCart";
import { useOrderStatus } from "./useOrderStatus";

interface Props {
  navigator: ScreenNavigator;
  isActiveScreen?: boolean;
}

/** At the foot of the food home: how far the customer's meals are, else the basket that waits to be finished. */
export function FoodHomeScreenOrderStatus({ navigator, isActiveScreen = true }: Props) {
  const { activeOrders, cart } = useOrderStatus(navigator, isActiveScreen);
  if (activeOrders.length > 0) {
    return <ActiveOrders orders={activeOrders} navigator={navigator} isActiveScreen={isActiveScreen} />;
  }
  return cart ? <ReviewCart cart={cart} navigator={navigator} /> : null;
}
