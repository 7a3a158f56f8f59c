/*
 * Runs the food search: typed text updates the field at once and goes to the suggestions hook if
 * it is long enough. Until then the presearch list is shown, afterwards the suggestions or a
 * message that there are none. Opening a result records the query as a recent search and passes it
 * on as tracking context.
 */
import { useEffect, useState } from "react";
import { Keyboard, View } from "react-native";
import { Analytics } from "../../../../src/analytics/Analytics";
import { useRows } from "../../../../src/cms/useRows";
import { FeedbackView } from "../../../../src/kit/FeedbackView";
import { openRestaurant } from "../../../../src/kit/FoodRestaurantBox";
import { Header } from "../../../../src/kit/Header";
import { Loader } from "../../../../src/kit/Loader";
import { ScreenView } from "../../../../src/kit/ScreenView";
import type { ScreenComponent, ScreenProps } from "../../../../src/navigation/screens";
import { SearchBar } from "../../../../src/search/SearchBar";
import { useRecentSearches } from "../../../../src/search/useRecentSearches";
import { useSuggestionsAnnouncement } from "../../../../src/search/useSuggestionsAnnouncement";
import { useAppSelector } from "../../../../src/store/AppHooks";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { FoodAnalytics } from "../../FoodAnalytics";
import { FoodTrackingSources } from "../../FoodConstants";
import type { SuggestedLink, SuggestedOutlet } from "../FoodSuggestion";
import { suggestionsUrl } from "../trackSuggestion";
import { useFoodSuggestions } from "../useFoodSuggestions";
import { NoResults } from "./NoResults";
import { PresearchList } from "./PresearchList";
import { SuggestionList } from "./SuggestionList";

const untilPageCounts = 1000;

/** Finds restaurants, dishes and kitchens while the customer types. */
export const FoodSearchScreen: ScreenComponent = ({ navigator, screenTabIndex }: ScreenProps) => {
  const [query, setQuery] = useState("");
  const { answer, isLoading, message, change } = useFoodSuggestions();
  const recent = useRecentSearches();
  // The || turns a missing setting and 0 alike into 1, so an empty field never counts as long
  // enough.
  const minLength = useAppSelector(({ settings }) => {
    const search = settings.miscConfig.search as { min_chars?: number } | undefined;
    return search?.min_chars || 1;
  });
  const modules = useRows(useAppSelector(({ search }) => search.presearchCMSFood));
  // Measures the raw text, spaces included: with a minimum of 3, "pi" is too short but "pi "
  // passes.
  const isLongEnough = (text: string) => text.length >= minLength;
  useSuggestionsAnnouncement(answer.query, isLoading || message !== "", answer.suggestions.length);

  // Depends on the answer, not on the typed text, so each new answer object restarts the second.
  // The cleanup also runs on leaving the screen, so a page left earlier isn't counted.
  useEffect(() => {
    if (!answer.query) return undefined;
    const canonicalUrl = suggestionsUrl(answer.query);
    const timer = setTimeout(() => FoodAnalytics.trackPageCatalog({ canonicalUrl }), untilPageCounts);
    return () => clearTimeout(timer);
  }, [answer]);

  // Called when a result is opened, not while typing, which keeps half-typed words out of the
  // recent searches. The recording isn't awaited, so navigation doesn't wait for it.
  const remember = () => {
    void recent.record(query);
    Analytics.trackSearch();
  };
  const openOutlet = ({ outletCode }: SuggestedOutlet) => {
    remember();
    openRestaurant(navigator, {
      outletCode,
      context: { query, sourceType: FoodTrackingSources.SEARCH_OULTET },
    });
  };
  // In the context, query and sourceType come after the spread, so they win over fields of the
  // same name in the link.
  const openLink = (link: SuggestedLink) => {
    const { PAGE_SUGGESTION, SEARCH_SUGGESTION } = FoodTrackingSources;
    const sourceType = link.type === "pageSuggestion" ? PAGE_SUGGESTION : SEARCH_SUGGESTION;
    void navigator.push({
      screen: "zarn.DynamicLoaderScreen",
      passProps: {
        unstructured: link.linkUrl,
        searchQuery: query,
        context: { ...link, query, sourceType },
      },
    });
    remember();
  };

  // The length check uses the text in the field, so deleting below the minimum brings the
  // presearch list back even if an older answer is still held. During loading, suggestions already
  // there stay visible, and with none the area is left blank rather than claiming no results too
  // early. The key remounts the list for each answered query, so no state carries over.
  const renderContent = () => {
    if (!isLongEnough(query)) {
      return (
        <PresearchList
          navigator={navigator}
          modules={modules}
          recentSearches={recent.recentSearches}
          onSearch={setQuery}
          onClear={recent.clear}
        />
      );
    }
    if (answer.suggestions.length === 0) return isLoading ? null : <NoResults query={query} />;
    return <SuggestionList key={answer.query} {...answer} onOpenOutlet={openOutlet} onOpenLink={openLink} />;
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
          returnKeyType="done"
          onChangeText={(text) => {
            // The field has to follow every keystroke, but the hook gets "" for a short text, so
            // no suggestions are requested for it.
            setQuery(text);
            change(isLongEnough(text) ? text : "");
          }}
          onSubmit={() => Keyboard.dismiss()}
        />
      </Header>
      {isLoading ? (
        <View style={styles.loader}>
          <Loader size={22} />
        </View>
      ) : null}
      <FeedbackView message={message} offsetHeader="none">
        {renderContent}
      </FeedbackView>
    </ScreenView>
  );
};

const styles = StyleSheet.create({ loader: { alignItems: "center", paddingVertical: 8 } });
