import { useEffect, useEffectEvent } from "react";
import { View } from "react-native";
import { NavigationUtil } from "../../../../src/analytics/NavigationUtil";
import { usePages } from "../../../../src/api/usePages";
import { I18n } from "../../../../src/i18n/I18n";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { FlatList } from "../../../../src/kit/FlatList";
import { Loader } from "../../../../src/kit/Loader";
import { ScreenView } from "../../../../src/kit/ScreenView";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { LinkRow } from "../../../../src/orders/LinkRow";
import { ScreenState } from "../../../../src/store/states";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { GroceryOrderService } from "../GroceryOrderService";
import { wire } from "../wire";
import { GroceryOrderCard } from "./GroceryOrderCard";

/** The newest first, and above them the way to complain about one. */
export function OrderList({ navigator }: { navigator: ScreenNavigator }) {
  const pages = usePages(GroceryOrderService.getOrders, wire.ordersIn);
  const { entries, screenState, message, isLoadingPage, load, loadNextPage } = pages;
  const refresh = () => void load(ScreenState.REFRESHING);

  // Who comes back wants to know how far an order is by now.
  const comeBack = useEffectEvent(() => {
    if (screenState === ScreenState.SUCCESS) refresh();
  });
  useEffect(() => {
    const subscription = navigator.onAppear(() => comeBack());
    return () => subscription.remove();
  }, [navigator]);

  const openComplaints = () =>
    void oneAtATime(navigator).showModal({
      screen: "zarn.GroceryComplaintsScreen",
      options: NavigationUtil.getNonFullScreenModalOptions(),
    });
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
            estimatedItemSize={290}
            onRefresh={refresh}
            refreshing={screenState === ScreenState.REFRESHING}
            onEndReached={() => void loadNextPage()}
            contentContainerStyle={styles.content}
            renderItem={({ item, index }) => (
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
                <GroceryOrderCard order={item} navigator={navigator} onUpdateOrder={refresh} />
              </>
            )}
          />
        )}
      </FeedbackView>
      {isLoadingPage ? (
        <View style={styles.loader}>
          <Loader />
        </View>
      ) : null}
    </ScreenView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: "$groceryWhiteLilacColor" },
  content: { paddingBottom: 24 },
  complaints: { paddingHorizontal: "$edgeSpacing", backgroundColor: "$whiteColor" },
  loader: { position: "absolute", bottom: 8, start: 0, end: 0 },
});
