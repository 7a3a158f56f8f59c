/*
 * Takes the customer's text, asks for suggestions on each change and opens the results across all
 * stores. The text lives here as q and goes both to the bar and to the search hook, whose modules
 * fill the screen. While q is empty the footer offers recent and trending searches instead.
 * Submitting and pressing a trending tag go through the same search function, which stores the
 * text before navigating.
 */
import { useState } from "react";
import { Keyboard, View } from "react-native";
import { I18n } from "../../../../src/i18n/I18n";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { useSuggestionsAnnouncement } from "../../../../src/search/useSuggestionsAnnouncement";
import { HTWidgetType } from "../../codes";
import { HTModuleWrapper } from "../../home/HTModuleWrapper";
import { htNavigation } from "../../navigation/htNavigation";
import { HTSearchBar } from "../HTSearchBar";
import { RecentSearches } from "../RecentSearches";
import { styles } from "../styles";
import { useHTGlobalSearch } from "../useHTGlobalSearch";
import { useHTRecentSearch } from "../useHTRecentSearch";
import { TrendingSearches } from "./TrendingSearches";

/** The third tab: where the customer says what to look for around the corner. */
export const HTSearchScreen: ScreenComponent = ({ navigator }: ScreenProps) => {
  // data falls back to an empty list, so the flatMap and filter calls below work before the first
  // answer.
  const { data = [], query, isLoading, dispatchSearch } = useHTGlobalSearch({ type: "suggest", navigator });
  const recent = useHTRecentSearch();
  const { addSearchQuery } = recent;
  const [q, setQ] = useState<string>();

  // Updates the bar and the request together. A new text starts again at page 1, and undefined
  // asks for what is suggested without a text.
  const change = (text?: string) => {
    setQ(text);
    dispatchSearch({ type: "suggest", page: 1, q: text });
  };
  // Clears through change, so the suggestions are reset along with the text.
  const cancel = () => {
    change();
    Keyboard.dismiss();
  };
  // Saving isn't awaited, so the results open without waiting for it.
  const search = (text: string) => {
    void addSearchQuery(text);
    htNavigation(navigator).goToSearchResults(text);
  };
  // What is suggested before anything is typed is what others look for.
  const isTrending = !q && !query;
  // Modules without suggestions add nothing, and the lists of the others are joined into one.
  const trending = isTrending ? data.flatMap(({ suggestions = [] }) => suggestions) : [];
  // Takes the first list that each module has, in this order. An empty list counts as present,
  // since ?? passes over only null and undefined. One module with 3 suggestions and another with 2
  // products make 5.
  const found = data.flatMap(({ suggestions, products, stores, results }) => [
    ...(suggestions ?? products ?? stores ?? results ?? []),
  ]);
  // Is given the number of entries, not of modules.
  useSuggestionsAnnouncement(query ?? "", isLoading, found.length);
  // Suggestion modules are left out while trending, because their entries already stand as tags in
  // the footer and would show twice.
  const rows = isTrending ? data.filter(({ type }) => type !== HTWidgetType.SuggestionModule) : data;
  return (
    <View style={styles.screen}>
      <View style={styles.top}>
        <HTSearchBar
          searchQuery={q}
          placeholderText={I18n.t("ht_search_search_for_item")}
          onSearchQueryChange={change}
          viewClearButton
          goToSearchResults={search}
          navigator={navigator}
          autoFocusOnVisible
          onCancel={cancel}
        />
      </View>
      <HTModuleWrapper
        modules={rows}
        navigator={navigator}
        showHeaders
        onAddSearchQuery={addSearchQuery}
        footer={
          q ? undefined : (
            <>
              <RecentSearches {...recent} navigator={navigator} />
              <TrendingSearches data={trending} onPress={search} />
            </>
          )
        }
      />
    </View>
  );
};

HTSearchScreen.options = () => ({
  topBar: {
    drawBehind: false,
    title: {
      component: { name: "zarn.HTExperienceSwitcher", alignment: "center", passProps: { tab: 2 } },
    },
  },
});
