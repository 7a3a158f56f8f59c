/*
 * Adapts both kinds of search entry to the one list item. What is displayed is HTML, but the
 * callbacks get the unmarked query, so that no tags end up in a search.
 */
import { escapeHtml } from "../../kit/HtmlView";
import type { RecentSearch } from "../RecentSearches";
import { SearchListItem } from "../SearchListItem";
import type { SearchSuggestion, SuggestionCategory } from "../SearchSuggestionsData";

export type SearchItem = SearchSuggestion | RecentSearch;

interface Props {
  item: SearchItem;
  onSearch: (text: string, category?: SuggestionCategory) => void;
  onSetSearch: (text: string) => void;
}

/** A suggestion or a recent search. Either may be a plain text. */
export function SearchRow({ item, onSearch, onSetSearch }: Props) {
  // "lamp" becomes { query: "lamp" }, so the rest handles one shape.
  const record = typeof item === "string" ? { query: item } : item;
  const text = record.query;
  // Already HTML, so it isn't escaped again. If missing or empty, the escaped query takes its
  // place.
  const highlight = "highlight" in record && record.highlight;
  return (
    <SearchListItem
      text={highlight || escapeHtml(text ?? "")}
      categories={"categories" in record ? record.categories : undefined}
      onPress={(category) => onSearch(text, category)}
      onSetSearch={() => onSetSearch(text)}
    />
  );
}
