/*
 * Lists the customer's orders page by page, with loaders for the first load and for placing an
 * order again. The history hook supplies the pages, and the basket hook supplies the reOrder that
 * each card gets. The list is a component of its own inside OfCustomer, so its hooks run only
 * where OfCustomer renders its children.
 */
import { OfCustomer } from "../../../../src/account/OfCustomer";
import { I18n } from "../../../../src/i18n/I18n";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { PagedOrders } from "../../../../src/orders/PagedOrders";
import { fill } from "../../../../src/theme/fill";
import { useHTBasket } from "../../basket/useHTBasket";
import { HTEmptyList } from "../../kit/HTEmptyList";
import { HTLoader } from "../../kit/HTLoader";
import { HTOrderHistoryCard } from "../HTOrderHistoryCard";
import { useHTOrderHistory } from "../useHTOrderHistory";

const NoOrders = () => (
  <HTEmptyList
    msg={I18n.t("ht_orders_empty_list")}
    subMsg={I18n.t("ht_orders_no_orders")}
    imageSources="emptyOrdersList"
  />
);

function OrderList({ navigator }: { navigator: ScreenNavigator }) {
  const { pages, isLoading } = useHTOrderHistory(navigator);
  // Called before the return for loading, because React needs the same hooks in the same order at
  // each render.
  const basket = useHTBasket({ storeCode: "", navigator });
  // Here the loader stands in place of the list. The one for reordering lies over it instead, so
  // the list stays mounted and keeps its scroll position.
  if (isLoading) return <HTLoader />;
  return (
    <>
      <PagedOrders
        pages={pages}
        navigator={navigator}
        canRefreshOnReturn={false}
        itemHeight={220}
        renderEmpty={() => <NoOrders />}
        renderItem={(order) => (
          <HTOrderHistoryCard order={order} navigator={navigator} reOrder={basket.reOrder} />
        )}
      />
      {/* Over the list, which keeps its place. */}
      {basket.isLoading.reorder ? <HTLoader style={fill} /> : null}
    </>
  );
}

/** The customer's orders at the stores around the corner, the newest first. */
export const HTOrdersScreen: ScreenComponent = ({ navigator }: ScreenProps) => (
  <OfCustomer navigator={navigator}>
    <OrderList navigator={navigator} />
  </OfCustomer>
);
// A function, so each call makes a new object. The title is a component rather than a text, and
// gets its tab through passProps.
HTOrdersScreen.options = () => ({
  topBar: {
    title: {
      component: { name: "zarn.HTExperienceSwitcher", alignment: "center", passProps: { tab: 1 } },
    },
  },
});
