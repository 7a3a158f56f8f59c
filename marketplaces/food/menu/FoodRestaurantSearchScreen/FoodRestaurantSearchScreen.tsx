/*
 * Searches the dishes of one menu as the customer types and lists the hits as rows that can be
 * added to the basket. The texts are indexed once, and each change of the query runs against that
 * index. Presses go to the handler from the props together with callbacks that update or clear the
 * session held here, from which the rows get their lines.
 */
import { useCallback, useMemo, useState } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { I18n } from "../../../../src/i18n/I18n";
import { Button } from "../../../../src/kit/Button";
import { EmptyView } from "../../../../src/kit/EmptyView";
import { FlatList } from "../../../../src/kit/FlatList";
import { ScreenView } from "../../../../src/kit/ScreenView";
import { SearchInput } from "../../../../src/kit/SearchInput";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { present } from "../../../../src/utils/present";
import { useLatest } from "../../../../src/utils/useLatest";
import type { FoodCheckoutSessionData } from "../../FoodCheckoutSessionData";
import type { FoodRestaurantMappedData } from "../../FoodRestaurantData";
import { FoodHeightsUtil } from "../../FoodUtils";
import { FoodMenuItemWithAdd, type OnPressMenuItem } from "../FoodMenuItemWithAdd";
import { useLinesByItem } from "../useLinesByItem";
import { createFuzzySearch } from "./createFuzzySearch";

export interface FoodRestaurantSearchScreenProps extends ScreenProps {
  data: Pick<FoodRestaurantMappedData, "restaurant" | "menuItemsMap">;
  checkoutSessionData?: FoodCheckoutSessionData;
  onPressMenuItem: OnPressMenuItem;
}

/**
 * Higher scores are too far off to show. A name has full trust, so its words may be off by 0.3 on
 * average; a description is trusted at 0.9, which leaves it about 0.22.
 */
const worstScore = 0.3;

/** Every dish where it stands on the menu; one in two courses stands there twice. */
function createMenuSearch({ restaurant, menuItemsMap }: FoodRestaurantSearchScreenProps["data"]) {
  // In the order of the menu, with repeats: a dish in two courses can be hit twice, which is why
  // the list's keys end with the index.
  const codes = present(restaurant.menu?.categories).flatMap(({ items }) => present(items));
  // The name weighs twice as much as the description, so an equally good match in a name comes
  // first.
  const search = createFuzzySearch(present(codes.map((itemCode) => menuItemsMap[itemCode])), [
    { read: ({ name }) => name, weight: 2 },
    { read: ({ itemDesc }) => itemDesc, weight: 1 },
  ]);
  // Filtering keeps the order of the search, the best first.
  return (query: string) =>
    search(query)
      .filter(({ score }) => score <= worstScore)
      .map(({ item }) => item);
}

/** Finds dishes of a menu while the customer types. */
export function FoodRestaurantSearchScreen(props: FoodRestaurantSearchScreenProps) {
  const { navigator, data, onPressMenuItem } = props;
  const { outletCode, itemExclusionTitle, isAcceptingOrders } = data.restaurant;
  const [query, setQuery] = useState("");
  // The prop is the starting value; from then on the session changes through the callbacks handed
  // over with a press.
  const [session, setSession] = useState(props.checkoutSessionData);
  const linesOf = useLinesByItem(session?.items);
  // The initializer runs on the first render alone, so typing doesn't split all the names and
  // descriptions into words again.
  const [search] = useState(() => createMenuSearch(data));
  // An empty query has no words and gives no hits, so the list appears once something matches.
  const hits = useMemo(() => search(query), [search, query]);

  // Lets the handler below report the current query without depending on it; otherwise each typed
  // letter would give all rows a new handler.
  const latestQuery = useLatest(query);
  const open = useCallback<OnPressMenuItem>(
    (itemCode) => {
      // The second argument takes a new session and the third drops it. Once it is dropped, the
      // lines are looked up in nothing.
      const change = onPressMenuItem(itemCode, setSession, () => setSession(undefined));
      AnalyticsZAT.track("menu_search_click", { st: latestQuery.current, ic: itemCode, oc: outletCode });
      // The handler's result goes back to the row that was pressed.
      return change;
    },
    [onPressMenuItem, outletCode],
  );

  // The search field stays mounted while the body switches between list and empty view, so it
  // keeps its text and focus. The empty view stays hidden until something has been typed.
  return (
    <ScreenView offsetHeader="statusbar">
      <View style={styles.header}>
        <SearchInput
          autoFocus
          placeholder={I18n.t("food_restaurant_search")}
          returnKeyType="done"
          onChangeText={setQuery}
          style={styles.input}
        />
        <Button
          title={I18n.t("common_cancel")}
          onPress={() => void navigator.dismissModal()}
          textStyle={styles.cancel}
        />
      </View>
      <View style={styles.body}>
        {hits.length > 0 ? (
          <FlatList
            isKeyboardAware
            offsetHeader="none"
            keyboardShouldPersistTaps="handled"
            data={hits}
            keyExtractor={({ itemCode }, index) => `${itemCode}-${index}`}
            renderItem={({ item, index }) => (
              <FoodMenuItemWithAdd
                item={item}
                itemCode={item.itemCode}
                sessionItems={linesOf(item.itemCode)}
                height={FoodHeightsUtil.getCategoryItemHeight(item, true)}
                isLast={index === hits.length - 1}
                onPress={open}
                itemExclusionLabel={itemExclusionTitle}
                isSearch
                isClosed={isAcceptingOrders === false}
              />
            )}
          />
        ) : (
          <EmptyView
            isVisible={query !== ""}
            type={EmptyView.TYPES.SEARCH}
            title={I18n.t("food_menu_empty_view_search_title")}
            message={I18n.t("food_menu_empty_view_search_message")}
          />
        )}
      </View>
    </ScreenView>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: "row",
    alignItems: "center",
    gap: 12,
    paddingHorizontal: "$edgeSpacing",
    paddingVertical: 10,
    backgroundColor: "$whiteColor",
  },
  input: { flex: 1 },
  cancel: { fontSize: "$appFontSubhead", color: "$accentColor" },
  body: { flex: 1, backgroundColor: "$foodLightGray" },
});
