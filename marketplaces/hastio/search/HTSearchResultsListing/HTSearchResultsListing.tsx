/*
 * Lists searches as rows with dividers between them, under an optional header. A pressed row is
 * first reported to onAddSearchQuery and then opens the results, in the given store or in all.
 * Removing is only passed on to the caller, who must hand in new data for a row to go away.
 */
import { View } from "react-native";
import type { ScreenNavigator } from "../../../../src/navigation/ScreenNavigator";
import { StyleSheet } from "../../../../src/theme/StyleSheet";
import type { SearchedStore } from "../../catalog/HTStoreData";
import type { HTSuggestion } from "../../catalog/HTWidgetData";
import { HTWidgetType } from "../../codes";
import { HTDivider } from "../../kit/HTDivider";
import { htNavigation } from "../../navigation/htNavigation";
import { DeviceWidth } from "../../theme/tokens";
import { HTSearchItem } from "./HTSearchItem";
import { HTSearchResultsHeader } from "./HTSearchResultsHeader";

export interface HTSearchResultsListingProps {
  /**
   * An empty list still draws the header when there is a title, so callers that want nothing shown
   * must check first.
   */
  data: readonly HTSuggestion[];
  navigator: ScreenNavigator;
  title?: string;
  /** Where it is searched; without one in all stores. */
  store?: SearchedStore;
  onAddSearchQuery?: (query: string) => void;
  /**
   * Gets the item's q, which may differ from the text on the row.
   */
  onRemoveSearchQuery?: (query: string) => void;
  /**
   * Needs a title as well, since the button sits in the header.
   */
  onRemoveAllSearchQueries?: () => void;
}

/** Searches to choose from: the customer's own, or those that the server suggests. */
export function HTSearchResultsListing(props: HTSearchResultsListingProps) {
  const { data, navigator, title, store, onAddSearchQuery, onRemoveSearchQuery } = props;
  const search = (query: string) => {
    onAddSearchQuery?.(query);
    htNavigation(navigator).goToSearchResults(query, store);
  };
  // Untyped items are keyed by q, so each q may occur only once among them; typed ones are keyed
  // by position. Each row but the first has a divider above it, so three rows have two dividers.
  return (
    <View>
      {title ? <HTSearchResultsHeader title={title} onClear={props.onRemoveAllSearchQueries} /> : null}
      {data.map(({ type, q, text }, index) => (
        <View key={type ? index : q}>
          {index > 0 ? <HTDivider length={DeviceWidth - 40} customStyle={styles.line} /> : null}
          <HTSearchItem
            text={text}
            type={type === HTWidgetType.SuggestionModule ? "suggested" : "recent"}
            onPress={() => search(q)}
            onRemoveItem={() => onRemoveSearchQuery?.(q)}
          />
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ line: { alignSelf: "center", opacity: 0.7 } });
