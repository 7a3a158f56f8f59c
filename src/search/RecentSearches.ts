import { Marketplace } from "../marketplace/Marketplace";
import { firstGroceries, shops } from "../marketplace/shops";
import { storedValue } from "../utils/storedValue";
import { presentSearches } from "./presentSearches";
import type { SuggestionCategory } from "./SearchSuggestionsData";

export interface RecentSearchEntry {
  query: string;
  /** The category that was searched in, if any. */
  categories: readonly SuggestionCategory[];
}

/** Earlier versions of the app stored the plain text. */
export type RecentSearch = RecentSearchEntry | string;

const MOST = 6;

export const queryOf = (entry: RecentSearch) => (typeof entry === "string" ? entry : entry.query);
const placeOf = (entry: RecentSearch) =>
  typeof entry === "string" ? undefined : entry.categories?.[0]?.url || undefined;

const stored = (shop = Marketplace.shop) =>
  storedValue<readonly RecentSearch[]>(RecentSearches.getAsyncStorageKey(shop), presentSearches);

/** What the customer searched for, of each marketplace its own. */
export class RecentSearches {
  static getAsyncStorageKey({ recentSearches } = Marketplace.shop): string {
    return `@ZarnAppStore:recentSearches${recentSearches}`;
  }

  /** Puts a search in front of the others. An empty text adds nothing and stores the given list. */
  static setRecentSearches(
    current: readonly RecentSearch[],
    text: string,
    onChange: (recentSearches: readonly RecentSearch[]) => void,
    category?: SuggestionCategory,
  ): void {
    const query = text.trim();
    const entry: RecentSearchEntry = { query, categories: category?.url ? [category] : [] };
    const isSame = (other: RecentSearch) => queryOf(other) === query && placeOf(other) === placeOf(entry);
    const list = (query ? [entry, ...current.filter((other) => !isSame(other))] : current).slice(0, MOST);
    void stored().write(list);
    onChange(list);
  }

  /** Rejects where the stored list can't be read. */
  static getRecentSearches(): Promise<readonly RecentSearch[]> {
    return stored().read();
  }

  static clearRecentSearches(): void {
    void stored().clear();
  }

  /** Those of all marketplaces. */
  static clearAll(): void {
    for (const shop of [...Object.values(shops), firstGroceries]) void stored(shop).clear();
  }
}
