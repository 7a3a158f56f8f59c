/*
 * Binds the general typeahead to the suggestion service. `ask` turns a text and a scope into one
 * request and reduces the answer to two lists, and the hook spreads these next to the loading
 * state and the message.
 */
import { type StoreSearchOption, StoresUtil } from "../../navigation/StoresUtil";
import { present } from "../../utils/present";
import { presentSearches } from "../presentSearches";
import { SearchService } from "../SearchService";
import type { SearchSuggestion, SuggestedStore } from "../SearchSuggestionsData";
import { useTypeahead } from "../useTypeahead";

interface Suggestions {
  suggestions: readonly SearchSuggestion[];
  stores: readonly SuggestedStore[];
}

const none: Suggestions = { suggestions: [], stores: [] };

/**
 * "red car" in the store "apl" asks for "?q=red%20car&store=apl". A failed request isn't caught
 * here, so it rejects and reaches the typeahead.
 */
async function ask(text: string, scope: StoreSearchOption): Promise<Suggestions> {
  const query = `?q=${encodeURIComponent(text)}${StoresUtil.getStoreCodeSearchQuery(scope)}`;
  const { data } = await SearchService.getSearchSuggestions(query);
  return { suggestions: presentSearches(data?.suggestions), stores: present(data?.stores) };
}

/** Suggestions for what is being typed. */
export function useSuggestions() {
  const { answer, isLoading, message, change } = useTypeahead(ask, none);
  return { ...answer, isLoading, message, suggest: change };
}
