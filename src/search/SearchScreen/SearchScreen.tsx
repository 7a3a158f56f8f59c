/*
 * Lays out the search and wires it to `useSearch`, which holds the state. Typing goes to
 * `changeText`, which stores the text and asks for suggestions; while the field is empty the rows
 * are the recent searches instead. Submitting from the bar or from a row ends in the same
 * `submit`, with the row adding its position. Store suggestions and banners are the list's header,
 * so they scroll with the rows, and the hint takes the place of rows when there are none and
 * nothing is loading.
 */
import { useCallback } from "react";
import { View } from "react-native";
import { lazyModule } from "../../cms/lazyModule";
import { FeedbackView } from "../../kit/FeedbackView";
import { FlatList } from "../../kit/FlatList";
import { Header } from "../../kit/Header";
import { Loader } from "../../kit/Loader";
import { ScreenView } from "../../kit/ScreenView";
import { Marketplace } from "../../marketplace/Marketplace";
import type { ScreenComponent, ScreenProps } from "../../navigation/screens";
import { BrandUtil } from "../../stores/BrandUtil";
import { useLatest } from "../../utils/useLatest";
import { RecentSearchesHeader } from "../RecentSearchesHeader";
import { SearchBar } from "../SearchBar";
import { useSuggestionsAnnouncement } from "../useSuggestionsAnnouncement";
import { ScopeButton } from "./ScopeButton";
import { SearchHint } from "./SearchHint";
import { type SearchItem, SearchRow } from "./SearchRow";
import { StoreSuggestions } from "./StoreSuggestions";
import { styles } from "./styles";
import { useSearch } from "./useSearch";
import { VipBanner } from "./VipBanner";

/**
 * Cuts recent searches and suggestions alike: of eight, the first five are shown.
 */
const MOST_IN_DAILY = 5;

/**
 * The import sits inside a function, so loading this screen doesn't by itself load the daily
 * module.
 */
const DailyMyItems = lazyModule(
  async () => (await import("../../../marketplaces/daily/first/home/DailyMyItems")).DailyMyItems,
);

/** Searches the main shop and the daily one, with recent searches to repeat and suggestions while typing. */
export const SearchScreen: ScreenComponent = ({ navigator, screenTabIndex = 0 }: ScreenProps) => {
  const search = useSearch(navigator, screenTabIndex);
  const { query, recentSearches, suggestions } = search;
  // The rows stay as they are while the customer types.
  const latest = useLatest(search);
  // The empty dependencies keep this function the same across renders, so typing alone gives the
  // list no new renderer. It would therefore go on using the first render's `search`, with its
  // empty query and first scope, if it didn't read `latest.current` at the time of the press. The
  // index starts at 0 and positions at 1, as 0 stands for the keyboard.
  const renderItem = useCallback(
    ({ item, index }: { item: SearchItem; index: number }) => (
      <SearchRow
        item={item}
        onSearch={(text, category) => latest.current.submit(text, index + 1, category)}
        onSetSearch={(text) => latest.current.setQuery(text)}
      />
    ),
    [],
  );

  const all: readonly SearchItem[] = query ? suggestions : recentSearches;
  const items = Marketplace.isDaily() ? all.slice(0, MOST_IN_DAILY) : all;
  // Counts after the cut, so the number fits what is on the screen: five rows and two stores make
  // 7. The second argument is true while there is no valid result to count, either because it is
  // loading or because it failed.
  useSuggestionsAnnouncement(
    query,
    search.isLoading || search.message !== "",
    items.length + search.stores.length,
  );
  // Rows are keyed by position because a text can occur twice, for instance once in each of two
  // categories. Taps are "handled" so that the first one reaches a row while the keyboard is open,
  // instead of just closing it.
  return (
    <ScreenView offsetHeader="none" isKeyboardAware>
      <Header>
        <SearchBar
          active
          type="cancel"
          navigator={navigator}
          tab={screenTabIndex}
          value={query}
          onChangeText={search.changeText}
          onSubmit={(text) => search.submit(text)}
          renderStoreSelection={() => <ScopeButton navigator={navigator} {...search} />}
        />
      </Header>
      <View style={styles.strip}>{search.isLoading && <Loader size={22} />}</View>
      <FeedbackView message={search.message} offsetHeader="none">
        {() => (
          <FlatList
            data={items}
            renderItem={renderItem}
            offsetHeader="none"
            keyExtractor={(_item, index) => String(index)}
            keyboardShouldPersistTaps="handled"
            keyboardDismissMode="interactive"
            ListEmptyComponent={
              search.isLoading ? null : (
                <SearchHint
                  query={query}
                  hasFailed={search.message !== ""}
                  onSearch={() => search.submit(query)}
                />
              )
            }
            ListHeaderComponent={
              <>
                {Marketplace.isZarn() && <VipBanner navigator={navigator} />}
                <StoreSuggestions
                  stores={search.stores}
                  onPress={(url) => BrandUtil.goToBrandStore(navigator, url)}
                />
                {!query && recentSearches.length > 0 && <RecentSearchesHeader onClear={search.clear} />}
              </>
            }
          />
        )}
      </FeedbackView>
      {Marketplace.isDaily() ? <DailyMyItems navigator={navigator} /> : null}
    </ScreenView>
  );
};
