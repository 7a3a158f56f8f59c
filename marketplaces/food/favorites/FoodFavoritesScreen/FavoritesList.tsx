/*
 * Lists the customer's favourite restaurants page by page and decides when the list must be loaded
 * again. It compares the favourite codes in the store with those that were current at the last
 * refresh. A newly liked restaurant reloads the list if the screen is visible; a lost heart waits
 * until the screen appears again. A catalogue reload or a pull refreshes it in either case.
 */
import { useEffect, useEffectEvent, useRef } from "react";
import { View } from "react-native";
import { usePages } from "../../../../src/api/usePages";
import { I18n } from "../../../../src/i18n/I18n";
import { EmptyView } from "../../../../src/kit/EmptyView";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { FlatList } from "../../../../src/kit/FlatList";
import { NextPage } from "../../../../src/kit/NextPage";
import { EventEmitter } from "../../../../src/links/EventEmitter";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { ScreenState } from "../../../../src/store/states";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import { FoodFavoritesService } from "../../FoodFavoritesService";
import { OutletCard } from "../../OutletCard";

const AT_ONCE = 20;

/**
 * Renames the server's nbPages to totalPages, the shape that the paging hook is given.
 */
async function getPage(page: number) {
  const { data } = await FoodFavoritesService.getFavorites(page, AT_ONCE);
  return { data: { results: data.data.results, totalPages: data.data.nbPages } };
}

/** The restaurants that the customer likes. One that loses its heart stays until the customer comes back. */
export function FavoritesList({ navigator }: { navigator: ScreenNavigator }) {
  const restaurants = usePages(getPage, ({ results }) => results);
  const { entries, screenState, message, load, loadNextPage } = restaurants;
  const codes = useAppSelector(({ foodFavorites }) => foodFavorites.restaurantCodes);
  // The codes as they were at the last refresh, or at mounting. A ref, since changing it should
  // not render anything.
  const shownCodes = useRef(codes);
  // The codes are noted before loading, so the same set does not start a second refresh.
  const refresh = useEffectEvent(() => {
    shownCodes.current = codes;
    void load(ScreenState.REFRESHING);
  });
  // Compares by identity, so any new codes object since the last refresh counts, removals
  // included.
  const comeBack = useEffectEvent(() => {
    if (shownCodes.current !== codes) refresh();
  });
  // The answer to a tap on the home may come after the list has.
  const follow = useEffectEvent((latest: typeof codes) => {
    // Only additions matter here. With Wok noted, losing it or getting it back reloads nothing,
    // while a further code does. If the screen is hidden, the noted codes stay old and comeBack
    // catches up.
    const hasMore = Object.keys(latest).some((code) => !shownCodes.current[code]);
    if (hasMore && navigator.screenIsCurrentlyVisible()) refresh();
  });
  // The run after mounting finds the codes it started with and does nothing.
  useEffect(() => follow(codes), [codes]);
  useEffect(() => {
    // The handlers are effect events and read the latest codes, so changed codes need no new
    // subscription.
    const subscriptions = [
      navigator.onAppear(() => comeBack()),
      EventEmitter.onCatalogReload(() => refresh()),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [navigator]);

  // Only a finished load may claim that there are no favourites; loading and failing go to the
  // feedback view.
  if (screenState === ScreenState.SUCCESS && entries.length === 0) {
    return (
      <EmptyView
        title={I18n.t("food_favorites_none")}
        message={I18n.t("food_favorites_empty")}
        image={ThemeManager.icons.favoritesTab}
      />
    );
  }
  return (
    <FeedbackView
      state={screenState}
      offsetHeader="none"
      errorView={{ message, buttonAction: () => void load() }}
    >
      {() => (
        <FlatList
          data={entries}
          keyExtractor={({ outletCode }, index) => `${outletCode}-${index}`}
          offsetHeader="none"
          estimatedItemSize={240}
          onRefresh={refresh}
          refreshing={screenState === ScreenState.REFRESHING}
          onEndReached={() => void loadNextPage()}
          contentContainerStyle={styles.list}
          renderItem={({ item }) => (
            <View style={styles.restaurant}>
              <OutletCard item={item} navigator={navigator} />
            </View>
          )}
          ListFooterComponent={<NextPage pages={restaurants} />}
        />
      )}
    </FeedbackView>
  );
}

const styles = StyleSheet.create({
  list: { paddingTop: 15, backgroundColor: "$whiteColor" },
  restaurant: { paddingHorizontal: "$edgeSpacing", paddingBottom: 20 },
});
