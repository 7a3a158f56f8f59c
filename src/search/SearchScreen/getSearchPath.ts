import { type StoreSearchOption, StoresUtil } from "../../navigation/StoresUtil";
import type { SuggestionCategory } from "../SearchSuggestionsData";

/** Where the results of a search are: in a category and within a store, if given. */
export function getSearchPath(text: string, scope: StoreSearchOption, category?: SuggestionCategory): string {
  const place = category?.url ? `/${category.url}` : "";
  return `${place}/search?q=${encodeURIComponent(text)}${StoresUtil.getStoreCodeSearchQuery(scope)}`;
}
