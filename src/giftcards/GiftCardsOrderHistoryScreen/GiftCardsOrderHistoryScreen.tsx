/*
 * Shows the customer's past orders page by page, below a picker that narrows them by a filter. The
 * screen fetches the filters, while the inner list fetches the orders for the chosen key, so
 * either can arrive or fail without the other. Choosing a filter changes the list's React key,
 * which mounts it anew with its first page. A retry in the list also asks again for filters that
 * haven't come. Pressing an order pushes the details screen with that order's number.
 */
import { useState } from "react";
import { View } from "react-native";
import { useAPI } from "../../api/useAPI";
import { usePages } from "../../api/usePages";
import { withRecord } from "../../api/withRecord";
import { I18n } from "../../i18n/I18n";
import { FeedbackView } from "../../kit/FeedbackView";
import { FlatList } from "../../kit/FlatList";
import { NextPage } from "../../kit/NextPage";
import { Picker } from "../../kit/Picker";
import { ScreenView } from "../../kit/ScreenView";
import { Text } from "../../kit/Text";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { useAppSelector } from "../../store/AppHooks";
import { StyleSheet } from "../../theme/StyleSheet";
import { present } from "../../utils/present";
import { wire } from "../../wallet/wire";
import type { GiftCardOrder } from "../GiftCardData";
import { GiftCardsService } from "../GiftCardsService";
import { ground } from "../GiftCardVoucher";
import { PastOrder } from "./PastOrder";

export interface GiftCardsOrderHistoryScreenProps extends ScreenProps {
  parentContext?: object;
}

const PAGE_SIZE = 10;

const loadFilters = async () => {
  const { data } = await GiftCardsService.fetchOrderHistoryFilters();
  // A reply without a payload is read as an empty object, so the reader of filters isn't handed
  // undefined.
  return { data: present(wire.filtersIn(data?.data ?? {})) };
};

interface OrdersProps extends Pick<ScreenProps, "navigator"> {
  filterKey: string;
  /** The customer asks once more for what didn't come. */
  onRetry: () => void;
}

/** The orders of gift cards that one filter leaves. */
function Orders({ navigator, filterKey, onRetry }: OrdersProps) {
  // Takes filterKey from the surrounding render. The screen puts the same value into this
  // component's React key, so the filter stays fixed for as long as one list is mounted, and pages
  // of two filters can't mix.
  const loadPage = async (page: number) => {
    const { data } = withRecord(await GiftCardsService.fetchOrderHistory(page, PAGE_SIZE, filterKey));
    const body = data.data ?? {};
    return { data: { orders: wire.ordersIn(body), totalPages: wire.pageCountIn(body) } };
  };
  // The type of a page is derived from what loadPage returns, so a change of its shape shows up
  // here when types are checked. The second function picks the orders out of a page.
  const orders = usePages<Awaited<ReturnType<typeof loadPage>>["data"], GiftCardOrder>(
    loadPage,
    (page) => page.orders,
  );
  const { entries, screenState, message, load, loadNextPage } = orders;
  // Filters and orders are asked for side by side: the orders don't wait for the filters, and a
  // failure of the filters doesn't stop them.
  const retry = () => {
    onRetry();
    void load();
  };
  return (
    <FeedbackView
      state={screenState}
      offsetHeader="none"
      errorView={{ message, buttonAction: retry }}
      emptyView={{
        isVisible: entries.length === 0,
        renderCustomView: () => (
          <View style={styles.nothing}>
            <Text allowFontScaling style={styles.nothingText}>
              {I18n.t("gc_no_orders")}
            </Text>
          </View>
        ),
      }}
    >
      {() => (
        <FlatList
          data={entries}
          offsetHeader="none"
          keyExtractor={({ order_nr: number }) => number}
          contentContainerStyle={styles.orders}
          onEndReached={() => void loadNextPage()}
          ListFooterComponent={<NextPage pages={orders} />}
          renderItem={({ item }) => (
            <PastOrder
              order={item}
              onPress={() =>
                void navigator.push({
                  screen: "zarn.GiftCardsOrderDetailsScreen",
                  passProps: { orderId: item.order_nr },
                })
              }
            />
          )}
        />
      )}
    </FeedbackView>
  );
}

/** The gift cards that the customer has bought. */
export const GiftCardsOrderHistoryScreen: ScreenComponent<GiftCardsOrderHistoryScreenProps> = ({
  navigator,
}) => {
  // The id is also part of the list's React key, so another customer's orders start from an empty
  // list and not from the previous one's pages.
  const customerId = useAppSelector(({ customer }) => customer.id);
  // The function form of useState builds this wrapper once per mounted screen; built in the body,
  // it would be a new one at each render and couldn't remember an earlier tap. The list navigates
  // through it, while the picker gets the plain navigator.
  const [taps] = useState(() => oneAtATime(navigator));
  const [filters, , , , loadFiltersAgain] = useAPI(loadFilters, customerId);
  // An empty text stands for no choice made yet, and it goes to the server as the filter key in
  // that state.
  const [chosen, setChosen] = useState("");
  // Before a choice, or when the chosen key isn't among the filters, the picker shows the first
  // one. With no filters at all this is undefined and the picker is left out. The picker itself
  // deals in names, so its index is what leads back to a key.
  const filter = filters?.find(({ key }) => key === chosen) ?? filters?.[0];
  return (
    <ScreenView style={styles.screen}>
      {filters && filter ? (
        <View style={styles.filter}>
          <Text allowFontScaling style={styles.filterTitle}>
            {I18n.t("gc_show_orders")}
          </Text>
          <Picker
            accessibilityLabel={I18n.t("gc_show_orders")}
            data={filters.map(({ name }) => name)}
            selectedValue={filter.name}
            onChange={(_, index) => setChosen(filters[index]?.key ?? "")}
            navigator={navigator}
          />
        </View>
      ) : null}
      <Orders
        key={`${customerId}/${chosen}`}
        navigator={taps}
        filterKey={chosen}
        onRetry={() => !filters && void loadFiltersAgain()}
      />
    </ScreenView>
  );
};

GiftCardsOrderHistoryScreen.options = () => ({
  topBar: { title: { text: I18n.t("gc_past_orders") } },
  bottomTabs: { visible: false, drawBehind: true },
});

/**
 * The bottom padding of the orders adds the safe area to 24, so the last order can be scrolled
 * clear of the screen's lower edge.
 */
const styles = StyleSheet.create({
  screen: { backgroundColor: ground },
  filter: {
    flexDirection: "row",
    alignItems: "center",
    justifyContent: "space-between",
    paddingHorizontal: 16,
    paddingVertical: 4,
    backgroundColor: "$whiteColor",
  },
  filterTitle: { fontSize: 15, fontWeight: "600" },
  orders: { paddingBottom: "$safeAreaBottomSpacing + 24" },
  nothing: { flex: 1, alignItems: "center", justifyContent: "center", padding: 32 },
  nothingText: { textAlign: "center", fontSize: 15, lineHeight: 22, color: "$steelColor" },
});
