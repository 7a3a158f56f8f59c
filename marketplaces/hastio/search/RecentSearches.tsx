/*
 * Shows the stored searches through the common listing, or nothing at all when there are none. The
 * state and the functions that change it come from the caller's useHTRecentSearch, so the caller
 * and this list work on the same searches.
 */
import { I18n } from "../../../src/i18n/I18n";
import type { ScreenNavigator } from "../../../src/navigation/ScreenNavigator";
import type { SearchedStore } from "../catalog/HTStoreData";
import { HTSearchResultsListing } from "./HTSearchResultsListing";
import type { useHTRecentSearch } from "./useHTRecentSearch";

/**
 * Typed by the hook's result, so callers can spread that result straight in.
 */
interface RecentSearchesProps extends ReturnType<typeof useHTRecentSearch> {
  navigator: ScreenNavigator;
  /**
   * Decides only where a pressed search runs; the list isn't filtered by it.
   */
  store?: SearchedStore;
}

/** What the customer searched for lately, in whichever store. */
export const RecentSearches = ({ recentSearches, navigator, store, ...change }: RecentSearchesProps) =>
  recentSearches.length > 0 ? (
    <HTSearchResultsListing
      data={recentSearches}
      navigator={navigator}
      title={I18n.t("ht_search_recent")}
      store={store}
      onAddSearchQuery={change.addSearchQuery}
      onRemoveSearchQuery={change.removeSearchQuery}
      onRemoveAllSearchQueries={change.removeAllSearchQuery}
    />
  ) : null;
