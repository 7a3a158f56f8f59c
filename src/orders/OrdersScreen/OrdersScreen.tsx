/*
 * Lists the customer's orders page by page, with filters by year and, in the daily shop, by
 * experience. The filters offered come with each answer; the state holds only positions in them,
 * and the keys at those positions go into the next request. Another choice changes the state, the
 * new keys are stored after the render, and then the list is loaded again. A parent that shows the
 * list as a tab can reload or scroll it through the ref.
 */
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from "react";
import { useWindowDimensions } from "react-native";
import { DailyOrderCard } from "../../../marketplaces/daily/DailyOrderCard";
import { DailyProcessingOrder } from "../../../marketplaces/daily/first/orders/DailyProcessingOrder";
import { OfCustomer } from "../../account/OfCustomer";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { usePages } from "../../api/usePages";
import { I18n } from "../../i18n/I18n";
import { EmptyView } from "../../kit/EmptyView";
import { FeedbackView } from "../../kit/FeedbackView";
import { FlatList, type FlatListHandle } from "../../kit/FlatList";
import { NextPage } from "../../kit/NextPage";
import { ProgressLoader } from "../../kit/ProgressLoader";
import { ScreenView } from "../../kit/ScreenView";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { usePushOnce } from "../../navigation/usePushOnce";
import { ThemeManager } from "../../theme/ThemeManager";
import { present } from "../../utils/present";
import { toSentenceCase } from "../../utils/toSentenceCase";
import { OrderCard } from "../OrderCard";
import type { FilterChoice } from "../OrderData";
import { OrderService } from "../OrderService";
import { DailyFilters } from "./DailyFilters";
import { YearFilter } from "./YearFilter";

/** For a screen that shows the list as one of its tabs. */
export interface OrdersHandle {
  /**
   * Asks again with the filters that are currently chosen.
   */
  loadOrders: () => void;
  scrollToTop: () => void;
}

export interface OrdersScreenProps extends ScreenProps {
  /** Stands in a screen of the daily shop, beneath its header. */
  isDaily?: boolean;
  ref?: Ref<OrdersHandle>;
}

/** A choice that a new answer no longer has gives way to the first one. */
const atOrFirst = (choices: readonly FilterChoice[], index: number) => (choices[index]?.name ? index : 0);

/** The customer's orders, page by page. */
export const OrdersScreen: ScreenComponent = (props: OrdersScreenProps) => (
  <OfCustomer navigator={props.navigator}>
    <Orders {...props} />
  </OfCustomer>
);
OrdersScreen.options = () => ({ topBar: { title: { text: toSentenceCase(I18n.t("orders")) } } });

/**
 * The ref arrives as an ordinary prop, since the outer component spreads its props onto this one.
 */
function Orders({ isDaily, ref, ...props }: OrdersScreenProps) {
  const navigator = usePushOnce(props.navigator);
  const list = useRef<FlatListHandle>(null);
  const { height } = useWindowDimensions();
  // Positions as the customer last picked them. They may point past the end of a newer answer's
  // lists, so what is shown and sent is the corrected year and experience below.
  const [chosen, setChosen] = useState({ year: 0, experience: 0 });
  // Kept in a ref because the filters are part of the answer to the very request that needs them.
  // It starts out empty, so the first request names no filter.
  const keys = useRef<{ year?: string; experience?: string }>({});
  const orders = usePages(
    (page) => OrderService.getOrders(keys.current.year, keys.current.experience, page),
    ({ orders }) => orders,
  );
  const { answer, entries, screenState, message, load, loadNextPage } = orders;
  const years = present(answer?.filters?.year);
  const experiences = present(answer?.filters?.experience);
  const year = atOrFirst(years, chosen.year);
  const experience = atOrFirst(experiences, chosen.experience);
  // Without a dependency list this runs after every render, so the keys also follow a new answer.
  // It has to stand before the effect that reloads: effects run in order, and loadOrders would
  // otherwise ask with the keys of the former choice.
  useEffect(() => {
    keys.current = { year: years[year]?.key, experience: experiences[experience]?.key };
  });
  // Takes no arguments, so whatever a card passes to onUpdateOrder is dropped and the list is
  // simply loaded again.
  const loadOrders = () => void load();

  useEffect(() => AnalyticsZAT.trackPage("orders"), []);
  useImperativeHandle(ref, () => ({
    loadOrders,
    // While the list isn't mounted, as during loading, this does nothing.
    scrollToTop: () => list.current?.flatListRef?.scrollToOffset({ offset: 0, animated: true }),
  }));

  // The effect below also runs on mounting, when no choice has been made yet. Skipping that run
  // avoids a second request beside the first one.
  const isFirst = useRef(true);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another choice asks for other orders
  useEffect(() => {
    if (!isFirst.current) loadOrders();
    isFirst.current = false;
  }, [chosen]);
  const choose = (change: Partial<typeof chosen>) => {
    // Built on the corrected positions, not on the stored ones. If position 3 is stored and the
    // server now lists two years, year is 0: choosing 0 changes nothing, and choosing 1 stores 1
    // with the experience that is shown.
    const next = { year, experience, ...change };
    // The reload hangs on the identity of the stored object, so setting an equal one would still
    // load the list again.
    if (next.year !== year || next.experience !== experience) setChosen(next);
  };

  // The daily shop uses them in its empty view too, if either position is above 0, so that a
  // filter which matches nothing can be taken back.
  const filters = Marketplace.isDaily() ? (
    <DailyFilters {...{ years, year, experiences, experience }} onChange={choose} />
  ) : (
    <YearFilter {...{ navigator, years, year }} onChange={choose} />
  );
  const offsetHeader = isDaily ? "none" : undefined;
  return (
    <ScreenView offsetHeader={offsetHeader}>
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        renderLoader={() => <ProgressLoader offsetHeader="none" />}
        errorView={{ message, buttonAction: loadOrders }}
        emptyView={{
          type: "ORDERS",
          isVisible: entries.length === 0,
          renderCustomView: Marketplace.isDaily()
            ? () => (
                <>
                  {year + experience > 0 ? filters : null}
                  <EmptyView
                    image={ThemeManager.images.dailyEmptyOrderFilter}
                    title={I18n.t("daily_empty_order_title")}
                    message={I18n.t("daily_empty_order_text")}
                  />
                </>
              )
            : undefined,
        }}
      >
        {() => (
          <>
            <DailyProcessingOrder />
            {filters}
            <FlatList
              ref={list}
              data={entries}
              keyExtractor={({ orderNr }, index) => `${orderNr}-${index}`}
              offsetHeader="none"
              initialNumToRender={6}
              estimatedItemSize={height / 4}
              onEndReached={() => void loadNextPage()}
              ListFooterComponent={<NextPage pages={orders} />}
              renderItem={({ item }) => {
                // The review prompts belong to the answer as a whole, so every card gets the same
                // ones.
                const shared = { order: item, reviewPrompts: answer?.reviewPrompts, navigator };
                return Marketplace.isDaily() ? (
                  <DailyOrderCard {...shared} onUpdateOrder={loadOrders} />
                ) : (
                  <OrderCard {...shared} onUpdateOrder={loadOrders} />
                );
              }}
            />
          </>
        )}
      </FeedbackView>
    </ScreenView>
  );
}
