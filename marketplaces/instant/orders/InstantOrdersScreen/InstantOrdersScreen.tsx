/*
 * Shows the customer's instant orders as a list that loads page by page. usePages does the
 * fetching through the order service, PagedOrders draws what it holds, and each row is an order
 * item. When an item reports a change, the pages are loaded again as a refresh, so the row shows
 * the server's state and not a local guess.
 */
import { OfCustomer } from "../../../../src/account/OfCustomer";
import { usePages } from "../../../../src/api/usePages";
import { I18n } from "../../../../src/i18n/I18n";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { PagedOrders } from "../../../../src/orders/PagedOrders";
import { ScreenState } from "../../../../src/store/states";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { InstantOrderItem } from "../InstantOrderItem";
import { InstantOrderService } from "../InstantOrderService";

/**
 * The hook sits in a component of its own, so no order is asked for until the wrapper around it
 * renders its children.
 */
function OrderList({ navigator }: { navigator: ScreenNavigator }) {
  // The first function fetches a page by number, the second picks the orders out of the answer.
  const pages = usePages(
    (page) => InstantOrderService.getOrdersList({ page }),
    ({ orders }) => orders,
  );
  return (
    <PagedOrders
      pages={pages}
      navigator={navigator}
      itemHeight={230}
      style={styles.screen}
      renderItem={(order, index) => (
        <InstantOrderItem
          order={order}
          navigator={navigator}
          onOrderItemUpdate={() => void pages.load(ScreenState.REFRESHING)}
          style={index === 0 && styles.first}
        />
      )}
    />
  );
}

/** The customer's instant orders, the newest first. */
export const InstantOrdersScreen: ScreenComponent = ({ navigator }: ScreenProps) => (
  <OfCustomer navigator={navigator}>
    <OrderList navigator={navigator} />
  </OfCustomer>
);
// A function, so that the title is translated when the options are read and not when the module
// loads.
InstantOrdersScreen.options = () => ({ topBar: { title: { text: I18n.t("instant_account_orders") } } });

const styles = StyleSheet.create({
  screen: { paddingTop: 1, backgroundColor: "$borderColor" },
  first: { marginTop: 4 },
});
