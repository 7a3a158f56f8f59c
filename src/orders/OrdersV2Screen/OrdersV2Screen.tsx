/*
 * Shows the customer's orders in titled groups, below modules from the CMS, with a search field
 * and a choice of year. One hook loads the data and repeats the request; the chosen year lies in a
 * ref that each request reads and each answer corrects. Searching is done on the loaded groups and
 * sends no request for orders. Choosing a year or updating an order clears the search and loads
 * again, so the customer doesn't look at new data through an old query.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import type { CmsModuleItem } from "../../cms/CmsPage";
import { Module } from "../../cms/Module";
import { keyOfRow, usePageRows } from "../../cms/useRows";
import { useVisibility } from "../../cms/useVisibility";
import { useLiveHelpButton } from "../../help/useLiveHelpButton";
import { I18n } from "../../i18n/I18n";
import { CompoundFlatList, type CompoundFlatListHandle, section } from "../../kit/CompoundFlatList";
import { EmptyView } from "../../kit/EmptyView";
import { FeedbackView } from "../../kit/FeedbackView";
import { Picker } from "../../kit/Picker";
import { ProgressLoader } from "../../kit/ProgressLoader";
import { ScreenView } from "../../kit/ScreenView";
import { SearchInput } from "../../kit/SearchInput";
import { SnackBarAnimated } from "../../kit/SnackBarAnimated";
import { Text } from "../../kit/Text";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { usePushOnce } from "../../navigation/usePushOnce";
import { useVisibleEffect } from "../../navigation/useVisibleEffect";
import { ScreenState } from "../../store/states";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { toSentenceCase } from "../../utils/toSentenceCase";
import { OrderCardV2 } from "../OrderCardV2";
import type { FilterChoice, OrderGroup } from "../OrderData";
import { OrderService } from "../OrderService";
import { useNotice } from "../useNotice";
import { useRefreshed } from "../useRefreshed";
import { countsOf, findOrders, hasOrders, type OrderRow, rowsOf } from "./orderGroups";
import { styles } from "./styles";

/**
 * Milliseconds without another letter before the search runs.
 */
const untilTyped = 250;
/**
 * Must equal what keyOf makes of the header of the group "completed", or scrollToCompleted finds
 * no row.
 */
const completedKey = "header completed";

