import { useEffect, useEffectEvent } from "react";
import { View } from "react-native";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { FlatList } from "../../../../src/kit/FlatList";
import { Loader } from "../../../../src/kit/Loader";
import { ScreenView } from "../../../../src/kit/ScreenView";
import { Text } from "../../../../src/kit/Text";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { ScreenState } from "../../../../src/store/states";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { FoodDateUtil } from "../../FoodDateUtil";
import type { FoodMyOrderData } from "../FoodMyOrderData";
import { FoodMyOrderItem } from "./FoodMyOrderItem";
import { ORDERS_AT_ONCE, useOrders } from "./useOrders";

interface Props {
  navigator: ScreenNavigator;
  customerCode?: string | number;
}

const yearOf = (order?: FoodMyOrderData) => FoodDateUtil.format(order?.createdAt, "YYYY");

/** The customer's orders, the newest first, under the years in which they were placed. */
export function OrderList({ navigator, customerCode }: Props) {
  const { entries, screenState, message, isLoadingPage, load, loadNextPage } = useOrders(customerCode);

  // Who comes back wants to know how far a meal is by now, but not to lose their place further down.
  const refresh = useEffectEvent(() => {
    const isAtBegin = entries.length <= ORDERS_AT_ONCE;
    if (screenState === ScreenState.SUCCESS && isAtBegin) void load(ScreenState.REFRESHING);
  });
  useEffect(() => {
    const subscription = navigator.onAppear(() => refresh());
    return () => subscription.remove();
  }, [navigator]);

  const isEmpty = entries.length === 0;
  return (
    <ScreenView style={styles.screen}>
      <FeedbackView
        // What says that there is nothing stays while that is checked.
        state={isEmpty && screenState === ScreenState.REFRESHING ? ScreenState.SUCCESS : screenState}
        offsetHeader="none"
        errorView={{ message, buttonAction: () => void load() }}
        emptyView={{ type: "ORDERS", isVisible: isEmpty }}
      >
        {() => (
          <FlatList
            data={entries}
            keyExtractor={({ orderNr }, index) => `${orderNr}-${index}`}
            offsetHeader="none"
            estimatedItemSize={120}
            onRefresh={() => void load(ScreenState.REFRESHING)}
            refreshing={screenState === ScreenState.REFRESHING}
            onEndReached={() => void loadNextPage()}
            renderItem={({ item, index }) => (
              <>
                {yearOf(item) === yearOf(entries[index - 1]) ? null : (
                  <Text accessibilityRole="header" style={styles.heading}>
                    {yearOf(item)}
                  </Text>
                )}
                <FoodMyOrderItem order={item} navigator={navigator} />
              </>
            )}
          />
        )}
      </FeedbackView>
      {isLoadingPage ? (
        <View style={styles.pageLoader}>
          <Loader />
        </View>
      ) : null}
    </ScreenView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: "$lightGrayColor" },
  heading: {
    paddingTop: 20,
    paddingBottom: 10,
    paddingHorizontal: "$edgeSpacing",
    borderBottomWidth: 1,
    borderColor: "$foodBrightGray",
    fontSize: "$appFontTitleSmall",
    fontWeight: "bold",
    color: "$foodChineseBlack",
    backgroundColor: "$whiteColor",
  },
  pageLoader: { position: "absolute", bottom: 8, start: 0, end: 0 },
});
