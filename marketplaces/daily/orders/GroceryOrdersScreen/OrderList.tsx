/*
 * Shows grocery orders page by page, with a link to complaints drawn inside the first order's row.
 * The pages come from the service through `usePages`, which is told by `wire.ordersIn` where the
 * orders sit in an answer. Each card gets a callback that loads the pages again as a refresh, so a
 * change made to one order reaches the list from the server and not by editing it here.
 */
import { View } from "react-native";
import { NavigationUtil } from "../../../../src/analytics/NavigationUtil";
import { usePages } from "../../../../src/api/usePages";
import { I18n } from "../../../../src/i18n/I18n";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { LinkRow } from "../../../../src/orders/LinkRow";
import { PagedOrders } from "../../../../src/orders/PagedOrders";
import { ScreenState } from "../../../../src/store/states";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { GroceryOrderService } from "../GroceryOrderService";
import { wire } from "../wire";
import { GroceryOrderCard } from "./GroceryOrderCard";

/** The newest first, and above them the way to complain about one. */
export function OrderList({ navigator }: { navigator: ScreenNavigator }) {
  // This object feeds the list and also serves the cards: `load` on it is what `onUpdateOrder`
  // calls.
  const pages = usePages(GroceryOrderService.getOrders, wire.ordersIn);
  const openComplaints = () =>
    void oneAtATime(navigator).showModal({
      screen: "zarn.GroceryComplaintsScreen",
      options: NavigationUtil.getNonFullScreenModalOptions(),
    });
  // The link hangs on `index === 0`, so it scrolls away with the first order and has no row to
  // stand in when there are no orders.
  return (
    <PagedOrders
      pages={pages}
      navigator={navigator}
      itemHeight={290}
      style={styles.screen}
      renderItem={(order, index) => (
        <>
          {index === 0 ? (
            <View style={styles.complaints}>
              <LinkRow
                icon={ThemeManager.icons.groceryComplaintResponse()}
                title={I18n.t("grocery_complaints_link")}
                onPress={openComplaints}
              />
            </View>
          ) : null}
          <GroceryOrderCard
            order={order}
            navigator={navigator}
            onUpdateOrder={() => void pages.load(ScreenState.REFRESHING)}
          />
        </>
      )}
    />
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: "$groceryWhiteLilacColor" },
  complaints: { paddingHorizontal: "$edgeSpacing", backgroundColor: "$whiteColor" },
});