/** The customer's orders: what is on its way first, then what has come. */
export const OrdersV2Screen: ScreenComponent = (props: ScreenProps) => {
  // Two quick presses on different orders would otherwise open two screens.
  const navigator = usePushOnce(props.navigator);
  const list = useRef<CompoundFlatListHandle>(null);
  // The key of the year, undefined until the first answer, which leaves the first choice to the
  // server. As a ref it can be set just before a reload and is read by that very request, without
  // waiting for a render.
  const year = useRef<string>(undefined);
  const [query, setQuery] = useState("");
  // What the list is filtered by. It follows query, the text in the field, only after the pause in
  // typing.
  const [filter, setFilter] = useState("");
  const { handler, referenceOf } = useVisibility();
  const { notice, notify } = useNotice();
  const { data, screenState, message, reload } = useRefreshed(
    async () => {
      const { data: answer } = await OrderService.getOrdersV2(year.current);
      // Keeps the wanted year if the answer still lists it under a name, else takes the first one.
      // With recent and 2025 on offer, undefined becomes "recent", and the next refresh asks for
      // that. An empty list of years leads back to undefined.
      year.current = chosenIn(present(answer?.filters?.year), year.current)?.key;
      return answer;
    },
    (answer) => AnalyticsZAT.trackPage("order_listing", countsOf(answer)),
  );
  useLiveHelpButton(navigator, "order_listing_page");

  // Tells the CMS modules whether the screen is in view; it turns false again when the customer
  // leaves it.
  const [isActiveScreen, setActiveScreen] = useState(false);
  useVisibleEffect(() => {
    setActiveScreen(true);
    return () => setActiveScreen(false);
  }, []);

  const groups = present(data?.dataGroups);
  const found = findOrders(groups, filter);
  // Sees the query, filter and groups of the latest render when the timer fires, although the
  // effect that starts the timer depends on the query alone. A refresh in between neither restarts
  // the wait nor leaves the search with old groups.
  const search = useEffectEvent(() => {
    // Ends the run that follows mounting and the one after clearSearch, when both are empty, so
    // neither is tracked as a search.
    if (query === filter) return;
    setFilter(query);
    // Works out the result for the new query itself, because found still belongs to the former
    // filter until the next render.
    AnalyticsZAT.track("search_order_listing", { fb: hasOrders(findOrders(groups, query)), fv: query });
    list.current?.flatListRef?.scrollToOffset({ offset: 0, animated: false });
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each letter begins the wait anew
  useEffect(() => {
    const timer = setTimeout(() => search(), untilTyped);
    return () => clearTimeout(timer);
  }, [query]);

  // Both are emptied together, so the full list is back at once instead of after the pause.
  const clearSearch = () => {
    setQuery("");
    setFilter("");
  };
  const years = present(data?.filters?.year);
  // Worked out again for the render, so the picker shows a year from the current list. If there
  // are no years it is undefined and the picker is left out.
  const chosen = chosenIn(years, year.current);
  const chooseYear = async (_name: string, index: number) => {
    // Read before the reload, since the position refers to the years now on the screen and the
    // answer may bring others.
    const key = years[index]?.key;
    year.current = key;
    clearSearch();
    const answer = await reload();
    // A reload that yields no answer isn't tracked, as there is no result to report.
    if (answer) {
      AnalyticsZAT.track("filter_order_listing", {
        fb: hasOrders(present(answer.dataGroups)),
        fv: key,
      });
    }
  };
  // Called by a card after a change to its order. The notice doesn't wait for the reload.
  const onUpdateOrder = (text: string, isError?: boolean) => {
    clearSearch();
    notify(text, isError);
    void reload();
  };
  const scrollToCompleted = () => list.current?.scrollToItemKey(completedKey);
  const modules = usePageRows(data?.cms?.data);

  // Search field and picker stand outside the FeedbackView, so they remain when a search finds
  // nothing. They need data, and they disappear on an error. The field has the year as its key, so
  // another year mounts a fresh one.
  return (
    <ScreenView>
      {data && screenState !== ScreenState.ERROR ? (
        <View style={styles.filters}>
          <SearchInput
            key={chosen?.key}
            value={query}
            onChangeText={setQuery}
            placeholder={I18n.t("find_items")}
            style={styles.search}
          />
          {chosen ? (
            <Picker
              accessibilityLabel={I18n.t("orders_period")}
              navigator={navigator}
              data={years.map(({ name }) => name)}
              selectedValue={chosen.name}
              onChange={chooseYear}
              style={styles.years}
            />
          ) : null}
        </View>
      ) : null}
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        renderLoader={() => <ProgressLoader />}
        errorView={{ message, buttonAction: reload }}
      >
        {() =>
          hasOrders(found) ? (
            <CompoundFlatList
              ref={list}
              offsetHeader="none"
              keyboardShouldPersistTaps="handled"
              viewabilityConfigCallbackPairs={handler.viewabilityConfigCallbackPairs}
              contentContainerStyle={styles.content}
              compoundData={[
                section<CmsModuleItem>({
                  data: modules,
                  keyExtractor: keyOfRow,
                  // Modules are numbered within their own section, and the reference made from the
                  // row's key lets useVisibility follow each one.
                  renderItem: (item, _index, indexInSection) => (
                    <Module
                      ref={referenceOf(keyOfRow(item))}
                      item={item}
                      index={indexInSection}
                      navigator={navigator}
                      canonicalUrl="/account-order-listing"
                      isActiveScreen={isActiveScreen}
                    />
                  ),
                }),
                section<OrderRow>({
                  data: rowsOf(found),
                  keyExtractor: keyOf,
                  // Headers and orders share one flat list; the header member tells them apart.
                  renderItem: (row) =>
                    "header" in row ? (
                      <GroupTitle group={row.header} />
                    ) : (
                      <OrderCardV2
                        navigator={navigator}
                        order={row.order}
                        groupType={row.groupType}
                        onUpdateOrder={onUpdateOrder}
                        scrollToCompleted={scrollToCompleted}
                        reviewPrompts={data?.reviewPrompts}
                      />
                    ),
                }),
              ]}
            />
          ) : (
            <Nothing />
          )
        }
      </FeedbackView>
      {notice}
      <SnackBarAnimated />
    </ScreenView>
  );
};
// A function, so the title is translated when the options are asked for.
OrdersV2Screen.options = () => ({ topBar: { title: { text: toSentenceCase(I18n.t("orders")) } } });

/** A year that the server no longer lists gives way to its first choice. */
const chosenIn = (years: readonly FilterChoice[], wanted?: string) =>
  years.find(({ key, name }) => name && key === wanted) ?? years[0];

/**
 * The group is part of an order's key, so the same number in two groups gives two different keys.
 * The narrowest number comes first, since several items or shipments may share an orderNr.
 */
const keyOf = (row: OrderRow) =>
  "header" in row
    ? `header ${row.header.dataGroup}`
    : `${row.groupType} ${row.order.itemNr || row.order.shipmentNr || row.order.orderNr}`;

/**
 * Only the group "processing" shows its count. It is the server's itemCount and not the number of
 * cards: two orders can stand under a count of 3.
 */
const GroupTitle = ({ group }: { group: OrderGroup }) => (
  <Text accessibilityRole="header" style={styles.title}>
    {group.title}
    {group.dataGroup === "processing" ? (
      <Text style={styles.count}> ({I18n.t("item", { count: group.itemCount })})</Text>
    ) : null}
  </Text>
);

/**
 * Stands in for the whole list, modules included, whenever no order is left to show, be it through
 * the search or the year.
 */
const Nothing = () => (
  <EmptyView
    image={ThemeManager.images.emptySearch}
    title={I18n.t("empty_filter_orders_title")}
    message={I18n.t("empty_filter_orders_text")}
  />
);
