/*
 * Lists the categories of a catalog that it is handed, and narrows them while the customer types.
 * Each change of the text goes into query, findCategories works out the list anew, and the grid
 * draws it. Nothing is fetched here.
 */
import { useEffect, useMemo, useState } from "react";
import { AnalyticsZAT } from "../../analytics/AnalyticsZAT";
import { I18n } from "../../i18n/I18n";
import { ScreenView } from "../../kit/ScreenView";
import { SearchInput } from "../../kit/SearchInput";
import { oneAtATime } from "../../navigation/oneAtATime";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { StyleSheet } from "../../theme/StyleSheet";
import type { GiftCardCatalog } from "../GiftCardData";
import { GiftCardsCategoryGridList } from "../GiftCardsCategoryGridList";
import { findCategories } from "./findCategories";

export interface GiftCardsSearchByCategoryScreenProps extends ScreenProps {
  /**
   * Without a catalog, or without a category list in it, only the search field is drawn.
   */
  giftCardsCatalog?: GiftCardCatalog;
}

/** Every occasion that there are gift cards for. */
export const GiftCardsSearchByCategoryScreen: ScreenComponent<GiftCardsSearchByCategoryScreenProps> = ({
  navigator,
  giftCardsCatalog = {},
}) => {
  const [query, setQuery] = useState("");
  // The initializer runs once, so all renders share one wrapper around the navigator. A new one on
  // each render would forget a tap that is still being dealt with.
  const [taps] = useState(() => oneAtATime(navigator));
  const { category_list: categories } = giftCardsCatalog;
  // An empty result is still a list, so the grid stays and gets no categories. Only a missing list
  // hides it.
  const found = useMemo(() => categories && findCategories(categories, query), [categories, query]);
  // The empty dependencies make this count once per opening, not once per letter typed.
  useEffect(() => AnalyticsZAT.track("giftcard_search_page"), []);
  return (
    <ScreenView>
      <SearchInput
        placeholder={I18n.t("gc_search_by_category")}
        onChangeText={setQuery}
        style={styles.search}
      />
      {found ? (
        <GiftCardsCategoryGridList
          isSearch
          navigator={taps}
          giftCardsCatalog={giftCardsCatalog}
          categoryList={found}
        />
      ) : null}
    </ScreenView>
  );
};

// A function, so the title is translated when the options are asked for and not when the module
// loads.
GiftCardsSearchByCategoryScreen.options = () => ({
  topBar: { title: { text: I18n.t("gc_search_by_category"), alignment: "right" } },
  bottomTabs: { visible: false, drawBehind: true },
});

const styles = StyleSheet.create({
  search: {
    marginHorizontal: 18,
    marginVertical: 16,
    borderRadius: 4,
    borderColor: "transparent",
    backgroundColor: "$lightGrayColor",
  },
});
