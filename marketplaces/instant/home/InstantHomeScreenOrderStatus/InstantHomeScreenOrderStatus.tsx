/*
 * Shows the customer's active orders at the foot of the home and leads from each to its tracking.
 * The list comes from useActiveOrders, which decides by itself when to ask the server, so this
 * component only turns the current list into rows. A row has the order's number and, if the server
 * sent one, the delivery estimate as HTML.
 */
import { View } from "react-native";
import { ActiveOrders } from "../../../../src/delivery/ActiveOrders";
import { HtmlView } from "../../../../src/kit/HtmlView";
import { Text } from "../../../../src/kit/Text";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { leftToRight } from "../../../../src/utils/leftToRight";
import { openOrderTracking } from "../../orders/openOrder";
import { useActiveOrders } from "./useActiveOrders";

/** At the foot of the home: what is on its way to the customer. */
export function InstantHomeScreenOrderStatus({ navigator }: { navigator: ScreenNavigator }) {
  const orders = useActiveOrders(navigator);
  // The hook stands above this return because React needs the same hooks at each render, with or
  // without orders. With an empty list the strip takes no room at all.
  if (orders.length === 0) return null;
  const screens = oneAtATime(navigator);
  return (
    <ActiveOrders
      isActiveScreen
      orders={orders}
      onPress={(orderNr) => openOrderTracking(screens, orderNr)}
      renderText={({ orderNr, estimatedDeliveryText }) => (
        <View style={styles.row}>
          <Text style={styles.text}>{leftToRight(orderNr)}</Text>
          {estimatedDeliveryText ? (
            <>
              <Text style={[styles.text, styles.separator]}>·</Text>
              {/* The strip keeps its height. */}
              <HtmlView
                value={estimatedDeliveryText}
                stylesheet={{ p: styles.text }}
                nodeComponentProps={{ allowFontScaling: false }}
              />
            </>
          ) : null}
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: "row", alignItems: "center" },
  text: { fontSize: 12, color: "$whiteColor" },
  separator: { marginHorizontal: 5 },
});
