import { type ReactNode, useEffect, useEffectEvent } from "react";
import type { StyleProp, ViewStyle } from "react-native";
import { FeedbackView } from "../kit/FeedbackView";
import { FlatList } from "../kit/FlatList";
import { NextPage } from "../kit/NextPage";
import { ScreenView } from "../kit/ScreenView";
import type { ScreenNavigator } from "../navigation/ScreenNavigator";
import { ScreenState } from "../store/states";

/** What a hook such as `usePages` tells of the orders. */
interface Pages<Order> {
  entries: readonly Order[];
  screenState: ScreenState;
  message: string;
  isLoadingPage: boolean;
  pageError?: string;
  load: (screenState?: ScreenState) => Promise<void>;
  loadNextPage: () => Promise<void>;
}

interface Props<Order> {
  pages: Pages<Order>;
  navigator: ScreenNavigator;
  /** Off where who comes back would lose their place. */
  canRefreshOnReturn?: boolean;
  renderItem: (order: Order, index: number) => ReactNode;
  /** Where a shop says in its own way that there are none. */
  renderEmpty?: () => ReactNode;
  /** About as high as one is. */
  itemHeight: number;
  style?: StyleProp<ViewStyle>;
}

/** A shop's orders, page by page. Who comes back wants to know how far they are by now. */
export function PagedOrders<Order extends { orderNr: string }>(props: Props<Order>) {
  const { pages, navigator, canRefreshOnReturn = true, renderItem, renderEmpty, itemHeight, style } = props;
  const { entries, screenState, message, load, loadNextPage } = pages;
  const refresh = () => void load(ScreenState.REFRESHING);
  const comeBack = useEffectEvent(() => {
    if (screenState === ScreenState.SUCCESS && canRefreshOnReturn) refresh();
  });
  useEffect(() => {
    const subscription = navigator.onAppear(() => comeBack());
    return () => subscription.remove();
  }, [navigator]);

  const isEmpty = entries.length === 0;
  return (
    <ScreenView style={style}>
      <FeedbackView
        // What says that there is nothing stays while that is checked.
        state={isEmpty && screenState === ScreenState.REFRESHING ? ScreenState.SUCCESS : screenState}
        offsetHeader="none"
        errorView={{ message, buttonAction: () => void load() }}
        emptyView={{ type: "ORDERS", isVisible: isEmpty, renderCustomView: renderEmpty }}
      >
        {() => (
          <FlatList
            data={entries}
            keyExtractor={({ orderNr }, index) => `${orderNr}-${index}`}
            offsetHeader="none"
            estimatedItemSize={itemHeight}
            onRefresh={refresh}
            refreshing={screenState === ScreenState.REFRESHING}
            onEndReached={() => void loadNextPage()}
            ListFooterComponent={<NextPage pages={pages} />}
            renderItem={({ item, index }) => renderItem(item, index)}
          />
        )}
      </FeedbackView>
    </ScreenView>
  );
}
