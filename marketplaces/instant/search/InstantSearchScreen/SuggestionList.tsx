/*
 * Lists what can be done with the typed text: search for it as it stands, choose a suggestion, or
 * add a product. The rows come from one answer, while the top row uses the current query, which
 * can be ahead of that answer. Products report to onTrackingChange when they come into view, and
 * each row is tracked once per answer. A choice goes back to the screen with its position, which
 * ends up in the address data of the results.
 */
import { useCallback, useRef } from "react";
import { View } from "react-native";
import { AnalyticsZAT } from "../../../../src/analytics/AnalyticsZAT";
import { useVisibility } from "../../../../src/cms/useVisibility";
import { I18n } from "../../../../src/i18n/I18n";
import { CompoundFlatList, section } from "../../../../src/kit/CompoundFlatList";
import { Image } from "../../../../src/kit/Image";
import { Loader } from "../../../../src/kit/Loader";
import { Text } from "../../../../src/kit/Text";
import { Touchable } from "../../../../src/kit/Touchable";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { SearchRow } from "../../../../src/search/SearchScreen/SearchRow";
import type { SearchSuggestion, SuggestionCategory } from "../../../../src/search/SearchSuggestionsData";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import { ThemeManager } from "../../../../src/theme/ThemeManager";
import type { InstantHit } from "../../catalog/InstantHit";
import type { useInstantSuggestions } from "../useInstantSuggestions";
import { SuggestedProduct } from "./SuggestedProduct";

/**
 * Takes the types from the hook itself, so that a change there shows up here when compiling.
 */
interface Props extends Pick<ReturnType<typeof useInstantSuggestions>, "answer" | "isLoading"> {
  navigator: ScreenNavigator;
  query: string;
  onSearch: (text: string, position?: number, category?: SuggestionCategory) => void;
  onSetSearch: (text: string) => void;
}

/**
 * Optional fields are left out rather than sent empty. Only an explicit false marks a product as
 * out of stock; a missing is_buyable says nothing.
 */
function trackImpression({ index: ix, sku, is_buyable, label, lockedProductDetails }: InstantHit): void {
  const lcksku = lockedProductDetails?.modal?.trackingCode;
  AnalyticsZAT.track("product_impression", {
    ...{ ix, sku },
    ...(is_buyable === false && { oos: true }),
    ...(label?.code && { lbc: label.code }),
    ...(label?.type && { lt: label.type }),
    ...(lcksku && { lcksku }),
    plx: "page_search",
  });
}

/** While the customer types: the search itself on top, then texts to search for, then products. */
export function SuggestionList(props: Props) {
  const { navigator, query, answer, isLoading, onSearch, onSetSearch } = props;
  const { handler, referenceOf } = useVisibility();
  // Each answer's products are reported once.
  const tracked = useRef({ answer, products: new Set<number>() });
  // Compared by identity and done while rendering, so the set is new before a row of the new
  // answer can report. A repeated question for the same text is a new answer too and counts
  // afresh.
  if (tracked.current.answer !== answer) tracked.current = { answer, products: new Set() };

  // Stays the same function for the life of the list, so the memo of SuggestedProduct can hold. It
  // can do without dependencies because it reads the ref at the time of the call.
  const onTrackingChange = useCallback((isTrackable: boolean, product: InstantHit, row: number) => {
    const { products } = tracked.current;
    // Scrolling a product out and back reports it again, but its row is already in the set. Rows
    // are remembered, not skus, so a product listed twice counts twice.
    if (!isTrackable || products.has(row)) return;
    products.add(row);
    trackImpression(product);
  }, []);
  // The text is part of the key, so the products for "mi" and "milk" are different rows even at
  // the same place in the list.
  const keyOf = (row: number) => `${answer.text} suggestions-${row}`;
  // Before the first answer the text is empty, and the message about finding nothing must not
  // appear yet.
  const isEmpty = answer.text !== "" && answer.suggestions.length + answer.products.length === 0;
  return (
    <CompoundFlatList
      isKeyboardAware
      offsetHeader="none"
      keyboardShouldPersistTaps="handled"
      stickyHeaderIndices={[0]}
      viewabilityConfigCallbackPairs={handler.viewabilityConfigCallbackPairs}
      compoundData={[
        section({
          keyExtractor: () => "all",
          // This section yields one row in either state, so index 0 remains the sticky one. No
          // position is passed, which the screen turns into 0.
          renderItem: () =>
            isLoading ? (
              <View style={[styles.top, styles.loading]}>
                <Loader size={22} />
              </View>
            ) : (
              <Touchable accessibilityLabel={undefined} onPress={() => onSearch(query)} style={styles.top}>
                <Text numberOfLines={1} style={styles.all}>
                  {I18n.t("instant_search_view_all")} <Text style={styles.query}>{query}</Text>
                </Text>
                <Image source={ThemeManager.icons.instantArrowRightSearch()} style={styles.arrow} />
              </Touchable>
            ),
        }),
        section<SearchSuggestion>({
          data: answer.suggestions,
          // Keyed by place, since two suggestions could have the same text.
          keyExtractor: (_, index) => `text-${index}`,
          // The third argument counts within this section from 0, unlike the row, which includes
          // the one above. The second suggestion has index 1 and is reported as position 2.
          renderItem: (suggestion, _row, index) => (
            <SearchRow
              item={suggestion}
              onSearch={(text, category) => onSearch(text, index + 1, category)}
              onSetSearch={onSetSearch}
            />
          ),
        }),
        section<InstantHit>({
          data: answer.products,
          // Must give the same key as referenceOf does below, or visibility would not find the
          // row.
          keyExtractor: (_, row) => keyOf(row),
          renderItem: (product, row) => (
            <SuggestedProduct
              ref={referenceOf(keyOf(row))}
              product={product}
              row={row}
              navigator={navigator}
              analytics={answer.analytics}
              onTrackingChange={onTrackingChange}
            />
          ),
        }),
        ...(isEmpty && !isLoading
          ? [
              section({
                keyExtractor: () => "none",
                renderItem: () => <Text style={styles.none}>{I18n.t("search_no_suggestions")}</Text>,
              }),
            ]
          : []),
      ]}
    />
  );
}

/**
 * The top row needs a background of its own, because the others scroll underneath while it sticks.
 * The loader uses the same style, so the minimum height is kept when the two swap.
 */
const styles = StyleSheet.create({
  top: {
    flexDirection: "row",
    alignItems: "center",
    gap: 8,
    minHeight: 48,
    paddingHorizontal: "$edgeSpacing",
    borderBottomWidth: 1,
    borderColor: "$borderColor",
    backgroundColor: "$whiteColor",
  },
  loading: { justifyContent: "center" },
  all: { flex: 1, fontSize: 15 },
  query: { fontSize: 15, fontWeight: "bold" },
  arrow: { width: 18, height: 18 },
  none: { padding: 32, textAlign: "center", color: "$steelColor" },
});
