/*
 * Holds the text of the search field and chooses between two lists by it: suggestions while there
 * is text, earlier searches and the shop's modules when there is none. Typed text goes on to
 * useInstantSuggestions, and its answer flows down into the suggestion list. A choice in either
 * list comes back to onSubmitSearch, which records the search and opens the results. A text put in
 * from a suggestion changes the field without a new question.
 */
import { useEffect, useEffectEvent, useRef, useState } from "react";
import { Keyboard } from "react-native";
import { useRows } from "../../../../src/cms/useRows";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { Header } from "../../../../src/kit/Header";
import { ScreenView } from "../../../../src/kit/ScreenView";
import { EventEmitter } from "../../../../src/links/EventEmitter";
import { oneAtATime } from "../../../../src/navigation/oneAtATime";
import type { ScreenProps } from "../../../../src/navigation/screens";
import { SearchBar } from "../../../../src/search/SearchBar";
import type { SuggestionCategory } from "../../../../src/search/SearchSuggestionsData";
import { useRecentSearches } from "../../../../src/search/useRecentSearches";
import { useSuggestionsAnnouncement } from "../../../../src/search/useSuggestionsAnnouncement";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { InstantCartSnackbar } from "../../cart/InstantCartSnackbar";
import { useInstantSuggestions } from "../useInstantSuggestions";
import { PresearchList } from "./PresearchList";
import { SuggestionList } from "./SuggestionList";

/** Finds the quick shop's products while the customer types, and takes them into the cart from there. */
export function InstantSearchScreen({ navigator, screenTabIndex }: ScreenProps) {
  const [query, setQuery] = useState("");
  // The latest text, readable at once. The field may report a change before the next render, when
  // query in an older closure is still the previous text.
  const held = useRef(query);
  const { answer, isLoading, message, change, reload } = useInstantSuggestions();
  const recent = useRecentSearches();
  // Called here and not in PresearchList, so that the rows outlive that list, which is unmounted
  // while something is typed.
  const modules = useRows(useAppSelector(({ search }) => search.presearchCMS));
  const { suggestions, products } = answer;
  useSuggestionsAnnouncement(answer.text, isLoading || message !== "", suggestions.length + products.length);

  /** The field tells of a text that is put into it as if it were typed. */
  const setSearchQuery = (text: string) => {
    held.current = text;
    setQuery(text);
  };
  const onSearchTextChange = (text: string) => {
    // After "milk" is put in from a suggestion, held is already "milk", so the field's own report
    // ends here and the offered answer stays. Without this the report would count as typing and
    // ask again.
    if (text === held.current) return;
    setSearchQuery(text);
    change(text);
  };
  // An effect event reads the query of the latest render, so the subscription below can be made
  // once and still ask for the current text.
  const catalogReload = useEffectEvent(() => {
    // With an empty field there is nothing to ask again.
    if (query) reload(query);
  });
  useEffect(() => {
    const subscription = EventEmitter.onCatalogReload(() => catalogReload());
    return () => subscription.remove();
  }, []);

  /** Suggestions have positions from 1. */
  const onSubmitSearch = (text: string, position = 0, category?: SuggestionCategory) => {
    // An empty text from the field falls back to what the screen holds.
    const searchQuery = text || query;
    void recent.record(searchQuery, category);
    Keyboard.dismiss();
    // A category with the url "dairy" turns the address into /dairy/search?q=milk; without a url
    // the search covers the whole shop.
    const place = category?.url ? `/${category.url}` : "";
    void oneAtATime(navigator).push({
      screen: "zarn.DynamicLoaderScreen",
      passProps: {
        unstructured: `${place}/search?q=${encodeURIComponent(searchQuery)}`,
        userInput: `${position}:${query}`,
        searchQuery,
      },
    });
  };

  return (
    <ScreenView offsetHeader="none" isKeyboardAware>
      <Header>
        <SearchBar
          active
          type="cancel"
          navigator={navigator}
          tab={screenTabIndex}
          value={query}
          onChangeText={onSearchTextChange}
          onSubmit={(text) => onSubmitSearch(text)}
        />
      </Header>
      <FeedbackView message={message} offsetHeader="none">
        {() =>
          query ? (
            <SuggestionList
              navigator={navigator}
              query={query}
              answer={answer}
              isLoading={isLoading}
              onSearch={onSubmitSearch}
              onSetSearch={setSearchQuery}
            />
          ) : (
            <PresearchList
              navigator={navigator}
              modules={modules}
              recentSearches={recent.recentSearches}
              onSearch={(text) => onSubmitSearch(text)}
              onRemove={(text) => void recent.remove(text)}
            />
          )
        }
      </FeedbackView>
      <InstantCartSnackbar />
    </ScreenView>
  );
}
