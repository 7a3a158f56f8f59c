/*
 * Puts three lists behind tabs for a signed-in customer and passes the phone's signals on to them.
 * Each list hands out a handle through its ref, and two listeners use these handles: one loads
 * anew when the customer comes back to this tab, the other scrolls up. The listeners call all
 * three handles without asking which list is in front, since the refs of lists that aren't mounted
 * are null.
 */
import { useEffect, useRef } from "react";
import { platform } from "../../../../../platform";
import { OfCustomer } from "../../../../../src/account/OfCustomer";
import { I18n } from "../../../../../src/i18n/I18n";
import { ScreenView } from "../../../../../src/kit/ScreenView";
import { Tabs } from "../../../../../src/kit/Tabs";
import { EventEmitter } from "../../../../../src/links/EventEmitter";
import { TabBarItemIndex } from "../../../../../src/marketplace/TabBarItemIndex";
import type { ScreenComponent, ScreenProps } from "../../../../../src/navigation/screens";
import OrdersScreen, { type OrdersHandle } from "../../../../../src/orders/OrdersScreen";
import { StyleSheet } from "../../../../../src/theme/StyleSheet";
import DailySubscriptionListScreen, {
  type SubscriptionListHandle,
} from "../../subscriptions/DailySubscriptionListScreen";
import { DailyItemsList, type DailyItemsListHandle } from "../DailyItemsList";

/** What the customer buys again and again: the products, the orders, and what comes by itself. */
export const DailyMyItemsScreen: ScreenComponent = (props: ScreenProps) => {
  const { navigator, componentId } = props;
  // Only the tab in front is there.
  const items = useRef<DailyItemsListHandle>(null);
  const orders = useRef<OrdersHandle>(null);
  const subscriptions = useRef<SubscriptionListHandle>(null);

  useEffect(() => {
    // Both subscriptions are kept in one list so that the cleanup can't forget one of them.
    const listeners = [
      platform.navigation.onTabSelected(({ selectedTabIndex, rootComponentIds }) => {
        // The index alone isn't enough: another set of tabs may have a different screen at the
        // same place. The id found there must be that of this very component.
        const isOurs = rootComponentIds[TabBarItemIndex.DAILY_MY_ITEMS] === componentId;
        const isSelected = selectedTabIndex === TabBarItemIndex.DAILY_MY_ITEMS;
        // A press on the tab while its screen is already in view loads nothing; the reload is for
        // those who come from elsewhere.
        if (!isOurs || !isSelected || navigator.screenIsCurrentlyVisible()) return;
        items.current?.loadItems();
        orders.current?.loadOrders();
        subscriptions.current?.loadSubscriptions();
      }),
      EventEmitter.onScrollToTop(() => {
        // Here the test is the other way round: the signal isn't addressed to a particular screen,
        // so one out of sight must leave its lists where they are.
        if (!navigator.screenIsCurrentlyVisible()) return;
        for (const list of [items, orders, subscriptions]) list.current?.scrollToTop();
      }),
    ];
    // Without this a new navigator or component id would leave the old listeners at work, and one
    // press would load twice.
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, [navigator, componentId]);

  return (
    <ScreenView>
      <OfCustomer navigator={navigator}>
        <Tabs
          tabs={[I18n.t("my_items"), I18n.t("my_orders"), I18n.t("daily_sub_tab")]}
          views={[
            <DailyItemsList key="items" ref={items} navigator={navigator} />,
            <OrdersScreen key="orders" {...props} ref={orders} isDaily />,
            <DailySubscriptionListScreen key="subscriptions" {...props} ref={subscriptions} isComponent />,
          ]}
          shouldRemoveInactive
          slideStyle={styles.slide}
        />
      </OfCustomer>
    </ScreenView>
  );
};

const styles = StyleSheet.create({ slide: { paddingVertical: 0 } });

// The title is a registered component and not a text; it is told which tab it stands over.
DailyMyItemsScreen.options = () => ({
  topBar: {
    title: {
      component: {
        name: "zarn.ExperienceSwitcher",
        alignment: "center",
        passProps: { tab: TabBarItemIndex.DAILY_MY_ITEMS },
      },
    },
  },
});
