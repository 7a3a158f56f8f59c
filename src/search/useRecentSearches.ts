/*
 * Gives a component the recent searches in the store, with functions to record, remove and clear
 * them. An effect fills an empty store from storage. `record` and `remove` first wait for that
 * read, then work from the list the store holds at that moment and pass `change` along as the way
 * back into the store.
 */
import { useCallback, useEffect, useRef } from "react";
import { useStore } from "react-redux";
import { useAppSelector } from "../store/AppHooks";
import type { AppState } from "../store/AppState";
import { queryOf, type RecentSearch, RecentSearches } from "./RecentSearches";
import { SearchActions } from "./SearchActions";
import type { SuggestionCategory } from "./SearchSuggestionsData";

/** The recent searches of the selected marketplace, read from storage where the store holds none. */
export function useRecentSearches() {
  const store = useStore<AppState>();
  const recentSearches = useAppSelector(({ search }) => search.recentSearches);
  // Stays undefined if the store had entries on mount; awaiting it then waits for no read.
  const stored = useRef<Promise<void>>(undefined);

  const change = useCallback(
    (list: readonly RecentSearch[]) => void store.dispatch(SearchActions.setRecentSearches(list)),
    [store],
  );
  useEffect(() => {
    let isMounted = true;
    const isEmpty = () => store.getState().search.recentSearches.length === 0;
    if (isEmpty()) {
      // A failed read ends as a resolved promise, so `record` and `remove` go on after it.
      stored.current = RecentSearches.getRecentSearches()
        .then((list) => {
          // Emptiness is checked again because the store may have been filled during the read, and
          // the older list must not replace that.
          if (isMounted && isEmpty()) change(list);
        })
        .catch(() => undefined);
    }
    return () => {
      isMounted = false;
    };
  }, [store, change]);

  const record = useCallback(
    async (text: string, category?: SuggestionCategory) => {
      // What is still being read must not be written over.
      await stored.current;
      // Taken from the store, since `recentSearches` dates from a render before the wait.
      RecentSearches.setRecentSearches(store.getState().search.recentSearches, text, change, category);
    },
    [store, change],
  );
  /** Forgets a text, wherever it was searched for. */
  const remove = useCallback(
    async (text: string) => {
      await stored.current;
      const others = store.getState().search.recentSearches.filter((entry) => queryOf(entry) !== text);
      RecentSearches.setRecentSearches(others, "", change);
    },
    [store, change],
  );
  const clear = useCallback(() => {
    RecentSearches.clearRecentSearches();
    store.dispatch(SearchActions.clearRecentSearches());
  }, [store]);
  return { recentSearches, record, remove, clear };
}
