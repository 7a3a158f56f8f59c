/*
 * Draws the categories tab as two lists side by side: the main categories, and the blocks of the
 * chosen one. The menu comes from the store: the first appearance of the screen dispatches the
 * load, and FeedbackView then picks the loader, the error, the empty view or the lists from that
 * state. A press in the side list changes only local state, from which the shown category is
 * derived on each render. Visited categories are read from storage separately, so neither load
 * waits for the other.
 */
import { useEffect, useRef, useState } from "react";
import { View } from "react-native";
import { Analytics } from "../../analytics/Analytics";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { FeedbackView } from "../../kit/FeedbackView";
import { FlatList, type FlatListHandle } from "../../kit/FlatList";
import { ScreenView } from "../../kit/ScreenView";
import { EventEmitter } from "../../links/EventEmitter";
import { Marketplace } from "../../marketplace/Marketplace";
import { TabBarItemIndex } from "../../marketplace/TabBarItemIndex";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { SearchBarButton } from "../../search/SearchBarButton";
import { useAppDispatch, useAppSelector } from "../../store/AppHooks";
import { present } from "../../utils/present";
import { CategoriesActions } from "../CategoriesActions";
import { CategoriesUtil } from "../CategoriesUtil";
import type { MainCategory } from "../CategoryMenuData";
import { Block } from "./blocks/Block";
import { MainCategoryButton } from "./MainCategoryButton";
import { MenuLoader } from "./MenuLoader";
import { styles } from "./styles";

/** The categories tab: the main categories at its side, and what belongs to the chosen one. */
export const CategoriesScreen: ScreenComponent = ({ navigator }: ScreenProps) => {
  const dispatch = useAppDispatch();
  const { items, screenState, isRefreshing, message } = useAppSelector(({ categories }) => categories);
  // Holds the name and not the object, so the choice survives a refresh that brings new objects.
  const [selectedName, setSelectedName] = useState<string>();
  const list = useRef<FlatListHandle>(null);
  // Before a choice, or when a refresh has dropped the chosen name, the first category is shown.
  // With an empty menu this is undefined, hence the optional chaining below.
  const shown = items.find(({ name }) => name === selectedName) ?? items[0];

  // A failed read is swallowed, as the menu works without a history; the store then keeps the list
  // it had.
  useEffect(() => {
    CategoriesUtil.getRecentCategories()
      .then((urls) => dispatch(CategoriesActions.setRecentCategories(urls)))
      .catch(() => undefined);
  }, [dispatch]);

  useEffect(() => {
    // Lives as long as the subscriptions, so returning to the tab doesn't load the menu again.
    let hasAppeared = false;
    const subscriptions = [
      navigator.onAppear(() => {
        if (!hasAppeared) dispatch(CategoriesActions.getCategoriesList());
        hasAppeared = true;
        // Outside the guard above, so each appearance counts as a page view, not just the first.
        if (Marketplace.isZarn()) AnalyticsZAT.trackPage("category", { curl: "/category" });
      }),
      EventEmitter.onScrollToTop(() => {
        // The event doesn't say which screen it is for, so a hidden one must ignore it.
        if (!navigator.screenIsCurrentlyVisible()) return;
        // The list is mounted only inside FeedbackView's content, so the ref may still be null.
        list.current?.flatListRef?.scrollToOffset({ offset: 0, animated: true });
      }),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, [navigator, dispatch]);

  const load = () => void dispatch(CategoriesActions.getCategoriesList());
  const select = ({ name = "", code = "" }: MainCategory) => {
    Analytics.trackTouch({ eventAction: "touch_category", eventLabel: code });
    AnalyticsZAT.track("category_tab_click", { code, name });
    setSelectedName(name);
  };

  // The side list needs extraData because a new choice leaves its data unchanged. The other list
  // is keyed by the shown name, so another choice mounts a new one, which starts at the top with
  // its submenus closed.
  return (
    <ScreenView>
      <SearchBarButton navigator={navigator} hideForSingleExperience style={styles.search} />
      <FeedbackView
        state={screenState}
        offsetHeader="none"
        renderLoader={() => <MenuLoader />}
        errorView={{ message, buttonAction: load }}
        emptyView={{ isVisible: items.length === 0, buttonAction: load }}
      >
        {() => (
          <View style={styles.menu}>
            <FlatList
              accessibilityRole="tablist"
              data={items}
              extraData={shown}
              offsetHeader="none"
              showsVerticalScrollIndicator={false}
              keyExtractor={({ name }, index) => `${name}-${index}`}
              renderItem={({ item }) => (
                <MainCategoryButton
                  category={item}
                  isSelected={item.name === shown?.name}
                  onPress={() => select(item)}
                />
              )}
              style={styles.side}
            />
            <FlatList
              key={shown?.name}
              ref={list}
              data={present(shown?.items)}
              offsetHeader="none"
              showsVerticalScrollIndicator={false}
              keyExtractor={({ name }, index) => (name ? `${name}-${index}` : String(index))}
              renderItem={({ item }) => (
                <Block category={item} menuName={shown?.name} navigator={navigator} />
              )}
              refreshing={isRefreshing}
              onRefresh={() => void dispatch(CategoriesActions.refreshCategoriesList())}
              contentContainerStyle={styles.content}
            />
          </View>
        )}
      </FeedbackView>
    </ScreenView>
  );
};

CategoriesScreen.options = (_, context) => ({
  topBar: {
    title: {
      component: {
        name: Marketplace.getExperienceSwitcherCompNameFromContext(context),
        alignment: "center",
        passProps: { tab: TabBarItemIndex.CATEGORIES },
      },
    },
  },
});
