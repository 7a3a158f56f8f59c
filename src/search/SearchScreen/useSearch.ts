import { useState } from "react";
import { Keyboard } from "react-native";
import { Analytics } from "../../analytics/Analytics";
import type { ScreenNavigator } from "../../navigation/ScreenNavigator";
import { type StoreSearchOption, StoresUtil } from "../../navigation/StoresUtil";
import type { SuggestionCategory } from "../SearchSuggestionsData";
import { useRecentSearches } from "../useRecentSearches";
import { getSearchPath } from "./getSearchPath";
import { useSuggestions } from "./useSuggestions";

/** What is being typed, where it is searched for, and what the customer can choose from meanwhile. */
export function useSearch(navigator: ScreenNavigator, tabIndex: number) {
  const [query, setQuery] = useState("");
  const [scopes] = useState(() => StoresUtil.getStoreSearchOptions(tabIndex));
  const [scope, setScope] = useState(() => StoresUtil.getDefaultStoreOption(tabIndex));
  const { suggest, ...suggestions } = useSuggestions();
  const recent = useRecentSearches();

  return {
    ...suggestions,
    ...recent,
    query,
    scopes,
    scope,
    /** Puts a text into the field, which reports it like a typed one. */
    setQuery,
    changeText: (text: string) => {
      setQuery(text);
      suggest(text, scope);
    },
    changeScope: (option: StoreSearchOption) => {
      setScope(option);
      suggest(query, option);
    },
    /** Rows have positions from 1; the keyboard is at 0. */
    submit: (text: string, position = 0, category?: SuggestionCategory) => {
      void recent.record(text, category);
      Keyboard.dismiss();
      Analytics.trackSearch();
      void navigator.push({
        screen: "zarn.DynamicLoaderScreen",
        passProps: {
          unstructured: getSearchPath(text, scope, category),
          userInput: `${position}:${query}`,
          searchQuery: text,
        },
      });
    },
  };
}
