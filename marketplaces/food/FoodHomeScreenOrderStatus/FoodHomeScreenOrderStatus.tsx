/*
 * Draws one strip at the foot of the food home from what `useOrderStatus` returns: the active
 * orders if there are some, else the basket, else nothing. A press on an order pushes its tracking
 * screen, while `ReviewCart` handles the press on the basket itself.
 */
import { ActiveOrders } from "../../../src/delivery/ActiveOrders";
import { Text } from "../../../src/kit/Text";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../src/theme/StyleSheet";
import { FoodOrderTrackingBackModes } from "../FoodConstants";
import { ReviewCart } from "./ReviewCart";
import { useOrderStatus } from "./useOrderStatus";

interface Props {
  navigator: ScreenNavigator;
  /**
   * Counts as true when left out. While it is false, `useOrderStatus` sends no request.
   */
  isActiveScreen?: boolean;
}

/** At the foot of the food home: how far the customer's meals are, else the basket that waits to be finished. */
export function FoodHomeScreenOrderStatus({ navigator, isActiveScreen = true }: Props) {
  const { activeOrders, cart } = useOrderStatus(navigator, isActiveScreen);
  const showOrderTrackingScreen = (orderNr: string) =>
    void navigator.push({
      screen: "zarn.FoodOrderTrackingScreen",
      passProps: { orderNr, backMode: FoodOrderTrackingBackModes.POP, allowPopGesture: true },
      options: { bottomTabs: { visible: false, drawBehind: true } },
    });
  // Orders go before the basket: with one order and a basket, just the order is drawn. Both strips
  // are placed absolutely at the bottom, so together they would overlap.
  if (activeOrders.length > 0) {
    return (
      <ActiveOrders
        orders={activeOrders}
        renderText={({ description }) => (
          <Text numberOfLines={1} style={styles.text}>
            {description}
          </Text>
        )}
        onPress={showOrderTrackingScreen}
        isActiveScreen={isActiveScreen}
        style={styles.strip}
      />
    );
  }
  return cart ? <ReviewCart cart={cart} navigator={navigator} /> : null;
}

const styles = StyleSheet.create({
  strip: { position: "absolute", start: 0, end: 0, bottom: 0 },
  text: { fontSize: 13, color: "$whiteColor" },
});
