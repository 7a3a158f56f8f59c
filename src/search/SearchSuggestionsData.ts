/** A category to search in. */
export interface SuggestionCategory {
  /** Its path, without the leading slash. */
  url: string;
  name: string;
}

export interface SuggestionRecord {
  query: string;
  /** The same text as HTML, with the typed part marked. */
  highlight?: string;
  categories?: readonly SuggestionCategory[];
}

export type SearchSuggestion = string | SuggestionRecord;

export interface SuggestedStore {
  storeCode: string;
  storeUrl: string;
  settings?: { logo?: string; name?: string };
}

/** What people search for that begins like the typed text. */
export interface SearchSuggestionsData {
  suggestions?: readonly SearchSuggestion[];
  stores?: readonly SuggestedStore[];
}
